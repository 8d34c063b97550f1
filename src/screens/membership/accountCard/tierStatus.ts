import { inLanguage } from '../../../i18n/i18n';
import type { MemberReport } from '../../../store/userSlice';

/** What the member has to do for the next tier. The second text of a language holds over its first. */
export function tierStatus(report: Partial<MemberReport>) {
  if (!report.CustomerTierPointStatusEN) return '';
  return inLanguage(
    report.CustomerTierPointStatusEN2 || report.CustomerTierPointStatusEN,
    report.CustomerTierPointStatusCH2 || report.CustomerTierPointStatusCH || '',
  );
}
