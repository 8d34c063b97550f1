/**
 * Holds the English wording for points, redemptions, transactions, card linking and vouchers. The
 * texts are constants found by key; values in double braces are filled in for display, and their
 * names must match what the caller supplies. Other sentences are built by joining pieces:
 * updatestatus_failed1, a transaction ID, updatestatus_failed2 and a reference number form one
 * message. The spaces at the edges of such pieces are needed.
 */
export const rewardTexts = {
  reward_details_text: 'Reward Details',
  will_expire_on_text: 'points will expire on',
  load_more_text: 'Load more',
  terms_conditions_start: 'Yes, I have read and agreed to the ',
  terms_conditions_end: 'Terms & Conditions',
  subtotal_text: 'Subtotal',
  member_id_text: 'Membership ID',
  reference_no: 'Reference Number',
  booking_show: 'Booking Show',
  booking_id_text: 'Booking ID ',
  insufficient_vp_redeem: 'You have insufficient VP to proceed with the redemption.',
  scan_success_text: 'Login Successful',
  scan_failed_text: 'Login Failed',
  scan_error_text: 'Scanning Error',
  room_not_available:
    'Sorry, there is no available room package for the selected date. Please choose another date.',
  updatestatus_failed1: 'Sorry, unexpected error occured. Kindly seek for assistance with TransactionID',
  updatestatus_failed2: ' and Reference No : ',
  annualPassExpiry: 'Your annual pass will expire on ',
  submitAnnualPassDetailError:
    'Sorry, your annual passes could not be added. Please check the details and try again.',
};

/**
 * Under points, the keys are short codes and the values are the names shown for the balances, so a
 * code without an entry has no name here. Capitals count: eCash under subheaders and ecash under
 * points are different keys with different spellings of the label. transactions_in with "May"
 * reads "Transactions in May".
 */
export const accountCard = {
  header: 'Account Details',
  tierInfo: 'Tier Info',
  valmoraPoints: 'Valmora Points (VP)',
  transactionHistory: 'Transaction History',
  transactions_in: 'Transactions in {{monthLabel}}',
  transactions_today: '{{date}} (Today)',
  total_valmora_points_text: 'Total Valmora Points',
  earned_today: 'Earned today',
  eCashTopUp: 'Top Up',
  accountPointBalance: {
    header: 'Available Balance',
    subheaders: {
      pointsCredits: 'Points/ Credits',
      eCash: 'eCash',
      gamingNn: 'Gaming NN',
    },
    viewAll: 'View All',
    collapse: 'Collapse',
    points: {
      slcc: 'ZinCash',
      slrc: 'ZinTreats',
      map: 'Mid Autumn Points',
      cpi: 'Incentive Comp NN (CPI)',
      ecash: 'e-Cash',
      vinn: 'VIP NN Credits',
      nvnn: 'Non-VIP NN Credits',
    },
    noPoints: 'No point/ balance available',
  },
};

/**
 * The keys are in lower case throughout, so a card type such as "CirraGold" has to be lowered to
 * "cirragold" before it is looked up.
 */
export const cardTypes = {
  cirraclassic: 'CirraClassic',
  cirrasilver: 'CirraSilver',
  cirragold: 'CirraGold',
  classic: 'Classic',
  silver: 'Silver',
  gold: 'Gold',
  platinum: 'Platinum',
};

export const transaction = {
  all_transaction_text: 'View all transactions on the website',
  disclaimer: 'Disclaimer:',
  not_found: 'No transaction record found',
  failed: 'Get transaction failed, please contact our membership support',
  description:
    'The transaction history is shown for your reference only. The Valmora Rewards Loyalty Programme gives no warranty that it is accurate or complete. The programme is under no obligation to correct any error or omission in it.',
};

export const linkcard = {
  and_text: ' and ',
  header: "You've successfully linked your card.",
  caption: "You've successfully linked your Valmora Rewards account with your online account.",
  back_profile: 'BACK TO MY PROFILE',
};

/**
 * The expired message leaves a gap after "Tap " for whatever can be tapped, then goes on with " to
 * refresh".
 */
export const qr = {
  expires_in_part1: 'QR Code expires in',
  expires_in_part2: '',
  expired_part1: 'QR Code has expired. Tap ',
  expired_part2: ' to refresh',
  scanqr_kiosk: 'Scan QR code at Top-up kiosk',
};

/**
 * One day has its own text because days_left is always plural: 3 gives "3 days left", but 1 would
 * give "1 days left". more_vouchers_text starts with a space, as a number goes before it.
 */
export const myRewards = {
  redeem_button_text: 'Redeem',
  reference_code_text: 'Reference Code :',
  offer_details: 'Offer Details',
  offer_wallet_preheader: 'Valid until ',
  serial_no_text: 'Serial No :',
  status_text: 'Status :',
  pass_validity: 'Pass validity',
  more_vouchers_text: ' more voucher(s)',
  entitlement: 'Entitlement',
  you_can_select_text: 'You can select ',
  day_left: '1 day left',
  days_left: '{{days}} days left',
  earn_to_redeem: 'Earn {{points}} VP to redeem',
};

/**
 * These keys contain their dot and are not fields of myRewards above, whose name is also spelled
 * differently.
 */
export const rewardsDottedTexts = {
  'my_rewards.success_prompt_header': 'Your redemption is successful!',
  'my_rewards.success_prompt_message': 'Enjoy your holiday at Solvane Valmora.',
};
