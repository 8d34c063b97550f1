import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type NumberAnimatorHandle, NumberAnimatorV2 } from '../components/carousels/NumberAnimatorV2';
import { SpokenText } from '../components/layout/SpokenText';
import { useThemeAwareObject } from '../theme/ThemeProvider';
import type { Theme } from '../theme/theme';
import { automationId } from '../utils/automationId';

interface RollingDayProps {
  title: string;
  labels: string[];
  /** The automation ids by which the screen knows the title and the day. */
  ids?: { title?: string; day?: string };
}

/** A chosen day in a box. It rolls through the days since the last choice. */
export function RollingDay({ title, labels, ids = {} }: RollingDayProps) {
  const styles = useThemeAwareObject(createStyles);
  const roller = useRef<NumberAnimatorHandle>(null);
  const text = labels.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: it rolls whenever the labels change
  useEffect(() => roller.current?.startAnimation(), [text]);

  return (
    <View role="group" aria-label={title} style={styles.box}>
      <SpokenText aria-live="polite" style={styles.spoken}>
        {`${title} ${labels.at(-1)}`}
      </SpokenText>
      <Text {...(ids.title && automationId(ids.title))} aria-hidden style={styles.title}>
        {title}
      </Text>
      {/* The days that roll past are for the eye only. */}
      <View {...(ids.day && automationId(ids.day))} aria-hidden>
        <NumberAnimatorV2
          ref={roller}
          values={labels}
          canPerformInitialAnimation={false}
          textStyle={styles.day}
        />
      </View>
    </View>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    box: {
      flex: 1,
      alignItems: 'center',
      gap: spacing.single / 2,
      paddingVertical: spacing.single + 4,
      borderRadius: 12,
      backgroundColor: color.danger,
    },
    /** Lies over the box, to be spoken and not seen. */
    spoken: { position: 'absolute', inset: 0, color: 'transparent', overflow: 'hidden' },
    title: { ...fonts.smallRegular, color: color.quietText },
    day: fonts.largeBold,
  });
