export { bluetoothModule, listenToBluetooth, openAppSettings } from './simulation/simulatedBluetooth';
export { listenToLock, lockModule } from './simulation/simulatedLock';
