import { ask, order } from './client';

/** Activates the stay's key with the code that the hotel shows. */
export async function VALIDATE_DIGITAL_KEY_QR(scannedText: string, memberId: string) {
  await order('ValidateQrCode', { payload: encodeURIComponent(scannedText), memberId });
}

/** Tells the hotel that a door was opened. */
export async function PERFORM_PUSH_NOTIFICATION(folioId: string) {
  await ask('DoorUnlockNotify', { folioId });
}
