/** The states of the check-in queue. */
export const CHECKIN_STATUS_CODE = {
  YET_TO_OBTAIN_KEY: 'YET_TO_OBTAIN_KEY',
  CHECKIN_REQ_ACCEPTED_BEFORE_3PM_MG: 'CHECKIN_REQ_ACCEPTED_BEFORE_3PM_MG',
  CHECKIN_REQ_ACCEPTED_BEFORE_3PM_TW: 'CHECKIN_REQ_ACCEPTED_BEFORE_3PM_TW',
  FINDING_ROOM: 'FINDING_ROOM',
  SCAN_QR_CODE: 'SCAN_QR_CODE',
  REQ_MG_SCAN_QR_CODE: 'REQ_MG_SCAN_QR_CODE',
  DIGITAL_KEY_UNLOCK: 'DIGITAL_KEY_UNLOCK',
} as const;

/** The resort's time from which early check-in can't be paid for any more. */
export const EARLY_CHECKIN_CUTOFF = { HOUR: 14, MINUTE: 45 } as const;

export const PRE_ASSIGN_ROOM_STATUS = { IS_PRE_ASSIGN: '1', NOT_PRE_ASSIGN: '2' } as const;

/** Main guest, sharer ("travelling with"), and another guest, who counts as a main guest. */
export const GUEST_TYPE = { MG: 'MG', TW: 'TW', OG: 'OG' } as const;

/** Not guaranteed, guaranteed, cancelled. */
export const RESERV_STATUS = { NGTD: '1', GTD: '2', CXL: '3' } as const;

export const IN_HOUSE_STATUS = { RESERVED: '1', CHECKIN: '2', CHECKOUT: '3', NOSHOW: '4' } as const;

export const HOUSE_KEEPING_STATUS = { VACANT_CLEAN: 'VC', VACANT_DIRTY: 'VD' } as const;

/** The card gateway, and points. */
export const POST_PAYMENT_TYPE = { ONLINE_PAYMENT: 'VC', VP: 'VP' } as const;

export const PAYMENT_RESULT_STATUS = {
  PAYMENT_SUCCESS: 'PAYMENT_SUCCESS',
  PAYMENT_CANCELLED: 'PAYMENT_CANCELLED',
  PAYMENT_FAILED: 'PAYMENT_FAILED',
  PAYMENT_PENDING: 'PAYMENT_PENDING',
} as const;
export type PaymentResultStatus = keyof typeof PAYMENT_RESULT_STATUS;
