/*
 * Sends a scanned payload to QrScan and acts on the type that comes back: "qrlogin" is reported as
 * a success, "slotClockIn" goes on to RemoteSlotClockIn, and other types are reported as errors.
 * Two guards run through read: isOpen for changes to the scanner, and isStillThere for alerts,
 * which may outlive it.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useClosePage } from '../../navigation/useClosePage';
import { systemAlert } from '../../platform/systemAlert';
import { engineMember } from '../../services/engine/engineMember';
import { ensureEngineSession } from '../../services/engine/engineSession';
import { QrScan, RemoteSlotClockIn } from '../../services/memberCodes';
import { useAppSelector } from '../../store/hooks';
import { store } from '../../store/store';
import { getErrorMessage } from '../../utils/requests/errorMessage';
import { forThisSignIn } from '../../utils/waiting/currentSignIn';
import { useLatestOnly } from '../../utils/waiting/useLatestOnly';
import type { Reading } from './reading';

/** Signs the member in at the kiosk, or clocks in at the slot machine, whose code was read. */
export function useMemberCode(): Reading {
  const { t } = useTranslation();
  const begin = useLatestOnly();
  const closePage = useClosePage();
  const [state, setState] = useState<Reading['state']>('looking');
  const memberid = useAppSelector(({ user }) => user.memberid) ?? '';

  const read = async (payload: string) => {
    const isOpen = begin();
    const isStillThere = forThisSignIn();
    // The alert can still be up when the scanner has gone, and a late press must not close another
    // page.
    const close = () => isOpen() && closePage();
    // The member hears of what was done also when the scanner has closed meanwhile.
    const tell = (title: string, text?: string) =>
      isStillThere() &&
      systemAlert(title, text || t('error_occurred_text'), [{ text: t('ok_text'), onPress: close }]);

    setState('loading');
    try {
      // The code's reader must know the card, which the booking engine names.
      await ensureEngineSession(store.dispatch);
      // Nothing of this code has been sent yet, so a read that is no longer current can stop
      // without telling the member.
      if (!isOpen()) return;
      // Taken from the store after the session is ensured, since values from the last render could
      // be older than the session.
      const { device_id, cardtypeid: cardtype, cardtypecode } = engineMember(store.getState());
      const code = await QrScan({ payload, memberid, device_id, cardtype, cardtypecode });
      if (isOpen()) setState('still');
      if (code.success !== true) {
        tell(t('scan_error_text'), getErrorMessage(code));
        // Closes without waiting for the alert's button, unlike the clock-in and the catch below,
        // where the button closes the page.
        close();
      } else if (code.type === 'qrlogin') {
        tell(t('scan_success_text'), code.result);
        close();
      } else if (code.type !== 'slotClockIn') {
        tell(t('scan_error_text'));
        close();
      } else if (isOpen()) {
        // Reached while the scanner is open, so a member who left during QrScan isn't clocked in.
        const answer = await RemoteSlotClockIn({ memberId: memberid, qrCode: payload });
        tell(
          t(answer.success === true ? 'slot_clock_in_success' : 'slot_clock_in_failed'),
          getErrorMessage(answer),
        );
      }
    } catch {
      if (isOpen()) setState('still');
      tell(t('scan_error_text'));
    }
  };

  return { state, read };
}
