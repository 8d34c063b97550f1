/*
 * Checks how useRoomBooking counts rooms when two are wanted, with the adding itself replaced by a
 * mock. The rest of useAddRoom stays real, so the screen's own settings are used.
 */
import { act, renderHook } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { ADD_ROOM_SCREENS } from './useAddRoom';
import { useRoomBooking } from './useRoomBooking';

/**
 * Jest lifts jest.mock above the other code and lets its factory use outer variables only if their
 * names begin with mock.
 */
const mockAddRoom = jest.fn<Promise<boolean>, [choice: { roomCount: number }, isFirstOfTwo: boolean]>();
jest.mock('./useAddRoom', () => ({
  ...jest.requireActual('./useAddRoom'),
  useAddRoom: () => ({ isAdding: false, addRoom: mockAddRoom }),
}));

const stay = { start: dayjs('2027-01-05'), end: dayjs('2027-01-07') };

it('books two rooms one by one, and a failed first one again as the first', async () => {
  const { result } = renderHook(() =>
    useRoomBooking(ADD_ROOM_SCREENS.roomDetail, {
      roomDetails: { START_DATE: stay.start, END_DATE: stay.end, roomCount: 2, guestCount: 2 },
      hotelDetails: { hotelName: 'Ambrel', hotelID: '16' },
      room: {
        ppid: '5',
        productID: 'HO1',
        roomTypeCode: 'DLX',
        isMYOB: false,
        canSelectDate: false,
        isComp: false,
      },
      stay,
      rates: {},
    }),
  );
  // The first attempt fails, so three presses add two rooms.
  for (const isAdded of [false, true, true]) {
    mockAddRoom.mockResolvedValueOnce(isAdded);
    await act(async () => result.current.book());
  }
  expect(mockAddRoom.mock.calls.map(([{ roomCount }, isFirstOfTwo]) => [roomCount, isFirstOfTwo])).toEqual([
    [1, true],
    [1, true],
    [1, false],
  ]);
  expect(result.current.addedRooms).toBe(2);
});
