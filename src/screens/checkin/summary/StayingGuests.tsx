/*
 * Shows the main guest and the sharer by their position in the list, first and second.
 */
import { useTranslation } from 'react-i18next';
import type { CheckinGuest } from '../../../store/checkinRecords';
import { CheckinCard } from '../CheckinCard';
import { LabelledValue } from '../LabelledValue';

/**
 * trim removes the blank that an empty first or last name leaves.
 */
const nameOf = ({ first_name, last_name }: CheckinGuest) => `${first_name} ${last_name}`.trim();

/**
 * A second entry without a user_id isn't shown as a sharer.
 */
export function StayingGuests({ guests: [main, sharer] }: { guests: readonly CheckinGuest[] }) {
  const { t } = useTranslation();
  return (
    <CheckinCard title={t('staying_guest')}>
      {main && <LabelledValue label={t('main_guest')} value={nameOf(main)} />}
      {!!sharer?.user_id && <LabelledValue label={t('sharer_text')} value={nameOf(sharer)} />}
    </CheckinCard>
  );
}
