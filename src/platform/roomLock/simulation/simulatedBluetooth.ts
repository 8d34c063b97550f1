import { BLUETOOTH_WORDS, type BluetoothModule } from '../bluetoothModule.types';
import { wordsAsValues } from '../words';
import { changeDoor, getDoor, watchDoor } from './simulatedDoor';
import { simulatedEvents } from './simulatedEvents';

const constants = wordsAsValues(BLUETOOTH_WORDS);
const { listen, send } = simulatedEvents();

const currentState = () => (getDoor().isBluetoothOn ? constants.on : constants.off);

function findObstacle() {
  const { isBluetoothAllowed, isBluetoothOn } = getDoor();
  if (!isBluetoothAllowed) return constants.BLUETOOTH_PERMISSION_NOT_GRANTED;
  return isBluetoothOn ? undefined : constants.BLUETOOTH_NOT_ENABLED;
}

let isScanning = false;
let lastSeen = getDoor();

/** Says what it sees of the door at the start of a scan, and whenever that changes. */
const reportDoor = () =>
  send(constants.didDiscover, {
    code: getDoor().isInRange ? constants.DOOR_IN_RANGE : constants.DOOR_NOT_IN_RANGE,
  });

watchDoor(() => {
  const before = lastSeen;
  lastSeen = getDoor();
  if (before.isBluetoothOn !== lastSeen.isBluetoothOn) send(constants.didUpdateState, currentState());
  else if (before.isInRange !== lastSeen.isInRange && isScanning) reportDoor();
});

export const listenToBluetooth = listen;

/** As if the guest had allowed it there. */
export const openAppSettings = async () => changeDoor({ isBluetoothAllowed: true });

export const bluetoothModule: BluetoothModule = {
  ...constants,
  getState: async () => currentState(),
  /** There are no settings to open: it turns on as if the guest had been there. */
  openSettings: () => changeDoor({ isBluetoothOn: true }),
  async startScanDevice() {
    const obstacle = findObstacle();
    if (obstacle) return obstacle;
    isScanning = true;
    setTimeout(() => isScanning && reportDoor());
    return constants.ALL_CONDITIONS_OK;
  },
  stopScanDevice() {
    isScanning = false;
  },
  checkBluetoothAndLocationServicesV2: async () => findObstacle() ?? constants.ALL_CONDITIONS_OK,
};
