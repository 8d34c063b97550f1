export interface CodeCameraProps {
  /** Every code in view, several times a second. */
  onSeen: (text: string) => void;
  /** The person or the device doesn't let the app use the camera. */
  onRefused: () => void;
}
