/** "still" while what a code has brought is shown: the camera waits. */
export type Reading = { state: 'looking' | 'loading' | 'still'; read: (text: string) => void };
