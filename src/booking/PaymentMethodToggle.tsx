/*
 * Shows a switch between cash and points, or nothing when points aren't offered or the member has
 * no card. The choice lives in the store and not in the component: a press dispatches the new
 * value, which comes back through the selector. Every place that shows the switch therefore
 * agrees.
 */
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ToggleButton } from '../components/buttons/ToggleButton';
import { SET_PAYMENT_BY_VP } from '../services/engine/engineSession';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { useThemeAwareObject } from '../theme/ThemeProvider';
import type { Theme } from '../theme/theme';
import { isTrue } from '../utils/isTrue';
import { checkMemberType, MEMBER_TYPE } from '../utils/member/memberType';

/** Cash or points for whatever is booked next, on any screen. Only members with a rewards card have points. */
export function PaymentMethodToggle({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const dispatch = useAppDispatch();
  const isPaymentByVP = useAppSelector(({ home }) => home.isPaymentByVP);
  const isOffered = useAppSelector(({ home }) => isTrue(home.apiStatus?.booking?.payByVp));
  // The comparison happens within the selector, so that other changes to the user cause no new
  // render.
  const hasCard = useAppSelector(({ user }) => checkMemberType(user) === MEMBER_TYPE.KRX);
  // Stands below all hooks, because React needs the same hooks in the same order at each render.
  if (!isOffered || !hasCard) return null;

  return (
    <View style={[styles.row, style]}>
      <Text style={styles.label}>{t('payment_by')}</Text>
      <ToggleButton
        value={isPaymentByVP}
        onValueChange={() => SET_PAYMENT_BY_VP(dispatch, !isPaymentByVP)}
        leftValue={t('payment_cash')}
        rightValue={t('payment_vp')}
      />
    </View>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.single,
    },
    label: fonts.mediumRegular,
  });
