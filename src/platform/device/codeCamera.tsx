import { Camera, CameraView } from 'expo-camera';
import { useEffect, useRef, useState } from 'react';
import { Linking, StyleSheet } from 'react-native';
import type { CodeCameraProps } from './codeCamera.types';

/** The camera's picture, in which QR codes are read. Asks for the permission when it opens. */
export function CodeCamera({ onSeen, onRefused }: CodeCameraProps) {
  const [isAllowed, setIsAllowed] = useState(false);
  const refuse = useRef(onRefused);
  refuse.current = onRefused;

  useEffect(() => {
    let isOpen = true;
    Camera.requestCameraPermissionsAsync()
      .then(({ granted }) => granted)
      .catch(() => false)
      .then((granted) => {
        if (!isOpen) return;
        if (granted) setIsAllowed(true);
        else refuse.current();
      });
    return () => {
      isOpen = false;
    };
  }, []);

  if (!isAllowed) return null;
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      mute
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onSeen(data)}
      onMountError={onRefused}
    />
  );
}

/**
 * Opens the app's own page in the system settings, where the camera can be allowed. Only who has come back from
 * there may open the camera: it would ask behind that page.
 */
export const askForCameraAgain = (_openCamera: () => void) => void Linking.openSettings().catch(() => {});
