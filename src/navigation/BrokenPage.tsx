import { useNavigation } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { PageHeader } from '../components/frames/PageHeader';
import { RetryNotice } from '../components/layout/RetryNotice';
import { useTheme, useThemeAwareObject } from '../theme/ThemeProvider';
import type { Theme } from '../theme/theme';
import { ErrorBoundary } from './ErrorBoundary';

/** Stands for a screen that can't be shown: another try, and the way back where there is one. */
export function BrokenPage({ onRetry }: { onRetry: () => void }) {
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <PageHeader backIcon={navigation.canGoBack()} backIconColor={theme.color.primary} />
      <RetryNotice onRetry={onRetry} />
    </View>
  );
}

/** The layout of every navigator's screens: one that fails leaves the others alone. */
export const guardedScreen = ({ route, children }: { route: { name: string }; children: ReactElement }) => (
  <ErrorBoundary name={route.name} renderFallback={(retry) => <BrokenPage onRetry={retry} />}>
    {children}
  </ErrorBoundary>
);

const createStyles = ({ color }: Theme) =>
  StyleSheet.create({ page: { flex: 1, backgroundColor: color.background } });
