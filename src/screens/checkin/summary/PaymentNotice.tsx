/*
 * Tells a returning guest how an earlier payment stands: 'paid' has a text of its own, and any
 * other value gets the one for an unclear payment.
 */
import { useTranslation } from 'react-i18next';
import { Text } from 'react-native';
import type { StayPayment } from '../../../store/checkinSlice';
import { useTheme } from '../../../theme/ThemeProvider';
import { CheckinCard } from '../CheckinCard';

/** For guests who come back after a payment. */
export function PaymentNotice({ payment }: { payment: StayPayment }) {
  const { t } = useTranslation();
  const { fonts } = useTheme().theme;
  return (
    <CheckinCard>
      <Text style={fonts.mediumRegular}>
        {t(payment === 'paid' ? 'stay_is_paid' : 'stay_payment_unclear')}
      </Text>
    </CheckinCard>
  );
}
