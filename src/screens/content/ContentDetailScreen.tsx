/*
 * Reads one content page by the `detailLink` of its route params and shows it, with a Book button
 * under it where `canBook` allows. The record from `useContentDetail` feeds both the template and
 * `useBookRouter`, whose `book` runs on the press. A loader takes the page's place while there is
 * no record or while a booking is being prepared.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { BottomBookingButton } from '../../components/frames/BottomBookingButton';
import { ContentDetailPageTemplate } from '../../components/frames/ContentDetailPageTemplate';
import { PageHeader } from '../../components/frames/PageHeader';
import { LoaderV2 } from '../../components/layout/LoaderV2';
import { useClosePage } from '../../navigation/useClosePage';
import { useParams } from '../../navigation/useParams';
import { useContentPage } from '../../services/content/useContentPage';
import { showFailureDialog } from '../../services/failureDialog';
import { useTheme, useThemeAwareObject } from '../../theme/ThemeProvider';
import { automationId } from '../../utils/automationId';
import { canBook, readDetail } from './contentDetail';
import { createContentStyles } from './contentStyles';
import { useBookRouter } from './useBookRouter';

/** A page of the content service: a deal, a show, a hotel; and the way to book it. */
export function ContentDetailScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createContentStyles);
  const params = useParams('content-detail-screen');
  const detail = useContentDetail(params.detailLink ?? '');
  const { isPreparing, book } = useBookRouter(detail, params);

  // `isPreparing` turns true once `book` has passed its first checks, so the button is gone and
  // can't be pressed a second time meanwhile.
  if (!detail || isPreparing) {
    return (
      <View style={styles.page}>
        {/* Whoever waits too long may leave. */}
        <PageHeader backIconColor={theme.color.primary} />
        <LoaderV2 />
      </View>
    );
  }
  return (
    <View {...automationId('ContentDetails.View02')} style={styles.page}>
      <ContentDetailPageTemplate
        title={detail.title}
        heroImage={detail.heroImage}
        html={detail.html}
        link={detail.link}
      />
      {canBook(detail) && (
        <View {...automationId('ContentDetails.BottomBookingButton01')}>
          <BottomBookingButton title={t('booking.book_text')} onPress={book} />
        </View>
      )}
    </View>
  );
}

/** The page's record; a page that can't be had says so and closes. */
function useContentDetail(path: string) {
  const { content, hasFailed } = useContentPage(path, readDetail);
  const closePage = useClosePage();
  const isInFront = useIsFocused();
  useEffect(() => {
    // A failure behind another screen waits: `isInFront` is a dependency, so the effect runs again
    // on return and only then tells and closes.
    if (!hasFailed || !isInFront) return;
    showFailureDialog();
    closePage();
  }, [hasFailed, isInFront, closePage]);
  // `useBookRouter` takes null, not undefined, for a record that is absent.
  return content ?? null;
}
