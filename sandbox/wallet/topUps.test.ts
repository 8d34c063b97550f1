/** @jest-environment node */
import { startWallet } from './testWallet';
import { sellCode } from './topUps';

const sandbox = startWallet();
const { openWallet } = sandbox;

beforeAll(sandbox.open);
afterAll(sandbox.close);
// Balances carry over from test to test unless they are reset, and the expected sums count from
// 35000: 40000 after a top-up of 5000, 38000 after a code of 3000.
beforeEach(async () => void (await sandbox.control('/reset')));

const ALL = '&status=SUCCESS&status=FULLY_REFUNDED&status=PARTIALLY_REFUNDED';
/**
 * The end lies a day ahead, so that what a test has just booked falls inside the period. With 3,
 * it runs from 72 hours ago to 24 hours from now.
 */
const period = (days: number) => {
  const [start, end] = [-days, 1].map((day) => new Date(Date.now() + day * 24 * 3600_000).toISOString());
  return `startAt=${start}&endAt=${end}${ALL}`;
};

/** Presses a button of the bank's page, and gives the address that it leads to. */
async function payAtBank(url: string, outcome: string) {
  const order = new URL(url).searchParams.get('order') ?? '';
  const { body } = await sandbox.post('/bank/pay', { order, outcome });
  return body.replace(/^.*Redirecting to /, '');
}

it('takes a payment from the bank once, however often its page is sent', async () => {
  const { member, ask } = await openWallet('AISHA');
  const { paymentRedirectUrl: url } = (await ask('Topup', { amount: 5000 })).item;
  // The elements are awaited one after the other, so the second visit finds an order that has
  // ended and must lead to the same address.
  const [first, second] = [await payAtBank(url, 'paid'), await payAtBank(url, 'paid')];
  expect(first).toBe(second);
  expect(first).toContain('SUCCESS&data=');
  const transaction = JSON.parse(Buffer.from(first.split('data=')[1], 'base64').toString());
  expect(transaction).toMatchObject({ type: 'INAPP_TOPUP', total: 5000, pointAfter: { SLCC: 40000 } });
  expect(member.wallet.cash).toBe(40000);
});

// 1999 and 150001 lie one unit outside the limits. The minus sign and the decimal point fail the
// digits check, so those amounts count as 0.
it.each(['0', '-5000', '1999', '150001', '50.5'])('tops up nothing for an amount of %s', async (amount) => {
  const { ask } = await openWallet('AISHA');
  expect(await ask('Topup', { amount })).toHaveProperty('error');
});

it('redeems a top-up code once', async () => {
  const { member, ask } = await openWallet('AISHA');
  const code = sellCode(3000);
  expect(code).toMatch(/^\d{16}$/);
  expect((await ask('PinCodeTopup', { code })).item).toMatchObject({ status: 'SUCCESS', total: 3000 });
  expect(await ask('PinCodeTopup', { code })).toHaveProperty('error');
  expect(member.wallet.cash).toBe(38000);
});

it('tells the history page by page, and accounts for all that the purse holds', async () => {
  const { member, ask } = await openWallet('AISHA');
  await ask('PinCodeTopup', { code: sellCode(3000) });
  const rows: { id: string; orders: { amount: number; option: string }[] }[] = [];
  let cursor: string | null = '';
  // An empty cursor asks for the first page and null ends the loop. The limit of 9 pages stops a
  // cursor that never becomes null.
  for (let pages = 0; cursor !== null && pages < 9; pages += 1) {
    const next: string = cursor && `&cursor=${cursor}`;
    const answer = await ask('TransactionHistory', {
      parameters: `?walletTypes=SLCC&${period(90)}${next}`,
    });
    rows.push(...answer.items);
    cursor = answer.cursor;
  }
  expect(new Set(rows.map(({ id }) => id)).size).toBe(rows.length);
  expect(rows.length).toBeGreaterThan(10);
  // Amounts carry no sign of their own. DEBIT adds to the purse here and any other option takes
  // from it, so the total must equal the balance.
  const sum = rows
    .flatMap(({ orders }) => orders)
    .reduce((total, { amount, option }) => total + (option === 'DEBIT' ? amount : -amount), 0);
  expect(sum).toBe(member.wallet.cash);
});

it('keeps to the period, and to the member', async () => {
  const julia = await openWallet('JULIA');
  // A history without rows is told as null, not as an empty list.
  expect((await julia.ask('TransactionHistory', { parameters: `?${period(90)}` })).items).toBeNull();
  const { ask } = await openWallet('AISHA');
  const { items } = await ask('TransactionHistory', { parameters: `?${period(3)}` });
  expect(items.map(({ storeName }: { storeName: string }) => storeName)).toEqual([
    'Cloud Nine Café',
    'Skyhall Arcade',
    'Peak Noodle Bar',
  ]);
});
