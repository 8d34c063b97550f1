import type { UserState } from '../../store/userSlice';

/** The member's identity-document number, wherever the member adapter has left one. */
export function identityNumber({
  customerdetails,
  profile,
}: Pick<UserState, 'customerdetails' | 'profile'>): string {
  const candidates = [
    customerdetails.CUSTOMERPROFILE?.ICPassportNo,
    customerdetails.icPassportNumber,
    customerdetails.ICPassportNo,
    profile?.nricPassport,
  ];
  for (const candidate of candidates) {
    const plain = Array.isArray(candidate) ? candidate[0] : candidate;
    if (typeof plain === 'string' && plain.trim()) return plain;
  }
  return '';
}
