/*
 * Frames a list of products with what such lists share: title, way back, loader, payment toggle
 * and notices. The caller loads the list with useProducts and passes it in together with the
 * finished cards. The page itself looks just at the status and the number of products, and offers
 * list.reload after a failure.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BookingPage } from '../../../booking/BookingPage';
import { PaymentMethodToggle } from '../../../booking/PaymentMethodToggle';
import { EmptyNotice } from '../../../components/layout/EmptyNotice';
import { RetryNotice } from '../../../components/layout/RetryNotice';
import { goTo } from '../../../navigation/goTo';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { componentObjID } from '../../../utils/automationId';
import type { TicketFlow } from '../flows';
import type { useProducts } from './useProducts';

interface ProductListPageProps<Product> {
  flow: TicketFlow;
  /**
   * Derived from the hook, so a change in what it returns reaches this page through the compiler.
   */
  list: ReturnType<typeof useProducts<Product>>;
  /** The next screen is being prepared. */
  isPreparing: boolean;
  onScrollEnd?: () => void;
  /**
   * Handed on to BookingPage. ThemeParksBookingScreen puts its reminder here, and passes undefined
   * while no park is chosen.
   */
  overlay?: ReactNode;
  /** The cards. */
  children: ReactNode;
}

/** What can be booked of one kind. */
export function ProductListPage<Product>(props: ProductListPageProps<Product>) {
  const { flow, list, isPreparing, onScrollEnd, overlay, children } = props;
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The loader covers both the loading of the list and the preparing of the next screen. The
  // notice for an empty list waits for 'ready', because a list that is loading or has failed may
  // be empty as well. The back button goes to the booking tab, whichever page came before.
  return (
    <BookingPage
      id={flow.productsId}
      title={t(flow.title)}
      header={{ backButtonFunction: () => goTo(BOOKING_STACK_NAV.bookingTab) }}
      isLoading={list.status === 'loading' || isPreparing}
      loaderOpacity={0.8}
      loaderId={flow.productsLoaderId}
      onScrollEnd={onScrollEnd}
      overlay={overlay}
    >
      <View {...componentObjID([flow.productsId, 'View01'])} style={styles.page}>
        <PaymentMethodToggle />
        {list.status === 'failed' && <RetryNotice onRetry={list.reload} />}
        {list.status === 'ready' && list.products.length === 0 && <EmptyNotice />}
        {children}
      </View>
    </BookingPage>
  );
}

/**
 * Growing to the free height gives the notices the whole page when there are no cards.
 */
const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    page: { flexGrow: 1, gap: spacing.wide, padding: spacing.wide },
  });
