import { View } from 'react-native';
import { colorPalette } from '../../../theme/styleTables';
import { UIComponents } from '../../index';
import type { Story } from '../story';

const { QRCarousel, QRCodeComponent, QRScannerViewfinder } = UIComponents;

export const qrStories: Story[] = [
  {
    name: 'Codes to page through',
    height: 420,
    render: () => (
      <QRCarousel
        qrCodes={[
          { qrCode: 'VG-2026-000123', qrlabel: 'Reference No.' },
          { qrCode: 4711, TPCode: ' TP 4711 ', qrlabel: '参考编号' },
          { qrCode: '', qrlabel: 'No code yet' },
        ]}
      />
    ),
  },
  {
    name: 'Member code',
    render: () => <QRCodeComponent qrCode="100200300" memberID="100200300" hideLabel />,
  },
  {
    name: 'Viewfinder',
    height: 420,
    render: () => (
      <View style={{ flex: 1, backgroundColor: colorPalette.darkGrey }}>
        <QRScannerViewfinder
          width={250}
          height={250}
          borderColor={colorPalette.valmoraRed}
          borderWidth={2}
          params={{ screenFrom: 'check-in-post-payment-screen' }}
        />
      </View>
    ),
  },
];
