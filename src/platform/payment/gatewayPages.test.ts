/*
 * Tests the phone's side of the payment gateway against a fake native module. `gatewayPages` looks
 * up that module and subscribes to its events while it loads, so the fake is put in place first
 * and each test imports the code dynamically. Gateway events are sent through
 * `DeviceEventEmitter`, and fake timers run through the five seconds of patience.
 */
import { AppState, type AppStateStatus, DeviceEventEmitter, NativeModules, Platform } from 'react-native';
import type { PaymentRequest } from './gatewayPages.types';

/** As React Native offers a maker's module: its operations are inherited. */
class Gateway {
  pay() {}
  addListener = jest.fn();
  removeListeners() {}
}

let gateway: Gateway;
beforeEach(() => {
  // Without this the listener, the open request and the timer would carry over from the test
  // before.
  jest.resetModules();
  gateway = new Gateway();
  NativeModules.IPay88 = gateway;
});

it('hears from the gateway’s kit, and tells the latest payer only', async () => {
  const { listenToGateway } = await import('./gatewayPages');
  const [former, latest] = [jest.fn(), jest.fn()];
  listenToGateway(former);
  listenToGateway(latest);
  // iOS sends no event before this.
  expect(gateway.addListener).toHaveBeenCalledWith('ipay88:success');

  DeviceEventEmitter.emit('ipay88:success', { referenceNo: '1' });
  expect(latest.mock.calls).toEqual([['ipay88:success', { referenceNo: '1' }]]);
  expect(former).not.toHaveBeenCalled();
});

describe('on Android, whose guests come back from the bank’s app', () => {
  let turn: (state: AppStateStatus) => void;
  const payer = jest.fn();

  beforeEach(async () => {
    jest.useFakeTimers();
    payer.mockReset();
    // Has to come before the import: the code decides at load whether to watch `AppState`.
    jest.replaceProperty(Platform, 'OS', 'android');
    // Keeps the listener, so that `turn` can play the app's moves to the background and back.
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
      turn = listener as typeof turn;
      return { remove: () => {} } as never;
    });
    const { listenToGateway, openGateway } = await import('./gatewayPages');
    listenToGateway(payer);
    openGateway({ referenceNo: '1', amount: '20.00' } as PaymentRequest);
    turn('background');
    // Ten minutes in the bank's app: the wait starts only on return, so nothing may be told yet.
    jest.advanceTimersByTime(600_000);
    expect(payer).not.toHaveBeenCalled();
  });
  afterEach(() => jest.useRealTimers());

  it('calls a payment unclear whose page the phone has closed, and still hears that it was made', () => {
    turn('active');
    jest.advanceTimersByTime(10_000);
    expect(payer.mock.calls).toEqual([['unclear', { referenceNo: '1', amount: '20.00' }]]);
    // The request was forgotten when it became unclear, but the listener stays, so a late outcome
    // still arrives.
    DeviceEventEmitter.emit('ipay88:success', { referenceNo: '1' });
    expect(payer).toHaveBeenLastCalledWith('ipay88:success', { referenceNo: '1' });
  });

  it('says nothing of a payment that begins right after a return', async () => {
    DeviceEventEmitter.emit('ipay88:canceled', { referenceNo: '1' });
    payer.mockReset();
    turn('active');
    const { openGateway } = await import('./gatewayPages');
    // Opening clears the timer that the return has just started; otherwise payment 2 would be
    // called unclear after five seconds.
    openGateway({ referenceNo: '2', amount: '20.00' } as PaymentRequest);
    jest.advanceTimersByTime(10_000);
    expect(payer).not.toHaveBeenCalled();
  });

  it('adds nothing to what the gateway tells', () => {
    turn('active');
    // The event clears both the timer and the open request, which leaves this one call.
    DeviceEventEmitter.emit('ipay88:failed', { referenceNo: '1' });
    jest.advanceTimersByTime(10_000);
    expect(payer).toHaveBeenCalledTimes(1);
  });
});
