/*
 * Puts the content of an e-cash page into a TitledPage, with the remaining props handed on as its
 * top bar.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { PageTopNavigationProps } from '../../components/frames/PageTopNavigation';
import { TitledPage } from '../../components/frames/TitledPage';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

interface EcashPageProps extends Pick<PageTopNavigationProps, 'showBack' | 'actions'> {
  title: string;
  /** For pages that fill the window, such as the camera's. */
  isStill?: boolean;
  /**
   * Centred on scrolling pages only; a still page gets no container style and lays itself out.
   */
  children: ReactNode;
}

/** The frame of all e-cash pages. */
export function EcashPage({ title, isStill = false, children, ...header }: EcashPageProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <TitledPage
      title={title}
      bar={header}
      scrollEnabled={!isStill}
      scrollContainerStyle={!isStill && styles.page}
    >
      {children}
    </TitledPage>
  );
}

/**
 * flexGrow lets short content fill the window, while longer content still grows past it and
 * scrolls.
 */
const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ page: { flexGrow: 1, alignItems: 'center', paddingBottom: spacing.wide } });
