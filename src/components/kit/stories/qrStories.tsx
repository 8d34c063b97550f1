/*
 * Shows QR codes as a member sees them and the scanner that reads them. `ScannerStory` keeps the
 * camera part unmounted until it is asked for, so opening the kit page does not start it; the
 * other stories are plain elements with sample codes.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { colorPalette } from '../../../theme/styleTables';
import * as UIComponents from '../../index';
import { CodeScanner } from '../../qr/CodeScanner';
import type { Story } from '../story';

const { QRCarousel, QRCodeComponent, QRScannerViewfinder } = UIComponents;

function ScannerStory() {
  // Two things in one state: undefined means closed, a list means open. An empty list is truthy,
  // so the scanner opens before anything has been read. Closing sets undefined again, which also
  // drops the texts read so far.
  const [read, setRead] = useState<string[]>();
  if (!read) return <Text onPress={() => setRead([])}>Open the camera</Text>;
  return (
    <View style={{ flex: 1 }}>
      <Text>Read: {read.join(', ')}</Text>
      <CodeScanner onRead={(text) => setRead([...read, text])} onClose={() => setRead(undefined)} />
    </View>
  );
}

export const qrStories: Story[] = [
  {
    name: 'Codes to page through',
    height: 420,
    // The entries vary on purpose: a text, a number with a padded `TPCode` beside it, and a blank
    // one.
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
    // The outer view fills the fixed height and lends the viewfinder a dark ground in place of a
    // camera picture.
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
  { name: 'Scanner', height: 520, render: () => <ScannerStory /> },
];
