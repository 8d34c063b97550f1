/*
 * Draws the category tiles of the booking tab and decides what a press on one does. The tiles come
 * from CATEGORIES and their flags from apiStatus in the home slice, so a press opens the
 * category's route, shows the flag's message or does nothing. The cart button works apart from the
 * flags: it reads its parameters from the store at the moment of the press.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppImageBackground } from '../../components/frames/AppImageBackground';
import { goTo } from '../../navigation/goTo';
import { BOOKING_STACK_NAV } from '../../navigation/routes';
import { trySettingStatusBarVisibility } from '../../platform/device/statusBar';
import { systemAlert } from '../../platform/systemAlert';
import { useAppSelector } from '../../store/hooks';
import { store } from '../../store/store';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { isTrue } from '../../utils/isTrue';
import { CartButton } from './CartButton';
import { CategoryTile } from './CategoryTile';
import { type BookingCategory, CATEGORIES, categoryFlag } from './categories';

/** The first page of the booking tab: what can be booked, and the way to the cart. */
export function BookingCategoryScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const insets = useSafeAreaInsets();
  const apiStatus = useAppSelector(({ home }) => home.apiStatus);
  // The empty dependency list ties this call to mounting, so later renders, such as one for a new
  // apiStatus, don't repeat it.
  useEffect(() => trySettingStatusBarVisibility(false, false), []);

  // A tile is drawn whatever its flag says, so the flag is judged here, on the press. `active` is
  // tested first: a flag with both `active` and `isPrompt` set opens the route and shows no
  // message. With neither set the press has no effect.
  const openCategory = (category: BookingCategory) => {
    const flag = categoryFlag(apiStatus, category);
    if (isTrue(flag?.active)) goTo(category.route);
    else if (isTrue(flag?.isPrompt)) systemAlert(t(category.label), flag?.msg, [{ text: t('ok_text') }]);
  };

  // The card stays empty until apiStatus has a booking node.
  return (
    <AppImageBackground>
      <View style={[styles.page, { paddingTop: insets.top }]}>
        <View style={styles.header}>
          <Text role="heading" maxFontSizeMultiplier={1.3} style={styles.title}>
            {t('booking_text')}
          </Text>
          <CartButton onPress={openMemberCart} />
        </View>
        <ScrollView style={styles.card} contentContainerStyle={styles.tiles}>
          {apiStatus?.booking &&
            CATEGORIES.map((category) => (
              <CategoryTile key={category.id} category={category} onPress={() => openCategory(category)} />
            ))}
        </ScrollView>
      </View>
    </AppImageBackground>
  );
}

/**
 * A plain function outside the component can't use hooks, so it takes the state straight from the
 * store. The slice's `otcid` and `deviceip` are handed over as `otcID` and `ip`; keep those
 * spellings apart when changing either side.
 */
function openMemberCart() {
  const { otcid, otcsmid, deviceip } = store.getState().home;
  goTo(BOOKING_STACK_NAV.summaryTab, { otcID: otcid, otcsmid, ip: deviceip, isFromAvatarDropDown: true });
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, width: '100%' },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.double,
      padding: spacing.wide,
    },
    title: { ...fonts.xlargeBold, flexShrink: 1 },
    card: {
      flex: 1,
      borderTopLeftRadius: 24,
      borderTopRightRadius: 24,
      backgroundColor: color.background,
    },
    tiles: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-evenly',
      rowGap: spacing.wide,
      paddingVertical: spacing.wide,
    },
  });
