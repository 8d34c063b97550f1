/** "Biometrics" is any sensor that isn't one of the two named ones, such as a fingerprint reader. */
export type BiometryType = 'TouchID' | 'FaceID' | 'Biometrics';

export type Biometrics = {
  /** The sensor that is ready for use, if there is one. */
  getBiometryType: () => Promise<BiometryType | undefined>;
  /** Shows the system's prompt. False: cancelled, or not the member. */
  confirmMember: (message: string) => Promise<boolean>;
};
