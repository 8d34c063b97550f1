/*
 * Asks the device for its sensor and the cache for the member's setting, and gives out the type
 * once both reads are in and the setting is on.
 */
import { useEffect, useState } from 'react';
import { biometrics } from '../../../platform/device/biometrics';
import type { BiometryType } from '../../../platform/device/biometrics.types';
import { CredentialCache } from '../../../services/credentialCache';

/** The phone's sensor, once the member has switched biometric sign-in on. */
export function useBiometryType() {
  const [type, setType] = useState<BiometryType>();
  useEffect(() => {
    // If either read fails, the type stays undefined and no sensor is offered.
    Promise.all([biometrics.getBiometryType(), CredentialCache.getIsBiologinEnabled()]).then(
      ([found, isEnabled]) => isEnabled && setType(found),
      () => undefined,
    );
  }, []);
  return type;
}
