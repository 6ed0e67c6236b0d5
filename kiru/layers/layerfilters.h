#pragma once

#include <bitset>
#include <cstdint>
#include <span>

namespace Kiru::Layers
{

class Layer;
class LayerContainer;
struct LayerMask;

/// All filters return false, and write nothing, when the sizes don't agree.
class LayerFilter
{
public:
    virtual ~LayerFilter() = default;
};

class LayerBinaryFilter : public LayerFilter
{
public:
    virtual bool ApplyToMask(const Layer& source, LayerMask& mask) = 0;
    virtual bool Apply(const Layer& source, Layer& output) = 0;
};

class LayerUnaryFilter : public LayerFilter
{
public:
    virtual bool Apply(Layer& layer) = 0;
};

/// Keeps the values of its ranges. All others become the lowest of them or, with clamping and when they are
/// above all, the highest. Works in place too.
class LayerFilterRange : public LayerBinaryFilter
{
public:
    /// Both ends belong to it.
    bool AddRange(uint16_t nLow, uint16_t nHigh);
    void SetClamp(bool bClamp) { bClamp_ = bClamp; }

    bool ApplyToMask(const Layer& source, LayerMask& mask) override;
    bool Apply(const Layer& source, Layer& output) override;

private:
    std::bitset<65536> accepted_;
    uint16_t nLow_ = 0;
    uint16_t nHigh_ = 0;
    bool bClamp_ = false;
};

/// Not in place. The border is copied.
class LayerFilterSharpen : public LayerBinaryFilter
{
public:
    /// From 1, the mildest, to 5.
    bool SetFactor(uint8_t nFactor);

    bool ApplyToMask(const Layer&, LayerMask&) override { return false; }
    bool Apply(const Layer& source, Layer& output) override;

private:
    int nFactor_ = 1;
};

/// Fills a slice with samples that stay the caller's.
class LayerFilterDICOMBuffer : public LayerUnaryFilter
{
public:
    void SetBuffer(std::span<const uint16_t> samples) { samples_ = samples; }
    bool Apply(Layer& layer) override;

private:
    std::span<const uint16_t> samples_;
};

/// The whole volume, seen along an axis. The slice takes the size of a cross-section.
class LayerFilterMIP : public LayerUnaryFilter
{
public:
    void SetSource(const LayerContainer* pSource, uint32_t nAxis);

    /// Millimetres.
    float fColumnSpacing = 0;
    float fRowSpacing = 0;
    float fSectionSpacing = 0;

protected:
    const LayerContainer* pSource_ = nullptr;
    uint32_t nAxis_ = 0;
};

class LayerFilterMIPMax : public LayerFilterMIP
{
public:
    bool Apply(Layer& layer) override;
};

class LayerFilterMIPAverage : public LayerFilterMIP
{
public:
    bool Apply(Layer& layer) override;
};

} // namespace Kiru::Layers
