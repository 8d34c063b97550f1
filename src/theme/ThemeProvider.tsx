import { createContext, memo, type ReactNode, useContext, useState } from 'react';
import { DEFAULT_THEME, type Theme } from './theme';

const ThemeContext = createContext({ theme: DEFAULT_THEME });

interface ThemeProviderProps {
  initial?: Theme;
  children?: ReactNode;
}

export const ThemeProvider = memo(function ThemeProvider({
  initial = DEFAULT_THEME,
  children,
}: ThemeProviderProps) {
  const [value] = useState({ theme: initial });
  return <ThemeContext.Provider value={value}>{children}</ThemeContext.Provider>;
});

export const useTheme = () => useContext(ThemeContext);

type Factory = (theme: Theme) => unknown;
const made = new WeakMap<Theme, WeakMap<Factory, unknown>>();

function makeOnce<T>(createStyles: (theme: Theme) => T, theme: Theme): T {
  const ofTheme = made.get(theme) ?? new WeakMap<Factory, unknown>();
  made.set(theme, ofTheme);
  if (!ofTheme.has(createStyles)) ofTheme.set(createStyles, createStyles(theme));
  return ofTheme.get(createStyles) as T;
}

/**
 * Binds a style factory to the theme; all instances of a component share the result. Define the factory outside
 * the component: a new one is a new style sheet.
 */
export function useThemeAwareObject<T>(createStyles: (theme: Theme) => T): T {
  const { theme } = useTheme();
  return makeOnce(createStyles, theme);
}
