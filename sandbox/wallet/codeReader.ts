import { escapeHtml } from '../site/layout';
import type { Movement } from './ledger';
import { chargeCode, shownCodes } from './payments';

/** The field for a guest's payment code. Its list offers the codes that phones show now. */
export const codeField = (label: string, value = '') => `
  <label>${label}<input name="code" list="codes" required autocomplete="off" value="${escapeHtml(value)}"></label>
  <datalist id="codes">${shownCodes()
    .map(
      ({ code, owner }) =>
        `<option value="${escapeHtml(code)}">${escapeHtml(`${owner.firstName}, ${owner.email}`)}</option>`,
    )
    .join('')}</datalist>`;

const outcomes: Record<string, string> = {
  FAILED: 'Declined',
  PENDING_PIN: 'The guest is asked for the payment PIN',
};

/** Uses the code for a movement, and says to the tester how that went. */
export function readCode(code: string, movement: Movement, success: string) {
  const answer = chargeCode(code.trim(), movement);
  return 'status' in answer ? (outcomes[answer.status] ?? success) : answer[0];
}
