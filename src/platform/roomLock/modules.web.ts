export { bluetoothModule, listenToBluetooth } from './simulatedBluetooth';
export { listenToLock, lockModule } from './simulatedLock';
