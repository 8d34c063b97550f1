import { findCheckInContent } from './hotelKeyCards';

it.each([
  ['Ambrel', 'digitalKey.qr_scan'],
  ['Tarrow Hotel', 'digitalKey.activate_digital_key'],
  ['A hotel that opened yesterday', 'digitalKey.activate_digital_key'],
])('has a room key for guests of %s', (hotelName, buttonText) => {
  const content = findCheckInContent(hotelName);
  expect(content).toMatchObject({ hotelName, buttonText });
  const pictures = [content.hotelImage, content.bluetoothInactive, content.kioskImage, content.sharerImageBg];
  expect(pictures).not.toContain(undefined);
});
