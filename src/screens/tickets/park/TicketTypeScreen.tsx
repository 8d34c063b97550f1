/*
 * Shows two lists on one route, with the facts about the park above them. While isTicketCategory
 * is set, the cards are categories, and a press calls showPromotions, which rewrites the params of
 * this same route; the screen then draws the promotions instead. A press on a promotion calls
 * showDays, which opens the next screen. useTicketTypes does the requests for both, and its
 * isPreparing drives the loader.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { BookingPage } from '../../../booking/BookingPage';
import { ShowcaseCard } from '../../../components/cards/ShowcaseCard';
import { EmptyNotice } from '../../../components/layout/EmptyNotice';
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { formatTimeIfAny } from '../../../utils/dates/bookingDates';
import { TicketCard } from './TicketCard';
import { useTicketTypes } from './useTicketTypes';

/** The outdoor park's categories of guests, then the promotions of the chosen one. */
export function TicketTypeScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const params = useParams('ticket-type-tab');
  // The hook belongs to this component and not to the page below, whose key changes with the list.
  // What it remembers therefore outlives the new mounting of the page.
  const { isPreparing, showPromotions, showDays } = useTicketTypes(params);
  // There are no promotions in the params until a category has been opened, hence the empty list
  // as a default.
  const { isTicketCategory, ticketCategory, ticketPromotions = [] } = params;
  // A missing time is read as '', and if no text comes out of it, the whole line with the clock is
  // left out.
  const opening = formatTimeIfAny(params.ticketTime ?? '');
  // Judges just the list that is on show. With three categories and no promotions yet, the first
  // list has a length of 3 and no notice appears; once the promotions are on show, their own
  // length counts.
  const isEmpty = (isTicketCategory ? ticketCategory : ticketPromotions).length === 0;

  return (
    <BookingPage
      // The promotions begin at their top, however far the categories were scrolled.
      key={String(isTicketCategory)}
      id="TicketTypeView"
      title={t('ticket_type')}
      isLoading={isPreparing}
    >
      <View style={styles.page}>
        <View style={styles.park}>
          {!!params.ticketHeader && (
            <Text role="heading" style={styles.name}>
              {params.ticketHeader}
            </Text>
          )}
          {!!params.ticketDescription && <Text style={styles.description}>{params.ticketDescription}</Text>}
          {opening !== '' && (
            <View style={styles.opening}>
              <Image source={Images.clockIconGrey} resizeMode="contain" style={styles.clock} />
              <Text style={styles.description}>{`${t('open_from')} ${opening}`}</Text>
            </View>
          )}
        </View>
        {isEmpty && <EmptyNotice />}
        {isTicketCategory
          ? ticketCategory.map((category, index) => (
              <ShowcaseCard
                key={index}
                type="themeparks"
                header={category.tplDisplayDesc}
                image={category.imageUrl}
                onCardPress={() => showPromotions(category)}
              />
            ))
          : ticketPromotions.map((promotion, index) => (
              <TicketCard key={index} {...promotion} onPress={() => showDays(promotion)} />
            ))}
      </View>
    </BookingPage>
  );
}

/**
 * The page may grow to the free height, so that a short list or the notice for an empty one still
 * has the whole page to fill.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { flexGrow: 1, gap: spacing.wide, padding: spacing.wide },
    park: { gap: spacing.single },
    name: fonts.largeBold,
    description: { ...fonts.mediumRegular, color: color.quietText },
    opening: { flexDirection: 'row', alignItems: 'center', gap: spacing.single },
    clock: { width: 16, height: 16 },
  });
