import { type Listen, LOCK_WORDS, type LockEvent, type LockModule } from './lockModule.types';
import { listenToLock, lockModule } from './modules';
import { readWords } from './words';

export type { LockEvent } from './lockModule.types';

const { loadKeyData, addKey, delSelectedKey }: LockModule = lockModule;

/** The room keys on this phone, and the doors that they open. */
export const Miwa = {
  ...readWords(lockModule, LOCK_WORDS),
  addEventListener: (listener: (event: LockEvent) => void) =>
    listenToLock(lockModule.EVENT_ALV2BLE, listener),
  removeEventListener: (subscription: ReturnType<Listen>) => subscription.remove(),
  loadKeyData,
  addKey,
  delSelectedKey,
  // Phones refuse a call with more arguments than the module takes, such as a button's event.
  delAllKey: () => lockModule.delAllKey(),
  startAuth: () => lockModule.startAuth(),
  startRecv: () => lockModule.startRecv(),
  stopMiwa: () => lockModule.stopMiwa(),
  openLocationSetting: () => lockModule.openLocationSetting(),
};
