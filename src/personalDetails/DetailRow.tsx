/*
 * Draws a detail as a button in the shape of a field: the text cut to one line, with a pencil
 * after it. It edits nothing itself and leaves the press to its caller.
 */
import { Image, Text, TouchableOpacity } from 'react-native';
import { HitArea } from '../components/buttons/HitArea';
import { Images } from '../theme/images';
import { useThemeAwareObject } from '../theme/ThemeProvider';
import { componentObjID } from '../utils/automationId';
import { createBoxStyles } from './boxStyles';

/**
 * Shared by the button and the HitArea inside it, so that both reach equally far: 6 above and
 * below, nothing at the sides.
 */
const ABOVE_AND_BELOW = { top: 6, bottom: 6 };

interface DetailRowProps {
  /** Of the automation id. */
  name: string;
  label: string;
  /**
   * When empty, the label stands in its place in the placeholder style.
   */
  text: string;
  onPress: () => void;
}

/** A detail that a page of its own changes. */
export function DetailRow({ name, label, text, onPress }: DetailRowProps) {
  const styles = useThemeAwareObject(createBoxStyles);
  return (
    <TouchableOpacity
      accessibilityLabel={`${label} ${text}`}
      {...componentObjID(['ProfileCard', 'Input', name])}
      accessible
      accessibilityRole="button"
      hitSlop={ABOVE_AND_BELOW}
      onPress={onPress}
      style={styles.box}
    >
      <HitArea hitSlop={ABOVE_AND_BELOW} />
      <Text numberOfLines={1} style={[styles.text, !text && styles.placeholder]}>
        {text || label}
      </Text>
      <Image source={Images.editIcon} resizeMode="contain" style={styles.icon} />
    </TouchableOpacity>
  );
}
