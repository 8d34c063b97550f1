import { View } from 'react-native';
import { useFrameWidth } from '../frames/useFrameWidth';
import { QRCodeImage } from './QRCodeImage';

export const useCodeSize = () => 0.7 * useFrameWidth();

export interface LargeCodeProps {
  value: string;
  /** What the code is for, for those who can't see it. */
  label: string;
}

/** A QR code for somebody else's camera. */
export const LargeCode = ({ value, label }: LargeCodeProps) => (
  <View accessible role="img" aria-label={label}>
    <QRCodeImage value={value} size={useCodeSize()} />
  </View>
);
