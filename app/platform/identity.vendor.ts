import type { IdentityProvider } from './identity';
import { identitySdk } from './identity-sdk/identitySdk';

// The native SDK is part of the build, so nothing waits for the late part.
export const identity: IdentityProvider = identitySdk;
