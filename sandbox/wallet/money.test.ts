/** @jest-environment node */
import { customQRCode } from '../../src/screens/ewallet/pay/customQRCode';
import { transactionsOf } from './ledger';
import { chargeCode } from './payments';
import { startWallet } from './testWallet';

const sandbox = startWallet();
const { openWallet } = sandbox;

beforeAll(sandbox.open);
afterAll(sandbox.close);
// Each test counts from the same opening cash, 35000 minor units for AISHA and 5000 for HANA, and
// opens its own wallet sessions.
beforeEach(async () => void (await sandbox.control('/reset')));

/**
 * Tests name the price as a positive number; the movement needs it negative to take money out.
 */
const purchase = (amount: number) =>
  ({ type: 'QUICKPAY', purse: 'SLCC', amount: -amount, storeName: 'Café' }) as const;

describe('a payment code', () => {
  it('pays once', async () => {
    const { member, keys, ask } = await openWallet('AISHA');
    const code = customQRCode(keys, new Date());
    // The item is undefined until the code is charged, and JSON drops undefined fields, so the
    // property is absent rather than null.
    expect(await ask('GetTransactionByQR', { id: code })).not.toHaveProperty('item');

    chargeCode(code, purchase(1250));
    // A refusal is a pair of wordings and not a transaction, which is why the text is looked up as
    // an element of an array.
    expect(chargeCode(code, purchase(1250))).toContain('This code has been used.');

    const { item } = await ask('GetTransactionByQR', { id: code });
    // 35000 - 1250 = 33750, both in the receipt and in the purse.
    expect(item).toMatchObject({ status: 'SUCCESS', total: 1250, pointAfter: { SLCC: 33750 } });
    expect(member.wallet.cash).toBe(33750);
  });

  it('asks for the PIN from RM 250 on, and charges once however often that is sent', async () => {
    const { member, keys, ask } = await openWallet('AISHA');
    const id = customQRCode(keys, new Date());
    // 25000 is exactly `PIN_FROM`, the smallest sum that waits. AISHA's 35000 covers it; a sum
    // that the purse can't pay would fail at once without asking for the PIN.
    chargeCode(id, purchase(25000));
    expect(await ask('GetTransactionByQR', { id })).toMatchObject({ item: { status: 'PENDING_PIN' } });

    // A wrong PIN leaves the payment pending, so the right one can still complete it further down.
    expect(await ask('InsertTransactionPin', { id, pin: '1' })).toHaveProperty('error');
    // HANA gives her own correct PIN, but a charge is only found for the member whose code was
    // used.
    const another = await openWallet('HANA');
    expect(await another.ask('InsertTransactionPin', { id, pin: another.member.wallet.pin })).toHaveProperty(
      'error',
    );
    expect(member.wallet.cash).toBe(35000);

    const { pin } = member.wallet;
    // Sent one after the other: the first settles the charge, and the second finds it no longer
    // pending and is told the same transaction.
    const [first, second] = [
      await ask('InsertTransactionPin', { id, pin }),
      await ask('InsertTransactionPin', { id, pin }),
    ];
    expect(first.item).toMatchObject({ status: 'SUCCESS' });
    expect(second.item).toEqual(first.item);
    expect(member.wallet.cash).toBe(10000);
  });

  it('pays nothing for a member who has no PIN yet', async () => {
    const { member, keys, ask } = await openWallet('AISHA');
    const id = customQRCode(keys, new Date());
    chargeCode(id, purchase(25000));
    // With no PIN stored and none sent, both sides are undefined and would compare as equal; the
    // handler must also insist that a PIN was given.
    member.wallet.pin = undefined;
    expect(await ask('InsertTransactionPin', { id })).toHaveProperty('error');
    expect(member.wallet.cash).toBe(35000);
  });

  it('fails when the purse holds too little', async () => {
    const { keys, member } = await openWallet('HANA');
    // One minor unit more than HANA's 5000. The sum is far below `PIN_FROM`, so it settles at
    // once, and fails.
    expect(chargeCode(customQRCode(keys, new Date()), purchase(5001))).toMatchObject({ status: 'FAILED' });
    expect(member.wallet.cash).toBe(5000);
  });

  it('is refused when it is old or made up', async () => {
    const { keys } = await openWallet('AISHA');
    const refusal = 'This code is not valid or has expired.';
    // 180 seconds are three steps of 60, while a code is accepted for one step back at most.
    expect(chargeCode(customQRCode(keys, new Date(Date.now() - 180_000)), purchase(1))).toContain(refusal);
    // Only the secret differs here, so the one-time number has to give the code away.
    expect(chargeCode(customQRCode({ ...keys, secretkey: 'MZXW6' }, new Date()), purchase(1))).toContain(
      refusal,
    );
  });
});

describe('a transfer', () => {
  const start = async () => {
    const { member, ask, token } = await openWallet('AISHA');
    const hana = await openWallet('HANA');
    // The first number is AISHA's own and only HANA comes back, so the lookup leaves out the
    // member who asks. It also has to cope with a country code, spaces, dashes and a leading zero.
    const { items } = await ask('TransferGetFriend', { phoneNumbers: '+60 12-555 0101,012-555 0108' });
    expect(items).toMatchObject([{ name: 'HANA SATO', phoneNumber: '125550108' }]);
    // `params` is spread last, so a test can replace any field of a transfer that would otherwise
    // succeed.
    const send = (params: object) =>
      ask('TransferFund', { recipientID: items[0].id, walletType: 'SLCC', amount: 1234, pin: '', ...params });
    return { member, hana, send, ask, token };
  };

  it('changes both balances, histories and the recent recipient', async () => {
    const { member, hana, send, ask } = await start();
    const { item } = await send({});
    expect(item.transaction).toMatchObject({ type: 'TRANSFER', status: 'SUCCESS', total: 1234 });
    // 35000 - 1234 = 33766 and 5000 + 1234 = 6234.
    expect([member.wallet.cash, hana.member.wallet.cash]).toEqual([33766, 6234]);
    // In the receiver's history `recipientName` holds the sender, and "DEBIT" marks money in.
    expect(transactionsOf(hana.member)).toMatchObject([
      { recipientName: 'AISHA RAHMAN', orders: [{ amount: 1234, option: 'DEBIT' }] },
    ]);
    expect(await ask('GetRecentTransferUser')).toMatchObject({ item: { name: 'HANA SATO' } });
  });

  it('of points goes through the points history', async () => {
    const { member, send } = await start();
    // 1010 minor units are 10.1 points, which `move` passes on to `changePoints`.
    await send({ walletType: 'VP', amount: 1010 });
    expect(member.points).toBe(12489.9);
    expect(member.pointsHistory.at(-1)).toMatchObject({ points: -10.1 });
  });

  it.each([
    ['above the balance', { amount: 35001 }],
    ['of nothing', { amount: 0 }],
    ['of a negative amount', { amount: -500 }],
    ['of part of a minor unit', { amount: 10.5 }],
    ['without the PIN that it needs', { amount: 25000 }],
    ['with a wrong PIN', { pin: '1' }],
    ['to nobody', { recipientID: 'U1' }],
    ['to oneself', { recipientID: 'U4100000000000000101' }],
    ['from no purse', { walletType: 'ABC' }],
  ])('%s is refused', async (_, params) => {
    const { member, send } = await start();
    expect(await send(params)).toHaveProperty('error');
    // An error alone is not enough: the refused transfer must also have left the cash untouched.
    expect(member.wallet.cash).toBe(35000);
  });

  it('asks for the PIN in both languages by its code', async () => {
    const { send, member } = await start();
    const { error } = await send({ amount: 25000 });
    expect([error.message, error.messages.CN]).toEqual(Array(2).fill(expect.stringContaining('E0049')));
    // The same transfer passes with the PIN, so the missing PIN was the reason for the refusal.
    expect(await send({ amount: 25000, pin: member.wallet.pin })).not.toHaveProperty('error');
  });

  it('can’t be signed with another member’s token', async () => {
    const { hana, send, token } = await start();
    // The session is AISHA's and the token HANA's, the mismatch that `forWallet` turns down. The
    // same call with AISHA's own token then succeeds.
    expect(await send({ token: hana.token })).toHaveProperty('error');
    expect(await send({ token })).not.toHaveProperty('error');
  });
});
