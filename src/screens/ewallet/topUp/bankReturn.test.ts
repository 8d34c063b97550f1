/*
 * Checks which addresses count as the end of the bank's page, and that missing or cut data gives
 * an empty result in place of an error.
 */
import { readBankReturn } from './bankReturn';

/**
 * The Chinese name takes several bytes a letter, so the reader must decode UTF-8. The signs at the
 * end put a '+' and a '/' into the base64 text, which the escaped case then has to undo.
 */
const transaction = { id: '1', status: 'SUCCESS', storeName: '网上银行 ~~~???' };
const data = Buffer.from(JSON.stringify(transaction)).toString('base64');

// The id in the failure case contains 'data=' itself: the last one in the address is the one that
// counts.
it.each([
  ['a success', `https://pay.example/return?result=SUCCESS&data=${data}`, { transaction }],
  ['a failure', `https://pay.example/FAILED?id=data=&data=${data}`, { transaction }],
  ['escaped data', `https://pay.example/?SUCCESS&data=${encodeURIComponent(data)}`, { transaction }],
  ['a failure without data', 'https://pay.example/FAILED', {}],
  ['cut data', `https://pay.example/?SUCCESS&data=${data.slice(0, 9)}`, {}],
  ["the bank's own pages", 'https://bank.example/login?data=1', undefined],
])('reads %s', (_name, address, result) => {
  expect(readBankReturn(address)).toEqual(result);
});
