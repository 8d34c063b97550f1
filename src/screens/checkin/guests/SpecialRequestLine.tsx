/*
 * Shows a line that opens the special requests, with the chosen options and their prices below it.
 * Choices and the state of the room are both read from the check-in store, so the list follows
 * whatever is stored there and nothing is kept here.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { PRE_ASSIGN_ROOM_STATUS } from '../../../constants/checkinCodes';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { CheckinCard } from '../CheckinCard';
import { optionPrice } from '../specialRequests/requestOptions';

/** What the guest has asked for, and the way to change it. A room that is assigned or paid already can't be changed. */
export function SpecialRequestLine() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const chosen = useAppSelector(({ checkin }) => checkin.specialRequestData);
  // Either reason is enough: the status of the room, or an entry in stayPayments under the stay's
  // folio. The result is a plain boolean, so a change in the store renders this line again only
  // when the answer flips.
  const isRoomFixed = useAppSelector(
    ({ checkin: { checkinRoomData: stay, stayPayments } }) =>
      stay?.PreassignRoom === PRE_ASSIGN_ROOM_STATUS.IS_PRE_ASSIGN || !!stayPayments[stay?.FolioID ?? ''],
  );
  // A fixed room dims and disables the line but leaves the choices readable. The feature code is
  // the React key, so a feature may be listed just once.
  return (
    <CheckinCard>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={isRoomFixed}
        onPress={() => goTo(HOME_STACK_NAV.newSpecialRequestTab)}
        style={[styles.line, isRoomFixed && styles.fixed]}
      >
        <Text style={styles.title}>{t('special_request')}</Text>
        <Image source={Images.specialRqIcon} resizeMode="contain" style={styles.icon} />
      </TouchableOpacity>
      {chosen.map((option) => (
        <Text key={option.RoomFeatureCode} style={styles.option}>
          {`${option.FeatureDesc} ${optionPrice(option)}`}
        </Text>
      ))}
    </CheckinCard>
  );
}

/**
 * The negative margin takes back part of the height of 44, which is there for the finger.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 44,
      marginVertical: -spacing.single,
    },
    fixed: { opacity: 0.4 },
    title: fonts.mediumBold,
    icon: { width: 24, height: 24 },
    option: fonts.smallRegular,
  });
