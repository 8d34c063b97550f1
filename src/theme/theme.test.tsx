/*
 * Checks the theme's text styles, the provider's handling of its first theme, the reuse of built
 * style sheets and the static font book. Most cases run on the platform that the test setup gives;
 * the last loads the style tables afresh as Android.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';
import { StylePalette } from './styleTables';
import { ThemeProvider, useTheme, useThemeAwareObject } from './ThemeProvider';
import { DEFAULT_THEME, type Theme } from './theme';

it('replaces only the colour in the colour variants of a text style', () => {
  const { fontBook, fonts } = DEFAULT_THEME;
  expect(fonts.mediumRegularOnPrimary).toEqual({ ...fontBook.mediumRegular, color: '#ffffff' });
  // 15 base styles, once plain and once in each of four colour variants: 15 + 4 * 15 = 75.
  expect(Object.keys(fonts)).toHaveLength(75);
});

it.each([
  ['labelsRegularDark', { fontFamily: 'brown_light', fontWeight: '300', fontSize: 13, color: '#404040' }],
  ['bodyBoldItalic', { fontFamily: 'brown_bold', fontStyle: 'italic', fontSize: 15, color: '#ec0037' }],
  [
    'labelsLightItalic',
    { fontFamily: 'brown_light_italic', fontStyle: 'italic', fontSize: 13, color: '#8a8a8a' },
  ],
] as const)('draws %s in its own face', (name, style) => {
  expect(StylePalette.fontBook[name]).toEqual(style);
});

it('gives the default theme outside a provider, and keeps the first theme of a provider', () => {
  expect(renderHook(useTheme).result.current.theme).toBe(DEFAULT_THEME);

  // A copy with equal content, so only a check by identity can tell it from the default.
  const other: Theme = { ...DEFAULT_THEME };
  let initial: Theme | undefined = other;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <ThemeProvider initial={initial}>{children}</ThemeProvider>
  );
  const { result, rerender } = renderHook(useTheme, { wrapper });
  // The wrapper reads this variable at each render, so the next one hands the provider no theme at
  // all.
  initial = undefined;
  rerender({});
  expect(result.current.theme).toBe(other);
});

it('builds a style sheet once per component', () => {
  // Stays the same function across renders; the call count below shows that its result is reused.
  const createStyles = jest.fn((theme: Theme) => ({ gap: theme.spacing.double }));
  const { result, rerender } = renderHook(() => useThemeAwareObject(createStyles));
  rerender({});
  expect(result.current).toEqual({ gap: 16 });
  expect(createStyles).toHaveBeenCalledTimes(1);
});

it('asks for nothing on Android that its own faces lack, which would bring the font of the system', () => {
  jest.isolateModules(() => {
    // Has to come before the style tables are required, as they ask for the platform while
    // loading. The isolated registry keeps tables that were loaded earlier from being used again.
    require('react-native').Platform.OS = 'android';
    const { fontBook } = require('./styleTables') as typeof import('./styleTables');
    const styles: TextStyle[] = Object.values(fontBook);
    // A style without a weight gives NaN, which is not at least 700, and so passes.
    expect(styles.filter(({ fontStyle, fontWeight }) => fontStyle || Number(fontWeight) >= 700)).toEqual([]);
  });
});
