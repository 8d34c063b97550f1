/** A width of 0 counts as 10. */
export const addZeroToFront = (value: string | number, width = 10) =>
  String(value).padStart(width || 10, '0');

/** Amounts and points with a comma between thousands. */
export const commaFunction = (value: string | number) =>
  String(value).replace(/\B(?=(?:\d{3})+(?!\d))/g, ',');

/** The number at the start of a text, with two decimals; "NaN" when there is none. */
export const parseFloatString = (text: string) => Number.parseFloat(text).toFixed(2);

/** An amount, its half, its quarter and so on, smallest first, for choosing a part of it. */
export function splitToSmallNumbers(amountText: string) {
  let amount = Number.parseFloat(amountText).toFixed(2);
  if (Number(amount) === 0) return ['0.00'];
  const ladder = [amount];
  for (let step = 1; step <= amountText.length; step += 1) {
    if (step === amountText.length) ladder.push('0.00');
    amount = (Number(amount) / 2).toFixed(2);
    ladder.push(amount);
  }
  return ladder.reverse();
}

/** 32-bit words as bytes, the most significant first. */
export const wordToByteArray = (words: readonly number[]) =>
  words.flatMap((word) => [24, 16, 8, 0].map((shift) => (word >>> shift) & 0xff));

/** A byte below 16 gives one digit: the booking engine signs in this form. */
export const byteArrayToHexString = (bytes: Iterable<number>) =>
  Array.from(bytes, (byte) => byte.toString(16)).join('');
