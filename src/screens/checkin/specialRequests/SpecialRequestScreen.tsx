/*
 * Lets a guest pick at most one bed and one request, shows the price of the request and saves the
 * choice. useRequests loads the options, holds both choices and stores them, while requestOptions
 * decides what is sold out and how a price reads. Options gets a list with its chosen entry and
 * reports a new choice through onChoose, which sets the state in useRequests and draws the
 * switches again.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { ToggleButton } from '../../../components/buttons/ToggleButton';
import { TitledPage } from '../../../components/frames/TitledPage';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import type { RoomFeatureOption } from '../../../store/checkinRecords';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { isBedding, isSoldOut, optionPrice, totalPrice } from './requestOptions';
import { useRequests } from './useRequests';

/** The wishes for the room in the earlier check-in, as switches. */
export function SpecialRequestScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // bed and request are undefined while nothing is chosen. The total is worked out from request
  // alone, so a chosen bed doesn't change it, and without a request it reads "RM0.00 / 0VP".
  const { isLoading, beds, requests, bed, request, chooseBed, chooseRequest, save } = useRequests();
  return (
    <TitledPage
      showInitialAnimation
      headerHeight={90}
      title={t('room_checkin_text')}
      bar={{ showBack: false }}
      scrollContainerStyle={styles.page}
    >
      {isLoading ? (
        <LoaderV2 />
      ) : (
        <>
          {beds.length > 0 && (
            <Options title={t('bedding_option')} options={beds} chosen={bed} onChoose={chooseBed} />
          )}
          <Options
            title={t('special_request')}
            options={requests}
            chosen={request}
            onChoose={chooseRequest}
          />
          <View {...automationId('SpecialRequestScreen.View01')} style={styles.option}>
            <Text style={styles.title}>{t('total_text')}</Text>
            <Text style={styles.title}>{totalPrice(request)}</Text>
          </View>
          <ActionButton
            large
            primary
            automationID="_check_in_proceed"
            buttonText={t('sr_proceed_text')}
            onPress={save}
            buttonStyle={styles.button}
          />
        </>
      )}
    </TitledPage>
  );
}

interface OptionsProps {
  title: string;
  options: readonly RoomFeatureOption[];
  /**
   * Has to be one of the objects in options, since the switches compare with ===. An equal copy
   * would leave all of them off.
   */
  chosen?: RoomFeatureOption;
  /**
   * Gets undefined when the switch that is on is turned off, which leaves the group without a
   * choice.
   */
  onChoose: (option?: RoomFeatureOption) => void;
}

/**
 * Only one switch can be on because there is a single chosen value: turning on a second option
 * replaces the first, whose switch then goes off. A sold-out option stays in the list, dimmed and
 * disabled. Beds are shown without a price. RoomFeatureCode is the key, so it has to be unique
 * within a list.
 */
function Options({ title, options, chosen, onChoose }: OptionsProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View>
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
      {options.map((option) => (
        <View key={option.RoomFeatureCode} style={[styles.option, isSoldOut(option) && styles.gone]}>
          <Text style={styles.name}>
            {isBedding(option) ? option.FeatureDesc : `${option.FeatureDesc} ${optionPrice(option)}`}
          </Text>
          <ToggleButton
            isGreenRedToggle
            spokenLabel={option.FeatureDesc}
            disabled={isSoldOut(option)}
            value={option === chosen}
            onValueChange={(isOn) => onChoose(isOn ? option : undefined)}
          />
        </View>
      ))}
    </View>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { marginTop: spacing.double, gap: spacing.wide, padding: spacing.wide },
    title: fonts.mediumBold,
    option: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
    gone: { opacity: 0.5 },
    name: { ...fonts.mediumRegular, flex: 1 },
    button: { alignSelf: 'center' },
  });
