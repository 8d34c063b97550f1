import i18n from '../../../i18n/i18n';
import type { MemberReport } from '../../../store/userSlice';

/** What the member has to do for the next tier. The second text of a language holds over its first. */
export function tierStatus(report: Partial<MemberReport>) {
  if (!report.CustomerTierPointStatusEN) return '';
  return i18n.language === 'mandarin'
    ? report.CustomerTierPointStatusCH2 || report.CustomerTierPointStatusCH || ''
    : report.CustomerTierPointStatusEN2 || report.CustomerTierPointStatusEN;
}
