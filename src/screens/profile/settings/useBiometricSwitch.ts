import { useEffect, useState } from 'react';
import { biometrics } from '../../../platform/device/biometrics';
import type { BiometryType } from '../../../platform/device/biometrics.types';
import { CredentialCache } from '../../../services/credentialCache';

/** Whether this phone may sign the member in by its sensor. Without a sensor there is no switch. */
export function useBiometricSwitch() {
  const [sensor, setSensor] = useState<BiometryType>();
  const [isOn, setIsOn] = useState(false);

  useEffect(() => {
    let isOpen = true;
    const whileOpen =
      <Value>(set: (value: Value) => void) =>
      (value: Value) =>
        isOpen && set(value);
    const ignore = () => undefined;
    CredentialCache.getIsBiologinEnabled().then(whileOpen(setIsOn), ignore);
    biometrics.getBiometryType().then(whileOpen(setSensor), ignore);
    return () => {
      isOpen = false;
    };
  }, []);

  function toggle() {
    setIsOn(!isOn);
    // A phone that can't store it forgets the choice when the app ends.
    CredentialCache.setIsBiologinEnabled(!isOn).catch(() => undefined);
  }

  return { sensor, isOn, toggle };
}
