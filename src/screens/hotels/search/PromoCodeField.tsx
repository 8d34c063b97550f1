/*
 * Draws the input for a promotion code with a button beside it that closes it. It keeps no state:
 * the text comes from the parent and each change goes straight back, so the parent decides what
 * closing and submitting do.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '../../../components/buttons/IconButton';
import { InputField } from '../../../components/forms/InputField';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { componentObjID } from '../../../utils/automationId';

interface PromoCodeFieldProps {
  code: string;
  onChange: (code: string) => void;
  /**
   * The field can't hide itself; it stays until the parent stops rendering it.
   */
  onClose: () => void;
  /**
   * Called from the keyboard's submit key.
   */
  onSubmit: () => void;
}

export function PromoCodeField({ code, onChange, onClose, onSubmit }: PromoCodeFieldProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Capitals aren't forced while typing, as the search trims and upper-cases the code itself. The
  // close icon has no text, so its spoken label names the field too.
  return (
    <View style={styles.row}>
      <View {...componentObjID(['BookingCalendar', 'InputField01'])} style={styles.field}>
        <InputField
          fieldName="promoCode"
          value={code}
          onChange={(_, text) => onChange(text)}
          placeHolderText={t('promoCode_placeholder')}
          returnKeyType="go"
          autoCapitalize="none"
          onSubmitEditing={onSubmit}
        />
      </View>
      <IconButton
        iconImage={Images.closeIconRed}
        onPress={onClose}
        iconStyle={styles.close}
        spokenLabel={`${t('button.close_text')}: ${t('promoCode_placeholder')}`}
      />
    </View>
  );
}

const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.double },
    field: { flex: 1 },
    close: { width: 22, height: 22 },
  });
