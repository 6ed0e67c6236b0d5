#pragma once

#include "kiru/progressfactory/modalprogressbar.h"

namespace Kiru::ProgressFactory
{

/// Hands out the host behind whose dialog long jobs run.
class ProgressFactory
{
public:
    static ProgressFactory* Instance();

    Utils::Progress* GetProgress() { return &modalBar_; }

private:
    ProgressFactory() = default;

    ModalProgressBar modalBar_;
};

inline Utils::Progress* GetModalProgress()
{
    return ProgressFactory::Instance()->GetProgress();
}

} // namespace Kiru::ProgressFactory
