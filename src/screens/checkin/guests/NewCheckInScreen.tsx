/*
 * Joins three hooks into one page: the first tells whether check-in is allowed, the second holds
 * the guests' rows, and the third carries the step forward or leaves it. The guest card, the
 * requests and the button wait for eligibility, while the stay itself is shown regardless.
 */
import { useTranslation } from 'react-i18next';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { useParams } from '../../../navigation/useParams';
import { CheckinPage } from '../CheckinPage';
import { GuestInfoCard } from './GuestInfoCard';
import { stayingGuests } from './guestRows';
import { MultiNightMergePrompt } from './MultiNightMergePrompt';
import { SpecialRequestLine } from './SpecialRequestLine';
import { StayCard } from './StayCard';
import { useEligibility } from './useEligibility';
import { useGuests } from './useGuests';
import { useProceed } from './useProceed';

/** Online check-in, step 1: who stays, and what they wish for. */
export function NewCheckInScreen() {
  const { t } = useTranslation();
  const { data } = useParams('check-in-tab');
  const { isChecking, isEligible } = useEligibility();
  const form = useGuests();
  // Going back runs leave instead of plain navigation, because a room that was already assigned
  // has to be given back.
  const { isBusy, mergeOffer, proceed, merge, keepApart, leave } = useProceed();

  // Without a sharer stayingGuests returns a single row, so index 1 is undefined and the prompt
  // picks its other wording.
  return (
    <CheckinPage step={0} onBack={leave} isLoading={isChecking || isBusy}>
      <StayCard stay={data} />
      {isEligible && (
        <>
          <GuestInfoCard form={form} />
          <SpecialRequestLine />
          <ActionButtonV2
            buttonText={t('checkin_proceed')}
            // A sharer who is still being looked up would not be registered.
            disabled={!form.hasMainGuest || form.searching !== undefined}
            onPress={proceed}
          />
        </>
      )}
      {mergeOffer && (
        <MultiNightMergePrompt
          offer={mergeOffer}
          sharer={stayingGuests(form.guests)[1]}
          onMerge={merge}
          onKeepApart={keepApart}
        />
      )}
    </CheckinPage>
  );
}
