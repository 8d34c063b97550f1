import { createContext, memo, type ReactNode, useContext, useMemo, useState } from 'react';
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

/** Binds a style factory to the theme. Define the factory outside the component: a new one is a new style sheet. */
export function useThemeAwareObject<T>(createStyles: (theme: Theme) => T): T {
  const { theme } = useTheme();
  return useMemo(() => createStyles(theme), [createStyles, theme]);
}
