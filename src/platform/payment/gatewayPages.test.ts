import { DeviceEventEmitter, NativeModules } from 'react-native';

/** As React Native offers a maker's module: its operations are inherited. */
class Gateway {
  pay() {}
  addListener = jest.fn();
  removeListeners() {}
}

it('hears from the gateway’s kit, and tells the latest payer only', async () => {
  const gateway = new Gateway();
  NativeModules.IPay88 = gateway;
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
