/*
 * Shows one booking from the data in its route parameters. qrEntries and detailRows turn that data
 * into codes and labelled rows, while isForGate and canCheckIn decide on the hint and the check-in
 * button. useCheckIn supplies the action and a loading flag; while the flag is set, a loader takes
 * the place of the whole content, so the button cannot be pressed again.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { DateAndTimeCombinedCardItem } from '../../../components/cards/DateAndTimeCombinedCardItem';
import { useFrameWidth } from '../../../components/frames/useFrameWidth';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { QRCarousel } from '../../../components/qr/QRCarousel';
import { useParams } from '../../../navigation/useParams';
import { SHADOWS } from '../../../theme/shadows';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { canCheckIn } from '../../../utils/trips/tripItems';
import { TripPage } from '../TripPage';
import { detailRows, isForGate, qrEntries } from './tripDetails';
import { useCheckIn } from './useCheckIn';

/**
 * The result is spread into an element as props. The prefix is a text of its own, so renaming the
 * component leaves ids such as MyTripsDetailView.Button01 unchanged.
 */
const idOf = (element: string) => automationId(`MyTripsDetailView.${element}`);

/** One booking: its codes and what was booked. */
export function MyTripsDetailScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { data } = useParams('my-trips-detail-screen');
  const { checkIn, isLoading } = useCheckIn();
  // The carousel gets nine tenths of this width less 5, so a frame of 400 gives it 355.
  const width = useFrameWidth();
  // Worked out on each render, so the codes follow the language. With an empty list the carousel
  // is left out, and the rest of the card still shows.
  const codes = qrEntries(data, t);

  // The conditions before && are made boolean, as with !!data.RefNo, because a bare 0 or text
  // outside a Text is an error in React Native. The name of a row is also its key, so detailRows
  // must not give two rows the same name. A value with a suffix gets a space at its end to keep
  // the two apart.
  return (
    <TripPage title={t('itinerary_text')}>
      {isLoading ? (
        <LoaderV2 />
      ) : (
        <>
          <View {...idOf('View01')} style={styles.card}>
            {isForGate(data) && <Text style={styles.hint}>{t('scan_qr_at_entrance')}</Text>}
            {codes.length > 0 && <QRCarousel qrCodes={codes} customViewPortWidth={0.9 * width - 5} />}
            {!!data.RefNo && (
              <Text {...idOf('Text01')} style={styles.reference}>
                {t('booking_id_text')}
                {data.RefNo}
              </Text>
            )}
            <Text {...idOf('Text02')} role="heading" aria-level={2} style={styles.title}>
              {data.header}
            </Text>
            {detailRows(data, t).map(({ name, value, suffix }) => (
              <DateAndTimeCombinedCardItem
                key={name}
                fieldName={name}
                fieldValue={suffix ? `${value} ` : value}
                fieldSecondValue={suffix}
              />
            ))}
          </View>
          {canCheckIn(data) && (
            <Button.ActionButton
              {...idOf('Button01')}
              buttonText={t('room_checkin_text')}
              onPress={() => checkIn(data)}
              buttonStyle={styles.button}
            />
          )}
        </>
      )}
    </TripPage>
  );
}

/**
 * The side padding is set on the hint and the title rather than on the card, which leaves the
 * carousel the full width. overflow cuts whatever reaches the rounded corners.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      alignItems: 'stretch',
      gap: spacing.single,
      paddingVertical: spacing.double,
      borderRadius: 16,
      overflow: 'hidden',
      backgroundColor: color.background,
      ...SHADOWS.low,
    },
    hint: { ...fonts.smallRegular, textAlign: 'center', paddingHorizontal: spacing.double },
    reference: { ...fonts.smallRegular, color: color.quietText, textAlign: 'center' },
    title: { ...fonts.largeBold, textAlign: 'center', paddingHorizontal: spacing.double },
    button: { alignSelf: 'center', width: '50%' },
  });
