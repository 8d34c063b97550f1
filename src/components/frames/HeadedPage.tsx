/*
 * Puts a header and then the children in a column that fills the page, with colours from the
 * theme.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { AppImageBackground } from './AppImageBackground';
import { PageHeader } from './PageHeader';

interface HeadedPageProps {
  title: string;
  /**
   * Comes after the theme's colour and can replace it.
   */
  titleStyle?: StyleProp<TextStyle>;
  /** Stands at the right of the title. */
  action?: ReactNode;
  /**
   * Placed straight into a column that doesn't scroll, so long content has to bring its own scroll
   * view.
   */
  children: ReactNode;
}

/** A title over the app's picture. What stands under it scrolls by itself. */
export function HeadedPage({ title, titleStyle, action, children }: HeadedPageProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <AppImageBackground>
      <View style={styles.page}>
        <PageHeader
          headerText={title}
          headerTextStyle={[styles.title, titleStyle]}
          backIconColor={styles.back.color}
          rightAction={action}
          rightActionStyle={styles.action}
        />
        {children}
      </View>
    </AppImageBackground>
  );
}

/**
 * `back` is not applied to a view: PageHeader takes a plain colour for its icon, and that is read
 * from here.
 */
const createStyles = ({ color }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, width: '100%' },
    title: { color: color.default },
    back: { color: color.primary },
    action: { width: 'auto' },
  });
