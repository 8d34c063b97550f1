import { requireOptionalNativeModule } from 'expo';
import { DeviceEventEmitter, NativeEventEmitter, type NativeModule, Platform } from 'react-native';
import {
  GATEWAY_EVENTS,
  type GatewayListener,
  type PaymentRequest,
  type PaymentResult,
} from './gatewayPages.types';

/** The gateway's own kit, which covers the app with its pages. */
type GatewayModule = NativeModule & { pay: (request: PaymentRequest) => unknown };

const findGateway = () => requireOptionalNativeModule<GatewayModule>('IPay88');

let listener: GatewayListener | undefined;

/** Takes the gateway's events from whoever had them. */
export function listenToGateway(next: GatewayListener) {
  listener = next;
  const gateway = findGateway();
  if (!gateway) return;
  const source = Platform.OS === 'android' ? DeviceEventEmitter : new NativeEventEmitter(gateway);
  for (const event of GATEWAY_EVENTS) {
    source.removeAllListeners(event);
    source.addListener(event, (result: PaymentResult) => listener?.(event, result ?? {}));
  }
}

export function leaveGateway(former: GatewayListener) {
  if (listener === former) listener = undefined;
}

export function openGateway(request: PaymentRequest): unknown {
  const gateway = findGateway();
  if (gateway) return gateway.pay(request);
  // No event would ever come, and the payer would wait for one.
  const { referenceNo, amount } = request;
  setTimeout(() => listener?.('ipay88:failed', { referenceNo, amount, error: '' }));
}
