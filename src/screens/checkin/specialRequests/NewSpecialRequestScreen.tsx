/*
 * Shows the beds and the special requests as two groups of radio rows, with the total price below.
 * The screen holds no state of its own: a press goes to `useRequests`, and the next render marks
 * the row that the hook then names as chosen. `Choice` draws the rows of both groups, and the save
 * button hands over to the hook's `save`.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { PageHeader } from '../../../components/frames/PageHeader';
import { PicturePage } from '../../../components/frames/PicturePage';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import type { RoomFeatureOption } from '../../../store/checkinRecords';
import { Images } from '../../../theme/images';
import { useTheme, useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { CheckinCard } from '../CheckinCard';
import { isBedding, isSoldOut, optionPrice, totalPrice } from './requestOptions';
import { useRequests } from './useRequests';

/** The guest's wishes for the room: a bed where there is a choice, and one request that may cost something. */
export function NewSpecialRequestScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  // `bed` and `request` are matched with the rows by identity, so they have to be the very objects
  // from `beds` and `requests`. A copy with the same `RoomFeatureCode` would leave its row
  // unmarked. No `request` at all marks the first row of its group.
  const { isLoading, beds, requests, bed, request, chooseBed, chooseRequest, save } = useRequests();

  // While the options load, the loader stands in for the save button too, so nothing can be saved
  // before they are there. The card for beds is left out when the list is empty; the one for
  // requests stays, as its first row is a choice even without options.
  return (
    <PicturePage
      source={Images.appBackground.default}
      header={
        <PageHeader
          headerText={t('special_request')}
          headerTextStyle={styles.header}
          backIconColor={theme.color.primary}
        />
      }
    >
      {isLoading ? (
        <LoaderV2 />
      ) : (
        <>
          {beds.length > 0 && (
            <CheckinCard title={t('bedding_option')}>
              <View role="radiogroup">
                {beds.map((option) => (
                  <Choice
                    key={option.RoomFeatureCode}
                    option={option}
                    isChosen={option === bed}
                    onPress={() => chooseBed(option)}
                  />
                ))}
              </View>
            </CheckinCard>
          )}
          <CheckinCard title={t('special_request')}>
            <View role="radiogroup">
              <Choice isChosen={!request} onPress={() => chooseRequest(undefined)} />
              {requests.map((option) => (
                <Choice
                  key={option.RoomFeatureCode}
                  option={option}
                  isChosen={option === request}
                  onPress={() => chooseRequest(option)}
                />
              ))}
            </View>
            <View style={styles.total}>
              <Text style={styles.totalText}>{t('total_text')}</Text>
              <Text style={styles.totalText}>{totalPrice(request)}</Text>
            </View>
          </CheckinCard>
          <ActionButton
            large
            primary
            buttonText={t('save_text')}
            onPress={save}
            buttonStyle={styles.button}
          />
        </>
      )}
    </PicturePage>
  );
}

interface ChoiceProps {
  /** Without one it stands for no request. */
  option?: RoomFeatureOption;
  /**
   * Comes from outside: a press changes nothing in the row until the parent passes a new value.
   */
  isChosen: boolean;
  onPress: () => void;
}

/**
 * One radio row for either group. A price shows just for an option that isn't bedding, so beds and
 * the row for no request have none. A sold-out option is dimmed and can't be pressed, but is still
 * drawn as chosen if it is the current one.
 */
function Choice({ option, isChosen, onPress }: ChoiceProps) {
  const styles = useThemeAwareObject(createStyles);
  // The test for `undefined` has to come first, as `isSoldOut` needs an option. It also means that
  // the row for no request can always be pressed.
  const isGone = option !== undefined && isSoldOut(option);
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isChosen}
      disabled={isGone}
      onPress={onPress}
      style={[styles.choice, isGone && styles.gone]}
    >
      <View style={[styles.ring, isChosen && styles.chosenRing]}>
        {isChosen && <View style={styles.dot} />}
      </View>
      <Text style={styles.name}>{option?.FeatureDesc ?? 'No Special Request required'}</Text>
      {option && !isBedding(option) && <Text style={styles.price}>{optionPrice(option)}</Text>}
    </TouchableOpacity>
  );
}

/**
 * The sizes of the ring and dot belong together: 20 less a border of 2 on each side leaves 16, in
 * which the centred dot of 10 has 3 around it. Each radius is half the width, which makes them
 * circles, so a change of one size calls for the others. `minHeight` lets a row grow with large
 * text while it stays tall enough to tap.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    header: { color: color.default },
    choice: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      alignContent: 'center',
      gap: spacing.double,
      minHeight: 44,
      paddingVertical: spacing.single / 2,
    },
    gone: { opacity: 0.5 },
    ring: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 20,
      height: 20,
      borderWidth: 2,
      borderColor: color.mediumGrey,
      borderRadius: 10,
    },
    chosenRing: { borderColor: color.primary },
    dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: color.primary },
    // In large text the price stands below a name that would find too little room beside it.
    name: { ...fonts.mediumRegular, flex: 1, minWidth: '35%' },
    price: { ...fonts.smallRegular, marginLeft: 'auto' },
    total: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      paddingTop: spacing.double,
      borderTopWidth: 1,
      borderTopColor: color.lightGrey,
    },
    totalText: fonts.mediumBold,
    button: { alignSelf: 'center', height: 44 },
  });
