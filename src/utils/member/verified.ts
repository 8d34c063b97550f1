/** How a member's record marks a contact that a code has proved. */
export const VERIFIED = 2;

export const isVerified = (flag: unknown) => Number(flag) === VERIFIED;
