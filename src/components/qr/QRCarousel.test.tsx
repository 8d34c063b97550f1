import { render, screen } from '@testing-library/react-native';
import '../../i18n/i18n';
import { QRCarousel } from './QRCarousel';

it('is as high as its codes, so that what stands below stays within reach', () => {
  render(<QRCarousel qrCodes={[{ qrCode: '57638467AD', qrlabel: 'Booking Code' }]} />);
  // In a page that scrolls, phones stretch such a view beyond the window; browsers don't.
  expect(screen.getByTestId(/QRCarousel.View01/)).not.toHaveStyle({ flex: 1 });
});
