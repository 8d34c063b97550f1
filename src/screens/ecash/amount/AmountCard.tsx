/*
 * Draws the input for an amount with the currency beside it. All behaviour comes in as fieldProps
 * from useAmount, which clears the field on focus, filters what is typed and applies the limits on
 * leaving; this component adds only looks and keyboard. The amount itself stays with the caller of
 * useAmount.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { CardWithHeader } from '../../../components/cards/CardWithHeader';
import { noOutline } from '../../../components/forms/noOutline';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { RESORT_CURRENCY } from '../../../utils/money/currency';
import type { useAmount } from './useAmount';

/** The field for an amount. */
export function AmountCard({ fieldProps }: Pick<ReturnType<typeof useAmount>, 'fieldProps'>) {
  // The number pad suits typeAmount, which accepts whole ringgit only.
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <CardWithHeader headerText={t('ecash.enterAmountLabel')}>
      <View style={styles.row}>
        <TextInput
          {...fieldProps}
          aria-label={t('ecash.enterAmountLabel')}
          keyboardType="number-pad"
          returnKeyType="done"
          maxLength={12}
          maxFontSizeMultiplier={1.3}
          style={styles.field}
        />
        <Text maxFontSizeMultiplier={1.3} style={styles.currency}>
          {RESORT_CURRENCY}
        </Text>
      </View>
    </CardWithHeader>
  );
}

/**
 * The field has a fixed width, so its font may grow by 1.3 at most. The text is aligned right:
 * digits extend to the left and the currency keeps its place.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      gap: spacing.single,
      margin: spacing.double,
      borderBottomWidth: 1,
      borderBottomColor: color.lightGrey,
    },
    field: {
      ...fonts.xlargeBoldPrimary,
      width: 150,
      minHeight: 48,
      padding: 0,
      textAlign: 'right',
      ...noOutline,
    },
    currency: fonts.largeRegular,
  });
