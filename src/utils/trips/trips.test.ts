/*
 * Exercises the itinerary grouping and the merges that join what several systems know about the
 * same stays and tickets. Stays match by trimmed reference number, tickets by likeness with the
 * surest pairs first. Ticket merges run in both orders, since either system may answer first, and
 * rows already held must survive a merge unchanged.
 */
import dayjs from 'dayjs';
import {
  getAllBooking,
  getIteraryJson,
  mapReservationsToGtdFolios,
  mergeEPOSHistory,
  mergeNuvariEvent,
  mergeNuvariHotel,
  mergeTTSHistory,
  sortVHPMSBooking,
  type TripHotel,
} from './trips';

/**
 * Counts from the day of the run: fixed dates would slip behind the resort's clock, and the stays
 * would drop out.
 */
const day = (offset: number) => dayjs().add(offset, 'day').format('YYYY-MM-DD');
/**
 * Two nights long. The "HO" prefix is what makes a row a stay, and midnight stands for a check-out
 * without a known hour.
 */
const stay = (RefNo: string, from: number, more: Partial<TripHotel> = {}): TripHotel => ({
  RefNo,
  ProductID: 'HO1',
  ProductName: 'Ambrel Hotel',
  CheckInDate: `${day(from)}T00:00:00`,
  CheckOutDate: `${day(from + 2)}T00:00:00`,
  ...more,
});

describe('the itinerary', () => {
  it('groups bookings of the same dates, earliest first', () => {
    const [first, twin, later] = [stay('1', 1), stay('2', 1), stay('3', 0)];
    const event = { ProductID: 'TP1', ProductDate: `${day(1)}T00:00:00` };
    const groups = getIteraryJson(getAllBooking([event], [first, twin, later]));
    // The key is all of a row's dates joined, so the event, with one date, stands apart from stays
    // that begin the same day. Both groups start equal, and the stable sort leaves the stays ahead
    // because hotels are read first.
    expect(groups?.map(({ hotel, events }) => [hotel, events])).toEqual([
      [[later], []],
      [[first, twin], []],
      [[], [event]],
    ]);
  });

  it('tells no data from no bookings', () => {
    // Null must be passed explicitly: a call without an argument would read the recorded trips.
    expect(getIteraryJson(null)).toBeNull();
    expect(getIteraryJson(getAllBooking(null, null))).toEqual([]);
  });
});

describe('stays of the booking engine and of the hotels', () => {
  it('keeps the hotels’ stays to come and adds those that have not reached them', () => {
    // Cancelled, yet its number still counts as known, so the engine's " C " isn't added back as a
    // missing stay.
    const cancelled = stay('C', 1, { ResvStatus: '3' });
    const engineStays = [stay(' C ', 1), stay('NEW', 2), stay('B', 3, { ProductName: 'Brennock Hotel' })];
    const onMissing = jest.fn();
    const merged = mapReservationsToGtdFolios(
      engineStays,
      [stay('PAST', -3), stay('SECOND NIGHT', -1), stay('TODAY', 0), cancelled],
      onMissing,
    );

    // PAST ended yesterday. Hotel rows keep their midnight check-out, while engine rows get an
    // hour: noon for NEW, eleven for B, whose hotel has its own check-out hour.
    expect(merged.map(({ RefNo, CheckOutDate }) => [RefNo, CheckOutDate])).toEqual([
      ['SECOND NIGHT', `${day(1)}T00:00:00`],
      ['TODAY', `${day(2)}T00:00:00`],
      ['NEW', `${day(4)}T12:00:00`],
      ['B', `${day(5)}T11:00:00`],
    ]);
    expect(merged[2].CheckInDate).toBe(`${day(2)}T15:00:00`);
    // Two stays are missing, but the callback runs once for the whole merge.
    expect(onMissing).toHaveBeenCalledTimes(1);
  });

  it('keeps the day at every further merge and leaves the given rows alone', () => {
    // Frozen, so a merge that wrote to the row itself would throw.
    const held = [Object.freeze(stay('NEW', 2))];
    const once = mapReservationsToGtdFolios(held, [], () => {});
    expect(mapReservationsToGtdFolios(once, [], () => {})).toEqual(once);
    expect(once[0].CheckInDate?.slice(0, 10)).toBe(day(2));
  });

  it('reports nothing when the hotels know every stay', () => {
    const onMissing = jest.fn();
    mapReservationsToGtdFolios([stay('1', 1)], [stay('1', 1)], onMissing);
    expect(onMissing).not.toHaveBeenCalled();
  });

  it('sorts the hotels’ own list', () => {
    const stays = [
      stay('2', 2),
      stay('1', 1),
      stay('0', -3),
      stay('NO END', -1, { CheckOutDate: undefined }),
    ];
    // The stay without a check-out is judged by its first day, which was yesterday, so it goes as
    // well.
    expect(sortVHPMSBooking(stays).map(({ RefNo }) => RefNo)).toEqual(['1', '2']);
  });

  it.each(['2026-01-03T12:00:00', '2026-01-03T00:00:00'])(
    'keeps a stay until its check-out by the resort’s clock: %s',
    (CheckOutDate) => {
      // The midnight check-out is read as noon, so both cases are still listed at 11:59 and gone
      // at 12:01.
      const stays = [stay('1', 0, { CheckInDate: '2026-01-01T15:00:00', CheckOutDate })];
      jest.useFakeTimers();
      jest.setSystemTime(new Date('2026-01-03T11:59:00+08:00'));
      expect(sortVHPMSBooking(stays)).toHaveLength(1);
      jest.setSystemTime(new Date('2026-01-03T12:01:00+08:00'));
      expect(sortVHPMSBooking(stays)).toHaveLength(0);
      jest.useRealTimers();
    },
  );

  it('adds engine stays by reference number', () => {
    expect(mergeNuvariHotel([stay('1', 1)], [stay('1 ', 1), stay('2', 1)])).toHaveLength(2);
  });
});

describe('tickets', () => {
  it('adds engine events by bar code, and those without one by what was booked', () => {
    const transfer = { ProductID: 'TR1', RefNo: '7', ProductDate: day(1) };
    const held = [{ TPBarCode: 'A' }, transfer];
    const other = { ...transfer, RefNo: '8' };
    // The copied transfer scores 3 for the same name, day, time and kind, and is recognised. The
    // other has a different reference number, which rules out a match between two rows without
    // codes.
    expect(mergeNuvariEvent(held, [{ TPBarCode: 'A' }, { ...transfer }, other])).toEqual([...held, other]);
  });

  it('knows the tickets of bookings without bar codes, each of them once', () => {
    const booked = {
      ProductName: 'Musical',
      ProductDate: `${day(1)}T00:00:00`,
      ProductType: 'VIP',
      RefNo: '7',
    };
    const tickets = ['A', 'B', 'C'].map((Tag) => ({
      Tag,
      TagID: Tag,
      ArticleName: 'Musical',
      StopDate: `${day(1)}T20:00:00`,
    }));
    const merged = mergeEPOSHistory([booked, { ...booked, RefNo: '8' }], tickets, 'me');
    // Each ticket scores 2, as name, day and missing time agree but the kind doesn't. A takes the
    // first booking, B the next free one, and C is left over as a row of its own.
    expect(merged.map(({ RefNo, TPBarCode }) => [RefNo, TPBarCode])).toEqual([
      ['7', 'A'],
      ['8', 'B'],
      ['C', 'C'],
    ]);
    // The booking has no code but the held row now does, so name, day, time and kind decide, and
    // nothing is added.
    expect(mergeNuvariEvent(merged, [booked])).toHaveLength(3);
  });

  it('gives each of a day’s tickets its own code, by time and kind, whoever answers first', () => {
    const show = (time: string, kind: string, RefNo: string) => ({
      ProductName: 'Musical',
      ProductDate: `${day(1)}T00:00:00`,
      ProductTime: `2018-09-04T${time}:00`,
      ProductType: kind,
      RefNo,
    });
    const booked = [show('15:00', 'Adult', '1'), show('15:00', 'Child', '2'), show('20:30', 'Adult', '3')];
    const ticket = (BarCode: string, time: string, TktTypeCode: string) => ({
      BarCode,
      TrxHdID: BarCode,
      productDesc: 'Musical',
      TktTypeCode,
      StartDateTimeOriginal: `/Date(${Date.parse(`${day(1)}T${time}:00+08:00`)}+0800)/`,
    });
    // EVENING is listed twice on purpose: a repeat that wasn't dropped would score 2 with booking
    // 1, by day and kind, and give it the wrong code.
    const tickets = [
      ticket('EVENING', '20:30', 'Adult'),
      ticket('EVENING', '20:30', 'Adult'),
      ticket('CHILD', '15:00', 'Child'),
    ];

    const merged = mergeTTSHistory(booked, tickets, 'me');
    expect(merged.map(({ RefNo, TPBarCode }) => [RefNo, TPBarCode])).toEqual([
      ['1', undefined],
      ['2', 'CHILD'],
      ['3', 'EVENING'],
    ]);
    // Booking 1 scores 2 with both held tickets, but bookings 2 and 3 score 3 and claim them
    // first, so 1 is added as new.
    const late = mergeNuvariEvent(mergeTTSHistory([], tickets, 'me'), booked);
    expect(late.map(({ RefNo }) => RefNo)).toEqual(['EVENING', 'CHILD', '1']);
  });

  it('adds the theme-park tickets that are new', () => {
    const held = [{ TPBarCode: 'A' }, { TPBarCode: 'B' }];
    const tickets = [
      { Tag: 'A', TagID: 1 },
      { Tag: 'C', TagID: 3, ArticleName: 'Day pass' },
    ];
    const merged = mergeEPOSHistory(held, tickets, 'me');
    expect(merged).toHaveLength(3);
    expect(merged[2]).toMatchObject({ ProductID: '3', ProductName: 'Day pass', Otcid: 'me', TPBarCode: 'C' });
    expect(merged[2].QrCode?.['c:string']).toEqual(['3', '3']);
  });

  it('brings held show tickets up to date and adds the others', () => {
    const held = [{ TPBarCode: 'A  ', ProductName: 'Musical' }];
    // Thirteen digits of UTC milliseconds; the "+0800" after them isn't added, so noon UTC stays
    // noon in the result.
    const time = Date.UTC(2026, 0, 1, 12);
    const merged = mergeTTSHistory(
      held,
      [
        { BarCode: 'A', TrxHdID: '1', Seat1: 'F12' },
        {
          BarCode: 'B',
          TrxHdID: '2',
          RowNo: 'C ',
          SeatNo: ' 4',
          StartDateTimeOriginal: `/Date(${time}+0800)/`,
        },
      ],
      'me',
    );
    expect(merged[0]).toMatchObject({ ProductName: 'Musical', ShowSeat: 'F12', Entrance: '' });
    expect(merged[1]).toMatchObject({
      ProductDate: '2026-01-01T12:00:00.000Z',
      RowStatus: 'C4',
      TPBarCode: 'B',
    });
    // Completing a booking builds a new row, so the caller's own stays as it was.
    expect(held[0]).not.toHaveProperty('ShowSeat');
  });
});
