/*
 * Offers the payment modes in a dropdown, which stays disabled with a "retrieving" placeholder
 * until payment.labels is there.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { DropdownV2 } from '../../../components/forms/selects/DropdownV2';
import { CheckinCard } from '../CheckinCard';
import type { Summary } from './useSummary';

interface PaymentChoiceProps {
  title: string;
  /**
   * The dropdown works with the mode's text, such as 'Card', and not with the whole record; mode
   * may be undefined, and then the placeholder applies.
   */
  payment: Summary['payment'];
}

export function PaymentChoice({ title, payment }: PaymentChoiceProps) {
  const { t } = useTranslation();
  return (
    <CheckinCard title={title}>
      <DropdownV2
        options={payment.labels}
        value={payment.mode?.PaymentMode}
        placeholder={payment.labels ? t('payment_method_select') : t('retrieving')}
        disabled={!payment.labels}
        onChange={payment.choose}
        pickerContainerStyle={styles.dropdown}
      />
    </CheckinCard>
  );
}

const styles = StyleSheet.create({ dropdown: { minHeight: 44, paddingHorizontal: 8 } });
