import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { PageTopNavigationProps } from '../components/frames/PageTopNavigation';
import { TitledPage } from '../components/frames/TitledPage';
import { Loader } from '../components/layout/Loader';
import { colorPalette } from '../theme/styleTables';
import { componentObjID } from '../utils/automationId';

interface BookingPageProps {
  /** By which test tools know the screen. */
  id: string;
  title: string;
  header?: Partial<PageTopNavigationProps>;
  isLoading?: boolean;
  /** How much the loader hides of what lies under it. */
  loaderOpacity?: number;
  /** The loader's name in automation ids. */
  loaderId?: string;
  /** The bar that books, and the dialogs over the page. */
  overlay?: ReactNode;
  hasBookingBar?: boolean;
  /** The page has come to rest after a scroll. */
  onScrollEnd?: () => void;
  children: ReactNode;
}

const HEADER_HEIGHT = 60;

/**
 * The frame of every booking screen: a title over a scrolling page. The page stays in place while something loads,
 * and whoever doesn't want to wait can leave by the title's arrow.
 */
export function BookingPage({
  id,
  title,
  header,
  isLoading = false,
  loaderOpacity = 0.5,
  loaderId = 'LoaderV201',
  overlay,
  hasBookingBar = false,
  onScrollEnd,
  children,
}: BookingPageProps) {
  const insets = useSafeAreaInsets();
  return (
    <View {...componentObjID([id, 'CollapsableNavbar01'])} style={styles.page}>
      <TitledPage
        title={title}
        bar={header}
        headerHeight={HEADER_HEIGHT}
        scrollContainerStyle={hasBookingBar && styles.aboveBar}
        onMomentumScrollEnd={onScrollEnd}
      >
        {children}
      </TitledPage>
      {overlay}
      {isLoading && (
        <View
          {...componentObjID([id, loaderId])}
          style={[styles.belowHeader, { top: HEADER_HEIGHT + insets.top }]}
        >
          <Loader.FulLScreenLoader opacity={loaderOpacity} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorPalette.valmoraWhite },
  aboveBar: { paddingBottom: 110 },
  belowHeader: { position: 'absolute', right: 0, bottom: 0, left: 0, zIndex: 1 },
});
