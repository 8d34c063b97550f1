const SUCCESS = { isSuccessful: true, isVerified: true, hasReason: false };

/** What the casino's status of a float top-up means for its receipt. */
export function receiptOf(status: number | string | undefined) {
  if (Number(status) === 1) return { ...SUCCESS, message: 'ecash.succesfull_receipt_message' as const };
  if (Number(status) === 2)
    return { ...SUCCESS, isVerified: false, message: 'ecash.succesfull_verification_message' as const };
  return {
    isSuccessful: false,
    isVerified: true,
    hasReason: status !== undefined && status !== null && Number(status) === 0,
    message: 'ecash.unsuccesfull_receipt_message' as const,
  };
}
