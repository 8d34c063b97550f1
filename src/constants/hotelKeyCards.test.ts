/*
 * Checks the content around a room key for two listed hotels and two unknown names: code 9 matches
 * no row and falls back to the kiosk, while code 1 borrows the reception of Ambrel.
 */
import { findCheckInContent } from './hotelKeyCards';

it.each([
  ['Ambrel', '1', 'digitalKey.qr_scan'],
  ['Tarrow Hotel', '3', 'digitalKey.activate_digital_key'],
  ['A hotel that opened yesterday', '9', 'digitalKey.activate_digital_key'],
  ['A hotel with the code of another', '1', 'digitalKey.qr_scan'],
])('has a room key for guests of %s', (hotelName, code, buttonText) => {
  const content = findCheckInContent(hotelName, code);
  expect(content).toMatchObject({ hotelName, buttonText });
  // A picture name that `Images` doesn't have would turn up here as undefined.
  const pictures = [content.hotelImage, content.bluetoothInactive, content.kioskImage, content.sharerImageBg];
  expect(pictures).not.toContain(undefined);
});
