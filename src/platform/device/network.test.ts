/*
 * Plays series of network states to both watchers and checks that an unknown state is neither
 * reported nor taken for isolation.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { watchConnection, watchIsolation } from './network';

/**
 * Says not connected as well, so a watcher that went by `isConnected` alone would report false
 * here.
 */
const UNKNOWN = { type: 'unknown', isConnected: false };
const WIFI = { type: 'wifi', isConnected: true };
const NONE = { type: 'none', isConnected: false };

/** As Android tells: nothing is known until the module has looked for the first time. */
const tell = (...states: object[]) =>
  jest.mocked(NetInfo.addEventListener).mockImplementationOnce((listener) => {
    for (const state of states) listener(state as NetInfoState);
    return jest.fn();
  });

it.each([
  ['a phone with a network', [UNKNOWN, WIFI], [true], false],
  ['a phone without one', [UNKNOWN, NONE], [false], true],
  ['a phone that has not looked yet', [UNKNOWN], [], false],
])('takes unknown for unknown on %s', (_, states, changes, isIsolated) => {
  const onChange = jest.fn();
  tell(...states);
  watchConnection(onChange);
  expect(onChange.mock.calls.flat()).toEqual(changes);
  // The fake serves one subscription only, so the second watcher needs its own.
  tell(...states);
  // The first call starts the watch, the second ends it and judges. UNKNOWN then NONE records
  // `[false]`, which gives true; UNKNOWN alone records nothing, which gives false.
  expect(watchIsolation()()).toBe(isIsolated);
});
