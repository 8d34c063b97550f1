import type { RoomListParams } from '../params';

/** Tells in a page's header which of two rooms comes next, once the first is in the cart. */
export const roomRibbon = ({
  roomDetails,
  currentRoom = 0,
}: Pick<RoomListParams, 'roomDetails' | 'currentRoom'>) => ({
  showRoomCountRibbon: roomDetails.roomCount > 1 && currentRoom > 0,
  roomCount: roomDetails.roomCount,
  currentRoom,
});
