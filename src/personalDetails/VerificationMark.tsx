/*
 * Marks a contact with a tick or a warning, depending on whether `isVerified` accepts its flag; an
 * empty contact gives no mark, since there is nothing that could have been verified.
 */
import { Glyph } from '../components/Glyph';
import { colorPalette } from '../theme/styleTables';
import { useTheme } from '../theme/ThemeProvider';
import { isVerified } from '../utils/member/verified';

interface VerificationMarkProps {
  contact: string;
  flag: unknown;
}

/** Whether a code has proved the contact. */
export function VerificationMark({ contact, flag }: VerificationMarkProps) {
  const { theme } = useTheme();
  if (!contact) return null;
  return isVerified(flag) ? (
    <Glyph name="tick" size={16} color={theme.color.success} />
  ) : (
    <Glyph name="warning" size={16} color={colorPalette.goldPlusTier} />
  );
}
