/** How many digits the wallet's payment PIN has. */
export const PAYMENT_PIN = { least: 6, most: 8 };
