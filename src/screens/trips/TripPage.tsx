/*
 * Puts its children in a scrolling column under a titled header, spaced by the theme and kept
 * clear of the bottom inset.
 */
import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { HeadedPage } from '../../components/frames/HeadedPage';
import { useBottomInset } from '../../components/frames/useBottomInset';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

interface TripPageProps {
  title: string;
  /**
   * Handed on to the ScrollView; a page that leaves it out cannot be pulled to refresh.
   */
  refreshControl?: ScrollViewProps['refreshControl'];
  children: ReactNode;
}

/** The frame of the pages that tell of a trip: they scroll over the app's picture. */
export function TripPage({ title, refreshControl, children }: TripPageProps) {
  const styles = useThemeAwareObject(createStyles);
  // paddingBottom replaces the general padding at that edge, so the padding is added in again: 16
  // with an inset of 34 would give 50.
  const bottom = useBottomInset();
  return (
    <HeadedPage title={title}>
      <ScrollView
        refreshControl={refreshControl}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + styles.content.padding }]}
      >
        {children}
      </ScrollView>
    </HeadedPage>
  );
}

const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1, gap: spacing.double, padding: spacing.double },
  });
