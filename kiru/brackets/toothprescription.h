#pragma once

namespace Kiru::Brackets
{

/// The angles that a system of brackets gives each tooth, in degrees. A tooth is named by its FDI number, a
/// lower one by 256 more.
class ToothPrescription
{
public:
    virtual ~ToothPrescription() = default;

    virtual float GetTipAngle(int nToothCode) const = 0;
    virtual float GetInclinationAngle(int nToothCode) const = 0;
    virtual float GetFactor(int nToothCode) const = 0;
};

class ToothPrescriptionRoth : public ToothPrescription
{
public:
    float GetTipAngle(int nToothCode) const override;
    float GetInclinationAngle(int nToothCode) const override;
    float GetFactor(int nToothCode) const override;
};

} // namespace Kiru::Brackets
