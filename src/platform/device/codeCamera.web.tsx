import { decodeQR } from 'qr/decode.js';
import { useEffect, useRef } from 'react';
import type { CodeCameraProps } from './codeCamera.types';

const LOOK_EVERY = 200;

/** The text of a code in the video's present picture. */
function readCode(video: HTMLVideoElement, canvas: HTMLCanvasElement) {
  const { videoWidth: width, videoHeight: height } = video;
  if (!width || !height) return undefined;
  Object.assign(canvas, { width, height });
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) return undefined;
  context.drawImage(video, 0, 0);
  try {
    return decodeQR(context.getImageData(0, 0, width, height));
  } catch {
    return undefined; // No code in view.
  }
}

/** The camera's picture, in which QR codes are read. The browser asks for the permission. */
export function CodeCamera(props: CodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    let stream: MediaStream | undefined;
    let timer: ReturnType<typeof setInterval> | undefined;
    let isOpen = true;
    const stop = () => {
      for (const track of stream?.getTracks() ?? []) track.stop();
    };

    const start = async () => {
      // Pages without a safe connection have no `mediaDevices`.
      stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
      if (!isOpen || !video.current) return stop();
      video.current.srcObject = stream;
      await video.current.play();
      const canvas = document.createElement('canvas');
      timer = setInterval(() => {
        const text = video.current && readCode(video.current, canvas);
        if (text) latest.current.onSeen(text);
      }, LOOK_EVERY);
      if (!isOpen) clearInterval(timer);
    };
    start().catch(() => {
      if (isOpen) latest.current.onRefused();
    });

    return () => {
      isOpen = false;
      clearInterval(timer);
      stop();
    };
  }, []);

  return (
    <video
      ref={video}
      muted
      playsInline
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}

/** Browsers keep this page to themselves; the person is asked again when the camera opens anew. */
export const askForCameraAgain = (openCamera: () => void) => openCamera();
