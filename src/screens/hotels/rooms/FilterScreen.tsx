/*
 * Draws the filter form for a hotel's rooms: two checkboxes for the kinds, a slider with two
 * thumbs for the price range, and a button that starts the search. The choices and the search
 * itself live in useRoomFilter, so this component only shows its values and passes the guest's
 * changes back. A change of a checkbox or a thumb sends no search from here; only the button calls
 * search. While that runs, isSearching makes the page show its loader.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { BookingPage } from '../../../booking/BookingPage';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { CheckboxV2 } from '../../../components/forms/CheckboxV2';
import { Marked } from '../../../components/layout/Marked';
import { useParams } from '../../../navigation/useParams';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId, componentObjID } from '../../../utils/automationId';
import { commaFunction } from '../../../utils/text/numbers';
import { RangeSlider } from './RangeSlider';
import { PRICE_LIMITS, useRoomFilter } from './useRoomFilter';

/** Narrows a hotel's rooms by kind and price. */
export function FilterScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Used only as the unit behind the two prices; the slider works with bare numbers.
  const dccode = useAppSelector(({ home }) => home.dccode);
  // The hook gets the params that the screen was opened with. It gives prices as a pair, lowest
  // first, which is the order that RangeSlider expects and hands back to setPrices.
  const { kinds, toggleKind, prices, setPrices, isSearching, search } = useRoomFilter(
    useParams('filter-tab'),
  );
  // Made from the same pair that the slider gets, so the texts below it follow a thumb while it is
  // dragged. The lowest price comes first and stands at the left. Their ids are counted in steps
  // of two: index 0 gives Text03 and index 1 gives Text05.
  const priceTexts = prices.map((price) => `${commaFunction(price)} ${dccode}`);

  return (
    <BookingPage
      id="FilterScreen"
      title={t('filters_text')}
      header={{ popup: true, backButton: false }}
      isLoading={isSearching}
      loaderId="Loader01"
    >
      <View {...componentObjID(['FilterScreen', 'View01'])} style={styles.page}>
        <Text {...automationId('FilterScreen.Text01')} role="heading" style={styles.header}>
          {t('showme_text')}
        </Text>
        <Marked name="FilterScreen.Checkbox01">
          <CheckboxV2
            medium
            checkboxText={t('rooms_text')}
            fieldName="room"
            value="room"
            selected={kinds.includes('room')}
            onChange={() => toggleKind('room')}
            textStyle={styles.kind}
          />
        </Marked>
        <Marked name="FilterScreen.Checkbox02">
          <CheckboxV2
            medium
            checkboxText={t('package_text')}
            fieldName="packages"
            value="packages"
            selected={kinds.includes('packages')}
            onChange={() => toggleKind('packages')}
            textStyle={styles.kind}
          />
        </Marked>
        <Text {...automationId('FilterScreen.Text02')} role="heading" style={styles.header}>
          {t('pricerange_text')}
        </Text>
        <View>
          <Marked name="FilterScreen.MultiSlider01">
            <RangeSlider
              min={PRICE_LIMITS.lowest}
              max={PRICE_LIMITS.highest}
              range={prices}
              onChange={setPrices}
              spokenLabels={[`${t('pricerange_text')} ≥`, `${t('pricerange_text')} ≤`]}
            />
          </Marked>
          <View style={styles.prices}>
            {priceTexts.map((text, index) => (
              <Text key={index} {...automationId(`FilterScreen.Text0${3 + 2 * index}`)} style={styles.price}>
                {text}
              </Text>
            ))}
          </View>
        </View>
        <Marked name="FilterScreen.ActionButton01" style={styles.done}>
          <ActionButton
            primary
            large
            buttonText={t('done_text')}
            automationID="_FilterScreendone"
            onPress={search}
          />
        </Marked>
      </View>
    </BookingPage>
  );
}

/**
 * The two prices are pushed to the ends of their row, under the ends of the slider, and don't move
 * along with the thumbs.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { gap: spacing.wide, padding: spacing.wide },
    header: fonts.largeBold,
    kind: { marginLeft: 0 },
    prices: { flexDirection: 'row', justifyContent: 'space-between' },
    price: fonts.mediumRegular,
    done: { alignItems: 'center', marginTop: spacing.double },
  });
