/*
 * Shows a titled header that opens and closes a body on each press. The open state is kept here,
 * while the remaining props go untouched to `AccordianContent`, which picks the form of the body.
 * The same touch margin goes to the button and to the `HitArea` inside it.
 */
import { useState } from 'react';
import {
  Image,
  type Insets,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { HitArea } from '../../../components/buttons/HitArea';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { componentLabelID } from '../../../utils/automationId';
import { AccordianContent, type AccordianContentProps } from './AccordianContent';

/**
 * Builds on the content's props, so a new prop there can be passed through here without further
 * code.
 */
type MyRewardsAccordianProps = AccordianContentProps & {
  title: string;
  style?: StyleProp<ViewStyle>;
  hitSlop?: Insets;
  /** Ends the title's automation id. */
  automationID?: string;
};

const idOf = (element: string) => componentLabelID(['MyRewardsAccordian', element]);
/**
 * Kept outside the component, so the default is the same object on each render.
 */
const TWENTY_AROUND = { top: 20, right: 20, bottom: 20, left: 20 };

/** A section of a rewards page that opens and closes. Its type decides how the content looks. */
export function MyRewardsAccordian({
  title,
  style,
  hitSlop = TWENTY_AROUND,
  automationID = '',
  ...content
}: MyRewardsAccordianProps) {
  const styles = useThemeAwareObject(createStyles);
  // Each section keeps its own state and starts closed; opening one doesn't close another.
  const [isOpen, setIsOpen] = useState(false);
  // A closed section doesn't mount its body, so anything the body keeps in state is lost on
  // closing. The title's id joins `Text01` and `automationID`: 'Faq' gives `Text01Faq`.
  return (
    <View {...idOf('View01')} style={style}>
      <TouchableOpacity
        {...idOf('TouchableOpacity01')}
        accessibilityRole="button"
        aria-expanded={isOpen}
        hitSlop={hitSlop}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <HitArea hitSlop={hitSlop} />
        <Text {...idOf(`Text01${automationID}`)} numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Image
          {...idOf('Image01')}
          source={isOpen ? Images.upIconRed : Images.downIconRed}
          resizeMode="contain"
          style={styles.chevron}
        />
      </TouchableOpacity>
      {isOpen && (
        <View {...idOf('View02')} style={styles.body}>
          <AccordianContent {...content} />
        </View>
      )}
    </View>
  );
}

/**
 * The title may shrink and has a single line, so a long one is cut off before it pushes the
 * chevron out.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.single,
      minHeight: 44,
      borderBottomWidth: 1,
      borderBottomColor: color.lightGrey,
    },
    title: { ...fonts.mediumBold, flexShrink: 1 },
    chevron: { width: 15, height: 15 },
    body: { paddingVertical: spacing.single },
  });
