#pragma once

namespace Kiru::Service
{

/// From now on all connections of this program also trust the certificate authority that the settings name.
void TrustOwnAuthority();

} // namespace Kiru::Service
