import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CollapsableNavbar } from '../../components/frames/CollapsableNavbar';
import { PageTopNavigation, type PageTopNavigationProps } from '../../components/frames/PageTopNavigation';
import { navigationRef } from '../../navigation/goTo';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

interface EcashPageProps extends Pick<PageTopNavigationProps, 'showBack' | 'customHeader' | 'actions'> {
  title: string;
  /** For pages that fill the window, such as the camera's. */
  isStill?: boolean;
  children: ReactNode;
}

const HEADER_HEIGHT = 70;

/** The frame of all e-cash pages. */
export function EcashPage({ title, isStill = false, children, ...header }: EcashPageProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <CollapsableNavbar
      headerElm={PageTopNavigation}
      headerHeight={HEADER_HEIGHT}
      headerProps={{ label: title, navigation: navigationRef, ...header }}
      scrollEnabled={!isStill}
      scrollContainerStyle={!isStill && styles.page}
    >
      {children}
    </CollapsableNavbar>
  );
}

const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ page: { flexGrow: 1, alignItems: 'center', paddingBottom: spacing.wide } });
