/*
 * Sample answers for booking a room together with tickets: the room list, the days of a package's
 * ticket, and the time slots of a combo. Compact tables and small builders are expanded into rows
 * when the module loads, and `packageAnswer` puts the same success envelope around the day and
 * time results. Fields hold plain strings, not lists of one. Dates, times and balances are text as
 * well, so a reader has to parse them.
 */
import { deluxeRoom, standardRoom } from './hotelSamples';

/** Of "GetRoomListByHid". */
export const ROOM_LIST = { result: [standardRoom(), deluxeRoom()] };

// The engine's answers on packages hold plain values.
const packageAnswer = <Result>(result: Result) => ({ success: true, result, msg: '', msgZH: '', error: '' });

/**
 * The keys carry the `a:` prefix already, so a ticket can be spread straight into a row.
 */
type Ticket = { 'a:ProductID': string; 'a:TPID': string; 'a:TicketName': string };
/**
 * The labels are only for reading: the position decides what a value means, and the compiler can't
 * tell three swapped strings apart.
 */
type Day = [scheduleId: string, day: string, time: string, half: 'AM' | 'PM'];

/**
 * Takes the name out of the ticket and gives it back as `a:sttlDisplayDesc`, so day rows have no
 * `a:TicketName`. Each day gives one row, with the time in two forms: '06:00:00' and 'PM' become
 * '11/22/2022 06:00:00 PM' in `a:sschDate` and '18:00:00' in `a:sschTime`. An AM time stays as it
 * is. The pattern needs an hour of two digits.
 */
const packageDays = ({ 'a:TicketName': name, ...ticket }: Ticket, shared: object, days: Day[]) =>
  days.map(([SSCHID, day, time, half]) => ({
    ...ticket,
    ...shared,
    'a:sttlDisplayDesc': name,
    'a:SSCHID': SSCHID,
    // The month comes first.
    'a:sschDate': `${day} ${time} ${half}`,
    'a:sschTime': half === 'PM' ? time.replace(/^\d\d/, (hour) => String(Number(hour) + 12)) : time,
  }));

/**
 * Used for the outer row and again for its day rows, so the product id is the same on both levels.
 */
const COMBO = { 'a:ProductID': 'TP100410', 'a:TPID': '837', 'a:TicketName': 'Two parks in a day' };
const PLAIN = { 'a:ProductID': 'TP100407', 'a:TPID': '835', 'a:TicketName': 'Skyhall day pass' };

/** Of "GetRoomPackageSelectDate": the days of a package's ticket. */
export const DATE_PACKAGE_DATA_WITH_COMBO = packageAnswer([
  {
    'a:EventType': '1',
    ...COMBO,
    'a:Value_lstComboBalance': packageDays(
      COMBO,
      {
        'a:EventID': '28350',
        'a:balance': '9999',
        'a:lstComboItems': '',
        'a:sschDuration': '780',
        'a:sttCode': '2861',
      },
      [
        ['225397', '11/04/2022', '10:00:00', 'AM'],
        ['225398', '11/05/2022', '10:00:00', 'AM'],
      ],
    ),
  },
]);
/**
 * Here the days are under `a:Value_lstEventBalance`, not `a:Value_lstComboBalance`. Each date
 * comes twice, at 11:00 and at 18:00, and the rows of one date aren't neighbours: 22 November is
 * in the first and the third row.
 */
export const DATE_PACKAGE_DATA_WITHOUT_COMBO = packageAnswer([
  {
    'a:EventType': '2',
    ...PLAIN,
    'a:Value_lstEventBalance': packageDays(
      PLAIN,
      { 'a:EventID': '28346', 'a:balance': '4000', 'a:sschDuration': '420', 'a:sttCode': '2857' },
      [
        ['223786', '11/22/2022', '11:00:00', 'AM'],
        ['223787', '11/23/2022', '11:00:00', 'AM'],
        ['225594', '11/22/2022', '06:00:00', 'PM'],
        ['225595', '11/23/2022', '06:00:00', 'PM'],
      ],
    ),
  },
]);

const slot = (SCEID: string, code: string, TimeDetail: string) => ({
  'a:Balance': '9999',
  'a:SCEID': SCEID,
  'a:SubScheduleCode': code,
  'a:TicketNmber': '1',
  'a:TimeDetail': TimeDetail,
});
/**
 * Takes exactly two schedule ids, the first for the day slot and the second for the evening slot;
 * a third would be dropped. The slot codes are the same for every item, so only `a:SCEID` tells
 * one ticket's slot from another's: 146703 and 146704 are both 11 AM.
 */
const comboItem = (itemId: string, name: string, rateCode: string, [first, second]: string[]) => ({
  'a:Balance': '9999',
  'a:PackageRateItemID': itemId,
  'a:SubEventCode': '28346',
  'a:SubItemName': name,
  'a:SubPriceScale': 'Individual',
  'a:SubRateCode': rateCode,
  'a:sttCode': '2751',
  'a:subSSCH': [slot(first, '406759', '11:00 AM-6:00 PM'), slot(second, '409765', '6:00 PM-1:00 AM')],
});

/** Of "GetRoomPackageComboItemsTime": one row for each ticket of the combo. */
export const TIME_PACKAGE_DATA = packageAnswer([
  ...Array.from({ length: 4 }, () => comboItem('9477', 'Snow World', '2753', ['146703', '158803'])),
  comboItem('9478', 'Sky Cinema', '2752', ['146704', '158804']),
]);
