/** @jest-environment node */
import { getCartResponse } from '../../../src/utils/engine/cartRows';
import { getHotelList, transformRateCalendarJSONToAppData } from '../../../src/utils/engine/engineRows';
import { listOf } from '../../../src/utils/requests/plainValues';
import { column, inDays, startEngineWithGuest } from '../testGuest';
import { hotels } from './hotels';
import { ratePlans } from './ratePlans';

/**
 * `guest` is one object that stays empty until the first sign-in. The hook before each test resets
 * the engine and copies a new AISHA sign-in into it, so its members must be read inside a test,
 * not here.
 */
const { engine, guest } = startEngineWithGuest();

const grand = hotels.find(({ code }) => code === 'E')!;
/** A room of which there is only one. */
const suite = grand.rooms.find(({ count }) => count === 1)!;
/**
 * Plans hold the very room objects of `hotels`, so comparing by identity works. The first match is
 * the plan with key 01, which is offered for each room at factor 1 and isn't cash only; the points
 * test below needs that.
 */
const suitePlan = ratePlans.find(({ room }) => room === suite)!;

/** Two nights on which the room isn't seeded as full. */
const first = [1, 2, 3, 4].find((day) => ![day, day + 1].some((night) => suite.fullOn.includes(night % 14)))!;
/**
 * The nights are `first` and `first + 1`; the checkout day is not a night. With `first` 2, the
 * stay runs from day 2 to day 4.
 */
const stay = { checkindate: inDays(first), checkoutdate: inDays(first + 2), noofroom: '1' };
const atGrand = { ...stay, hotelID: grand.id };

it('opens an engine session for the right signature only', async () => {
  const { memberid, mid, ask } = guest;
  expect(await ask('nodeRetrieveOCUID', { memberid, mid })).toMatchObject({ success: true });
  expect(await ask('nodeRetrieveOCUID', { memberid, mid: `${mid}0` })).toMatchObject({ success: false });
  const other = await engine.signIn('BEN');
  // BEN's sign-in session with AISHA's valid pair: the signature alone isn't enough, it has to
  // belong to the member who is signed in.
  expect(await other.ask('nodeRetrieveOCUID', { memberid, mid })).toMatchObject({ success: false });
});

it('charges the price of the rate, whatever the request says', async () => {
  const nights = await guest.nightsOf(suitePlan, stay);
  // `addRoom` spreads its last argument over the request, so these false prices are really sent.
  const added = await guest.addRoom(suitePlan, stay, { sellingprice: '1,1', oriprice: '1,1' });
  const cart = await guest.view(guest.cartOf(added));
  // The cart lists the nights last to first, hence the reversal before comparing.
  expect(column(cart.result, 'a:Rate1')).toEqual(column(nights, 'a:prhmRate1').reverse());
  expect(getCartResponse(cart)).toMatchObject([
    { 'a:ProductName': 'Valmora Grand', daysValue: [expect.anything(), expect.anything()] },
  ]);

  // Rate ids count up from 700001, so 1 and 2 have never been given out.
  expect(await guest.addRoom(suitePlan, stay, { rainmakerid: '1,2' })).toMatchObject({ success: false });
  // A valid id, but for one night of two: the stay needs a rate for each of its nights.
  const oneNight = (await guest.ratesOf(suitePlan, stay)).split(',')[0];
  expect(await guest.addRoom(suitePlan, stay, { rainmakerid: oneNight })).toMatchObject({
    success: false,
  });
});

it('gives amounts in the currency asked for, and points at rates of their own', async () => {
  const ask = async (more: object) => (await guest.nightsOf(suitePlan, { ...stay, ...more }))[0];
  const [ringgit, dollars, points] = [
    await ask({ dccode: 'MYR', dpmid: '1' }),
    await ask({ dccode: 'SGD', dpmid: '1' }),
    await ask({ dccode: 'VP', dpmid: '2' }),
  ];
  const amount = (row: typeof ringgit) => Number(row['a:prhmRate1'][0]);
  // A precision of 1 allows a difference below 0.05, which leaves room for rounding. At 3.3
  // ringgit to the dollar, 330 MYR should show as 100.
  expect(amount(dollars)).toBeCloseTo(amount(ringgit) / 3.3, 1);
  // A night costs eight points for each ringgit, so 300 MYR becomes 2400 points.
  expect(amount(points)).toBeGreaterThan(amount(ringgit));
  // The payment mode is part of the key under which a rate keeps its id, so a points price can't
  // share the id of the cash price.
  expect(points['a:RainmakerRateID']).not.toEqual(ringgit['a:RainmakerRateID']);
});

it('has fewer rooms as they are taken, and more when they are given back', async () => {
  const isFree = async () => {
    const rooms = await guest.rowsOf('GetRoomListByHid', { ...atGrand, ppid: suitePlan.ppid });
    const room = rooms.find((row) => row['a:RoomProductID'][0] === suite.id);
    // The engine shows -1 as the price when too few rooms are left for a night of the stay.
    return room?.['a:RoomMinCashRate'][0] !== '-1';
  };
  // Taken while the room is still free, so that BEN below sends valid rate ids and his refusal
  // comes from the stock alone.
  const rainmakerid = await guest.ratesOf(suitePlan, stay);
  expect(await isFree()).toBe(true);
  const added = await guest.addRoom(suitePlan, stay);
  // The suite's count is 1, so the one in the cart leaves 1 - 1 = 0 free.
  expect(await isFree()).toBe(false);
  const other = await engine.signIn('BEN');
  expect(await other.addRoom(suitePlan, stay, { rainmakerid })).toMatchObject({ success: false });

  const { otcid, otcsmid } = guest.cartOf(added);
  expect(await guest.ask('RemoveTempCartTypeZ', { OTCID: otcid, otcsmid })).toMatchObject({ success: true });
  // Stock is counted from live carts and bookings at each request, so a removed line frees its
  // room without any further step.
  expect(await isFree()).toBe(true);
});

it('keeps a cart for its member and engine session', async () => {
  const first = guest.cartOf(await guest.addRoom(suitePlan, stay));
  const room = ratePlans.find(({ hotel }) => hotel.code === '8')!;
  // Sending the `otcid` of the first cart adds to that cart instead of opening another; the new
  // line gets an `otcsmid` of its own.
  const second = guest.cartOf(await guest.addRoom(room, stay, { otcid: first.otcid }));
  expect(second.otcid).toBe(first.otcid);
  expect(second.otcsmid).not.toBe(first.otcsmid);
  // Two rooms of two nights each, with one row for each night.
  expect((await guest.view(second)).result).toHaveLength(4);

  const other = await engine.signIn('BEN');
  // The same form of engine session id that `signIn` builds for AISHA. BEN sends it with his own
  // sign-in, so only the member differs.
  const session = { device_id: `Mob${guest.memberid}.1` };
  expect((await other.view({ ...first, ...session })).result).toEqual([]);
  // Now the member is right and the engine session is not. Both cases give an empty list.
  expect((await guest.view({ ...first, device_id: 'Mob.2' })).result).toEqual([]);
});

it('selects rooms by kind, price and promotion code', async () => {
  const [cirrane] = hotels;
  const list = (more: object) => guest.rowsOf('GetRoomListByHid', { ...stay, hotelID: cirrane.id, ...more });
  const [all, rooms, packages] = [
    await list({}),
    await list({ searchby: '3' }),
    await list({ searchby: '9' }),
  ];
  expect(column(packages, 'a:package')).toEqual(packages.map(() => 'true'));
  expect(packages.length).toBeGreaterThan(0);
  // The two kinds split the whole list: no row is missing and none is in both.
  expect(rooms.length + packages.length).toBe(all.length);

  // A minimum of 0 also has to keep out rooms priced -1, which are full.
  const cheap = column(await list({ filter_minprice: '0', filter_maxprice: '400' }), 'a:RoomMinCashRate');
  expect(cheap.length).toBeGreaterThan(0);
  expect(cheap.every((price) => Number(price) >= 0 && Number(price) <= 400)).toBe(true);

  const promotion = await guest.ask('GetPromotionDetailByCode', { ...stay, code: 'SUNNY25' });
  expect(column(promotion.result, 'b:RoomDiscount')).toEqual(promotion.result.map(() => '25'));
  // Two codes that are known but refused, one that is unknown, and one that names a property
  // inherited by plain objects, which a careless lookup would find.
  for (const code of ['CLUB50', 'SPRING10', 'MADEUP', 'constructor'])
    expect(await guest.ask('GetPromotionDetailByCode', { ...stay, code })).toMatchObject({ success: false });
});

it('books a package with the picked ticket day and times', async () => {
  const plan = ratePlans.find(({ ticket }) => ticket === 'combined')!;
  // Offsets 1 to 3 lie below 14, so they can be compared with `fullOn` without the remainder.
  const night = [1, 2, 3].find((day) => !plan.room.fullOn.includes(day))!;
  const oneNight = { checkindate: inDays(night), checkoutdate: inDays(night + 1) };
  const dates = await guest.ask('GetRoomPackageSelectDate', { ppid: plan.ppid, ...oneNight });
  const [{ 'a:Value_lstComboBalance': days }] = dates.result as unknown as Record<string, object[]>[];
  // A package ticket is also good on the checkout day, so one night gives two days. This takes the
  // second, the checkout day.
  const [, day] = days as Record<string, string>[];
  // A schedule id is the day and time in digits: 203005071100 stands for 2030-05-07 at 11:00. The
  // pattern cuts the day back out of it.
  const times = await guest.ask('GetRoomPackageComboItemsTime', {
    sschid: day['a:SSCHID'],
    showDate: day['a:SSCHID'].replace(/(....)(..)(..).*/, '$1-$2-$3'),
  });
  // The last time of each part: 103 for the third time of the first part, 201 for the only time of
  // the second.
  const slots = times.result.map(
    (part) => listOf<Record<string, string>>(part['a:subSSCH']).at(-1)?.['a:SCEID'],
  );
  const book = async (otcsstrItems: string) =>
    guest.ask('PackageSearchAddToCart', {
      noOfRoom: '2',
      NoOfNight: '1',
      dtStayDate: inDays(night),
      RainmakerRateID: await guest.ratesOf(plan, oneNight),
      sschid: day['a:SSCHID'],
      otcsstrItems,
    });
  // No slot has the id 9, so the package is refused as a whole.
  expect(await book('9-9')).toMatchObject({ success: false });
  const cart = await guest.view(guest.cartOf(await book(slots.join('-'))));
  expect(cart.result).toMatchObject([{ 'a:isPackage': ['true'], 'a:ProductQuantity': ['2'] }]);
});

it('speaks in the forms that the app reads', async () => {
  const list = getHotelList(await guest.ask('GetValidHotelList', stay));
  expect(list.length).toBeGreaterThanOrEqual(6);
  const chinese = getHotelList(await guest.ask('GetValidHotelList', { ...stay, language: '2' }));
  expect(chinese.map((row) => row['a:HotelName'])).toContain('澜宏酒店');

  const month = { checkindate: inDays(0), checkoutdate: inDays(29), ppid: suitePlan.ppid };
  const prices = Object.values(
    transformRateCalendarJSONToAppData(await guest.ask('GetCalendarByPPID', month)),
  ).map(({ price }) => price);
  // Placeholders stand for the days before and after.
  expect(prices).toHaveLength(32);
  // A room is full at the same offsets in each run of 14 days, so a month covers them at least
  // twice.
  expect(prices).toContain(-1);
  // Prices vary with the weekday and the day of the month: a Friday the 13th has the factor 1.35 ×
  // 1.09 = 1.4715.
  expect(new Set(prices).size).toBeGreaterThan(5);
});
