#pragma once

#include <array>
#include <cstdint>
#include <memory>
#include <string>
#include <vector>

namespace Kiru::Geometry
{
class Geometry;
}

namespace Kiru::Measurements
{

/// An orthodontic method, as the choice of standard measurements that belong to it. It computes no index.
class Analyse
{
public:
    explicit Analyse(Geometry::Geometry* pDocument) : pOwner(pDocument) {}
    virtual ~Analyse() = default;

    bool IsMeasurementComplete(uint32_t id) const;
    float GetMeasurementValue(uint32_t id) const;
    /// Between its two points, seen from above; 0 for another kind.
    float GetMeasurementDistance(uint32_t id) const;

    virtual std::wstring GetName() const = 0;
    virtual bool UsesMeasurement(uint32_t id) const = 0;
    virtual uint32_t GetCode() const = 0;

protected:
    Geometry::Geometry* pOwner;
};

/// The widths of the teeth and, while the chart is on one of the arch widths, the measurements between teeth.
struct BoltonAnalyse : Analyse {
    using Analyse::Analyse;
    std::wstring GetName() const override;
    bool UsesMeasurement(uint32_t id) const override;
    uint32_t GetCode() const override { return 6; }
};

struct TonnAnalyse : Analyse {
    using Analyse::Analyse;
    std::wstring GetName() const override;
    bool UsesMeasurement(uint32_t id) const override;
    uint32_t GetCode() const override { return 1; }
};

struct AnterioAnalyse : Analyse {
    using Analyse::Analyse;
    std::wstring GetName() const override;
    bool UsesMeasurement(uint32_t id) const override;
    uint32_t GetCode() const override { return 4; }
};

struct LundstromAnalyse : Analyse {
    using Analyse::Analyse;
    std::wstring GetName() const override;
    bool UsesMeasurement(uint32_t id) const override;
    uint32_t GetCode() const override { return 5; }
};

struct PontAnalyse : Analyse {
    using Analyse::Analyse;
    std::wstring GetName() const override;
    bool UsesMeasurement(uint32_t id) const override;
    uint32_t GetCode() const override { return 1; }
};

struct PopovithAnalyse : Analyse {
    using Analyse::Analyse;
    std::wstring GetName() const override;
    bool UsesMeasurement(uint32_t id) const override;
    uint32_t GetCode() const override { return 1; }
};

struct KorkhausAnalyse : Analyse {
    using Analyse::Analyse;
    std::wstring GetName() const override;
    bool UsesMeasurement(uint32_t id) const override;
    uint32_t GetCode() const override { return 1; }
};

struct TeethHeightsAnalyse : Analyse {
    using Analyse::Analyse;
    std::wstring GetName() const override;
    bool UsesMeasurement(uint32_t id) const override;
    uint32_t GetCode() const override { return 82; }
};

/// Shows the symmetry construction instead of measurements.
struct SymetryAnalyse : Analyse {
    using Analyse::Analyse;
    std::wstring GetName() const override;
    bool UsesMeasurement(uint32_t) const override { return false; }
    uint32_t GetCode() const override { return 0; }
};

struct PARIndexAnalyse : Analyse {
    using Scores = std::array<int8_t, 13>;
    static constexpr Scores NoScores{-1, -1, -1, -1, -1, -1, -1, -1, -1, -1, -1, -1, -1};

    using Analyse::Analyse;
    std::wstring GetName() const override;
    bool UsesMeasurement(uint32_t id) const override;
    uint32_t GetCode() const override { return 54; }

    /// They come from case files and go back into them.
    Scores scores = NoScores;
};

/// The ten of a case model, in the order in which they are declared.
std::vector<std::unique_ptr<Analyse>> CreateAnalyses(Geometry::Geometry* pDocument);

// The standard measurements from 76 on belong to neither jaw.
bool IsUpperJawToothMeasurement(uint32_t id);
bool IsLowerJawToothMeasurement(uint32_t id);
/// The projection mode of that jaw, or none.
uint32_t GetJawProjectionMode(uint32_t id);

} // namespace Kiru::Measurements
