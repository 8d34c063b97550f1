/**
 * Holds the English wording for booking rooms, shows and tickets, from the search to the summary
 * before payment, as constant objects without logic. Callers find a text by its key, so keys must
 * stay as they are even where the wording changes. Some values begin or end with a space because
 * another piece is joined on there, as in "More rooms at " before a name; trimming them would run
 * the words together. A few wordings stand under two keys, such as details and details_text, and
 * need changing in both places.
 */
export const hotelBookingTexts = {
  booking_text: 'Booking',
  hotels_text: 'Hotels',
  promoCode_placeholder: 'Enter promo code',
  no_of_guests: 'No. of Guests',
  one_room_for_this_trip: '1 Room for this trip',
  more_rooms_text: 'More rooms at ',
  rate_calendar: 'Rate Calendar',
  lowest_rate_description: 'Lowest rates for all our available rooms!',
  details_text: 'Details',
  details: 'Details',
  sorry_text: 'Sorry',
  casino_warning_text: 'You are still underage.',
  casino_confirmation_text: 'Please confirm you are above 21 years of age.',
  casino_warning_details_text:
    'To view casino content please confirm you are above 21 years of age by selecting your birth year below.',
  disclaimer_text: 'Disclaimer',
  filters_text: 'Filters',
  pricerange_text: 'Price Range',
  sold_out: 'Sold Out',
  done_text: 'Done',
  ticket_booking: 'Book ticket',
  room_booking: 'Book this room',
  accept_button_text: 'Accept',
  decline_button_text: 'Decline',
  newbooking_button_text: 'New booking',
  search_button_text: 'Search',
  cancel_button_text: 'Cancel',
  view_button_text: 'View',
};

/**
 * Several categories have two keys with one wording, for example theme_parks and 'Theme Park', so
 * both spellings lead to the same label. The cart messages keep three outcomes apart: the booking
 * is in the cart, it isn't, or no confirmation came. The unclear one must not claim either result.
 * cart_ended_text promises that nothing was charged, so it fits only when the connection was lost
 * before payment began.
 */
export const categoryTexts = {
  retry_text: 'Retry',
  retry: 'Retry',
  itinerary_text: 'Itinerary',
  shows_text: 'Shows & Events',
  starting_from_text: 'Starting from',
  please_retry_cart_text: 'Your cart has expired, please retry.',
  theme_parks: 'Theme Parks',
  'Theme Park': 'Theme Parks',
  lifestyles_text: 'Dining & Lifestyle',
  Lifestyle: 'Dining & Lifestyle',
  vantrels_text: 'Vantrel',
  Vantrel: 'Vantrel',
  nocta_valmora_text: 'Nocta',
  nightlifes: 'Nocta',
  my_cart: 'MyCart',
  cart_empty_desc: 'Your cart is empty',
  cart_empty_cta: 'Plan Your Trip Now',
  in_cart_text: 'What you booked a moment ago is in your cart now.',
  not_in_cart_text: 'What you booked a moment ago isn’t in your cart.',
  cart_unclear_text: 'No confirmation came. Your cart shows whether your booking is in it.',
  cart_replaced_text: 'Only what you have just booked is in your cart now. Please add the rest again.',
  booking_price_changed_text: 'The price of your cart has changed',
  cart_ended_text:
    'The connection was lost before the payment began. Nothing was charged, but your cart is empty now. Please add your items again.',
};

/**
 * payment_by ends in a space so that a method can follow: with payment_cash it reads "Payment By:
 * Cash".
 */
export const bookedItemTexts = {
  dates_text: 'Date(s)',
  date_start: 'Start Date',
  date_end: 'End Date',
  time_text: 'Time',
  no_of_tickets_text: 'No. of Tickets',
  venue_text: 'Venue',
  entrance_text: 'Gate',
  show_seat_text: 'Seat No.',
  additional_info_text: 'Additional Info',
  date_and_time: 'Date & Time',
  showme_text: 'Show me',
  rooms_text: 'Rooms',
  room_text: 'Room',
  room_checkin_text: 'Check-in',
  room_checkout_text: 'Check-out',
  payment_by: 'Payment By: ',
  payment_cash: 'Cash',
  payment_vp: 'VP',
  no_record_found: 'No Record Found',
};

/**
 * The two line breaks in zero_rated_desc leave an empty line between the offer of free rooms and
 * the warning about paying for additional ones.
 */
export const summaryTexts = {
  zero_rated_desc:
    'The zero rated room rates displayed are the available dates for your allocated complimentary room(s).\n\nIf you select more than your entitlements, the full room rate of the additional room(s) will apply and be displayed prior to check out.',
  no_of_nights_text: 'No. of Nights',
  sub_total_text: 'Subtotal',
  package_text: 'Packages',
  summary_text: 'Summary',
  addon_text: 'Would you like an add on?',
  checkout_text: 'Checkout',
  grand_total: 'Grand Total',
  payment_method_text: 'Please select your payment method',
  payment_method_select: 'Select -',
  agreement_check_text: 'I have read and agree to the terms and conditions.',
  summary_declaration: 'I confirm that the details above are correct.',
  proceed_text: 'Please proceed to counter for your tax invoice.',
};

/**
 * The spaces at the edges are part of the wording: "Seats " and "Tickets " expect something after
 * them, " from" something before it.
 */
export const showTexts = {
  show_date_select: 'Select your date',
  show_time_selection: 'Select your time',
  your_selected_date: 'Your selected date',
  show_time_select: 'Select a time',
  show_seat_select_text: 'Select your seats',
  shows_seats: 'Seats ',
  please_select_text: 'Please select',
  floor_plan_text: 'Floor Plan',
  book_this_show_text: 'Book this show',
  type_text: 'Type',
  ticket_text: 'Tickets ',
  from_text: ' from',
  price_ending_text: '',
  open_from: 'Open from',
};

/**
 * The key package_inlcudes has to be looked up in exactly this spelling.
 */
export const offerTexts = {
  off_text: 'OFF',
  package_inlcudes: 'Includes',
  go_settings: 'Go to Settings',
  slot_clock_in_success: 'Information',
  slot_clock_in_failed: 'Clock in failed',
  scan_qr_at_entrance: 'Scan this QR code at the entrance',
};

/**
 * One notice in parts: ack is the statement to agree to, notes is the heading over note1 and
 * note2, and the last two label the buttons.
 */
export const myob = {
  ack: 'I am aware that I need to make my own bed upon check-in',
  notes: 'Notes:',
  note1: 'Bedsheets, pillowcases and duvet cover will be provided.',
  note2: 'Each room will be thoroughly cleaned and sanitised before check-in.',
  declineText: 'Cancel',
  confirmText: 'Confirm',
};

export const booking = {
  book_text: 'Book Now',
  no_check_in_room: 'Get your digital room key when you check-in through this app',
};

/**
 * Conditions are grouped by what is booked, four for shows and one for hotels. They are numbered
 * keys and not an array, so a reader can't take a length from them.
 */
export const checkOutTerms = {
  header: 'Notice:',
  shows: {
    conditions1: 'A confirmed booking cannot be cancelled or amended.',
    conditions2:
      'Please make sure that your email address is valid, so that you receive the booking confirmation.',
    conditions3: 'Seats may not be next to each other. Please check your seats in the booking summary.',
    conditions4: 'Admission is strictly by the date and time on the ticket. Tickets cannot be exchanged.',
  },
  hotels: {
    conditions1:
      'A confirmed room booking cannot be transferred, and you may not check in on behalf of another person. If you do not check in, the booking counts as a no-show and a penalty fee is charged.',
  },
};

/**
 * The dots belong to the keys. 'booking.no_package_data' is one flat key and not a field of the
 * booking object above, so a lookup that splits keys at dots would not find it here. With "Deluxe"
 * for roomName, the rate title reads "Deluxe rates".
 */
export const bookingDottedTexts = {
  'booking.no_package_data': 'No available room package',
  'booking.receipt_booking_code': 'Booking Code',
  'booking.receipt_confirmation': 'Confirmation',
  'booking.detail_rate_text': '{{roomName}} rates',
  'package_selection.ticket_name': 'Ticket',
  'package_selection.select_date': 'Date',
  'package_selection.header': 'Select Ticket(s) Date',
};
