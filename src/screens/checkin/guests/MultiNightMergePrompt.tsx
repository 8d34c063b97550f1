/*
 * Asks whether several stays should become one and reports the answer through one of two
 * callbacks. It sends no request and doesn't close itself: the parent shows it for as long as
 * there is an offer. The count and the dates come from the offer, the wording also from whether a
 * sharer is given.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { DialogCard } from '../../../components/dialogs/DialogCard';
import type { MultiNightInfo } from '../../../services/hotelSystem/multiNight';
import type { CheckinGuest } from '../../../store/checkinRecords';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { formatEngineDay } from '../../../utils/dates/bookingDates';

interface MultiNightMergePromptProps {
  offer: MultiNightInfo;
  sharer?: CheckinGuest;
  onMerge: () => void;
  onKeepApart: () => void;
}

/** Offers one room for stays that follow one another. */
export function MultiNightMergePrompt({ offer, sharer, onMerge, onKeepApart }: MultiNightMergePromptProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The offer may lack its dates, and the formatter then gets an empty string instead of
  // undefined.
  const { mergeableFolios, checkInDate = '', checkOutDate = '' } = offer;
  const dates = `${formatEngineDay(checkInDate)} ${t('toText')} ${formatEngineDay(checkOutDate)}`;

  // Two mergeable folios make the heading speak of 2 reservations. The question is split into two
  // translations so that the dates between them can be bold.
  return (
    <DialogCard
      buttons={
        <>
          <ActionButtonV2 buttonText={t('yesText')} onPress={onMerge} buttonStyle={styles.button} />
          <ActionButtonV2
            outline
            buttonText={t('noText')}
            onPress={onKeepApart}
            buttonStyle={styles.button}
          />
        </>
      }
    >
      <Text role="heading" style={styles.title}>
        {t('multipleRoomReservation', { noOfReservation: mergeableFolios.length })}
      </Text>
      <Text style={styles.text}>
        {sharer
          ? t('mergeWithGuestCaption', { guestName: `${sharer.salutation} ${sharer.last_name}` })
          : t('mergeCaption')}
      </Text>
      <Text style={styles.text}>
        {t('mergePrompt')} <Text style={styles.dates}>{dates}</Text> {t('mergePrompt2')}
      </Text>
    </DialogCard>
  );
}

/**
 * The minimum width gives two short answers the same size, unless a translation outgrows it.
 */
const createStyles = ({ fonts }: Theme) =>
  StyleSheet.create({
    title: { ...fonts.mediumBold, textAlign: 'center' },
    text: { ...fonts.mediumRegular, textAlign: 'center' },
    dates: fonts.mediumBold,
    button: { minWidth: 110, marginVertical: 0 },
  });
