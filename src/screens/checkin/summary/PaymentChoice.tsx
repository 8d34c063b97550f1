import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { DropdownV2 } from '../../../components/forms/selects/DropdownV2';
import { CheckinCard } from '../CheckinCard';
import type { Summary } from './useSummary';

export function PaymentChoice({ payment }: { payment: Summary['payment'] }) {
  const { t } = useTranslation();
  return (
    <CheckinCard title={t('payment_method_text')}>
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
