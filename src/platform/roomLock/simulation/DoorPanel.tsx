/** Phones have real doors. */
export const DoorPanel = () => null;
