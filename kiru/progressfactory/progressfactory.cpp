/*
 * Creates the single instance on first use, which C++ makes thread-safe.
 */
#include "kiru/progressfactory/progressfactory.h"

namespace Kiru::ProgressFactory
{

ProgressFactory* ProgressFactory::Instance()
{
    static ProgressFactory instance;
    return &instance;
}

} // namespace Kiru::ProgressFactory
