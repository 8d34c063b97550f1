export { bluetoothModule, listenToBluetooth } from './simulation/simulatedBluetooth';
export { listenToLock, lockModule } from './simulation/simulatedLock';
