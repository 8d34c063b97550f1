/*
 * Draws a row of cells with one invisible text field over them. The field takes touches and
 * typing, the caller holds the value, and the cells show it digit by digit. When the caller says
 * that the entry is wrong, the row shakes, pauses and then tells the caller, who may clear the
 * value.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, StyleSheet, Text, TextInput, View } from 'react-native';
import { noOutline } from '../../../components/forms/noOutline';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

interface CodeCellsProps {
  length: number;
  value: string;
  onChange: (digits: string) => void;
  /** Shakes the cells. */
  isWrong: boolean;
  /** A moment after the shake. */
  onShaken: () => void;
  label: string;
}

/**
 * Sideways positions in turn, at 60 ms apiece. It has to end on 0, or the row would stay out of
 * place.
 */
const SHAKE = [10, -10, 6, -6, 0];
/**
 * Counts from the end of the shake. Five steps take 300 ms, so the digits stay readable for about
 * 1.3 seconds.
 */
const CLEAR_DELAY = 1000;

/** Digits in cells of their own. */
export function CodeCells({ length, value, onChange, isWrong, onShaken, label }: CodeCellsProps) {
  const styles = useThemeAwareObject(createStyles);
  const [offset] = useState(() => new Animated.Value(0));
  const input = useRef<TextInput>(null);
  // Holds the newest callback. The check-out dialog passes a new function on each render, and as a
  // dependency of the effect it would restart the shake.
  const clear = useRef(onShaken);
  clear.current = onShaken;

  useEffect(() => {
    // A full entry drops the focus, which puts the keyboard away.
    if (value.length === length) input.current?.blur();
  }, [value, length]);

  useEffect(() => {
    // Runs when isWrong changes, so a second wrong entry shakes again if the flag was false in
    // between.
    if (!isWrong) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const steps = SHAKE.map((toValue) =>
      Animated.timing(offset, { toValue, duration: 60, useNativeDriver: Platform.OS !== 'web' }),
    );
    const shake = Animated.sequence(steps);
    shake.start(() => {
      timer = setTimeout(() => clear.current(), CLEAR_DELAY);
    });
    // The order matters: stopping a shake that is still running also calls its start callback,
    // which sets the timer. Clearing comes second to catch that one too.
    return () => {
      shake.stop();
      clearTimeout(timer);
    };
  }, [isWrong, offset]);

  // With "12" typed into four cells, the third is marked as next, and with four digits none is.
  // The length limit counts characters before non-digits are removed, so pasting "12-34" can leave
  // 123.
  return (
    <Animated.View style={{ transform: [{ translateX: offset }] }}>
      <View style={styles.row}>
        {Array.from({ length }, (_, index) => (
          <View
            key={index}
            style={[styles.cell, index === value.length && styles.next, isWrong && styles.wrong]}
          >
            <Text style={styles.digit}>{value[index]}</Text>
          </View>
        ))}
      </View>
      <TextInput
        ref={input}
        autoFocus
        aria-label={label}
        aria-invalid={isWrong}
        inputMode="numeric"
        maxLength={length}
        caretHidden
        selectionColor="transparent"
        value={value}
        onChangeText={(text) => onChange(text.replace(/\D/g, ''))}
        style={[styles.input, noOutline]}
      />
    </Animated.View>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', justifyContent: 'center', gap: spacing.single },
    cell: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 48,
      height: 56,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: color.mediumGrey,
    },
    next: { borderColor: color.secondary, borderWidth: 2 },
    wrong: { borderColor: color.primary },
    digit: fonts.xlargeBold,
    // Over the cells, which show what is typed. iPhones would give no touches to a field with no opacity.
    input: { ...StyleSheet.absoluteFill, color: 'transparent', backgroundColor: 'transparent' },
  });
