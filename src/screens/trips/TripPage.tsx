import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { AppImageBackground } from '../../components/frames/AppImageBackground';
import { PageHeader } from '../../components/frames/PageHeader';
import { useBottomInset } from '../../components/frames/useBottomInset';
import { useTheme, useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

interface TripPageProps {
  title: string;
  refreshControl?: ScrollViewProps['refreshControl'];
  children: ReactNode;
}

/** The frame of the pages that tell of a trip: they scroll over the app's picture. */
export function TripPage({ title, refreshControl, children }: TripPageProps) {
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  const bottom = useBottomInset();
  return (
    <AppImageBackground>
      <View style={styles.page}>
        <PageHeader headerText={title} headerTextStyle={styles.title} backIconColor={theme.color.primary} />
        <ScrollView
          refreshControl={refreshControl}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + styles.content.padding }]}
        >
          {children}
        </ScrollView>
      </View>
    </AppImageBackground>
  );
}

const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, width: '100%' },
    title: { color: color.default },
    content: { flexGrow: 1, gap: spacing.double, padding: spacing.double },
  });
