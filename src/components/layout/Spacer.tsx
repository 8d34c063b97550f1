/*
 * Puts an empty gap between neighbours, sized by the theme unless a measure is given.
 */
import { View } from 'react-native';
import { useTheme } from '../../theme/ThemeProvider';

interface SpacerProps {
  size?: 'small' | 'medium' | 'large';
  /**
   * Makes the gap run sideways, between items in a row. Its height is then a share of the
   * parent's.
   */
  vertical?: boolean;
  /** Of a vertical spacer. */
  width?: number;
  /** Of a horizontal spacer. */
  height?: number;
}

export function Spacer({ size = 'medium', vertical = false, width, height }: SpacerProps) {
  const { spacing } = useTheme().theme;
  // `width` or `height` goes before this value, and a 0 counts as given.
  const gap = size === 'small' ? spacing.single : size === 'large' ? spacing.wider : spacing.double;
  return (
    <View
      style={vertical ? { width: width ?? gap, height: '100%' } : { width: '100%', height: height ?? gap }}
    />
  );
}
