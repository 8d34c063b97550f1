import encodeQR from 'qr';

/** A QR code as a picture for the sandbox's own pages, to be read by a phone's camera. */
export const codePicture = (text: string) => encodeQR(text, 'svg', { border: 4 });
