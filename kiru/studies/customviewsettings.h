#pragma once

#include <array>
#include <cstdint>

namespace Kiru::Components
{

/// What the six cells of the custom layout show. The study keeps it, and undo copies it whole. The arrays are
/// in the order of the study file, which for values, kinds and ids is not that of the cells.
struct CustomViewSettings {
    static constexpr int CellCount = 6;

    CustomViewSettings();

    /// Where a cell stands among the values, kinds and ids; -1 for a cell that there isn't.
    static int GetEntry(int nCell);
    /// The cell's value is cleared.
    void SetCellContent(int nCell, int nKind, int nId);

    friend bool operator==(const CustomViewSettings&, const CustomViewSettings&) = default;

    std::array<uint32_t, CellCount> nValues{};
    std::array<uint8_t, CellCount> nFlags{};
    std::array<uint32_t, 5> nWords{};
    std::array<int32_t, CellCount> nKinds{};
    std::array<int32_t, CellCount> nIds{};
};

} // namespace Kiru::Components
