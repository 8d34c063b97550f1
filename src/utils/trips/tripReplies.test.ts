/*
 * Pins how raw replies about a member's trips become plain rows, with the repeated nights of a
 * stay dropped and empty replies giving empty lists.
 */
import { ITINERARY_JSON } from '../../mocks/itinerarySample';
import { engineTrips, hotelStays } from './tripReplies';

it('has a stay once, not once for each of its nights', () => {
  const { Hotels, Events } = engineTrips(ITINERARY_JSON.result);
  expect(Hotels.map(({ RefNo }) => RefNo)).toEqual(['10042101AD', '10042102AD', '10042103AD']);
  expect(Events).toHaveLength(3);
});

it.each([null, '', [], [{ Events: null, Hotels: '' }]])('reads no trips in %j', (result) =>
  expect(engineTrips(result)).toEqual({ Events: [], Hotels: [] }),
);

it('reads the hotels’ stays, their times as the resort’s clock shows them', () => {
  // A number becomes text, a one-entry list its entry, and 07:00 UTC the resort's 15:00.
  const stay = { FolioID: 7, CheckedIn: ['false'], CheckInDate: ['2026-12-28T07:00:00.000Z'] };
  expect(hotelStays(stay)).toMatchObject([
    { FolioID: '7', CheckedIn: false, CheckInDate: '2026-12-28T15:00:00' },
  ]);
});
