const SUCCESS = {
  isSuccessful: true,
  isVerified: true,
  hasReason: false,
  label: 'ecash.trxStatusSuccessful',
} as const;

/**
 * What the casino's status of a float top-up means for its receipt. Money that has left the bank is never told as not
 * transferred, or the member would pay again.
 */
export function receiptOf(status: number | string | undefined, isPaid = false) {
  if (Number(status) === 1) return { ...SUCCESS, message: 'ecash.succesfull_receipt_message' } as const;
  if (Number(status) === 2)
    return { ...SUCCESS, isVerified: false, message: 'ecash.succesfull_verification_message' } as const;
  const hasFailed = status !== undefined && status !== null && Number(status) === 0;
  return {
    isSuccessful: false,
    isVerified: true,
    hasReason: hasFailed,
    label: isPaid && !hasFailed ? 'ecash.trxStatusUnconfirmed' : 'ecash.trxStatusUnsuccessful',
    message: isPaid ? 'ecash.unconfirmedPayment' : 'ecash.unsuccesfull_receipt_message',
  } as const;
}
