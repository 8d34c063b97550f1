import { findClassicModule } from '../classicModule';
import {
  GATEWAY_EVENTS,
  type GatewayListener,
  type PaymentRequest,
  type PaymentResult,
} from './gatewayPages.types';

/** The gateway's own kit, which covers the app with its pages. */
const gateway = findClassicModule<{ pay: (request: PaymentRequest) => unknown }>('IPay88');

let listener: GatewayListener | undefined;

for (const event of GATEWAY_EVENTS)
  gateway?.listen(event, (result: PaymentResult | null) => listener?.(event, result ?? {}));

/** Takes the gateway's events from whoever had them. */
export function listenToGateway(next: GatewayListener) {
  listener = next;
}

export function leaveGateway(former: GatewayListener) {
  if (listener === former) listener = undefined;
}

export function openGateway(request: PaymentRequest): unknown {
  if (gateway) return gateway.module.pay(request);
  // No event would ever come, and the payer would wait for one.
  const { referenceNo, amount } = request;
  setTimeout(() => listener?.('ipay88:failed', { referenceNo, amount, error: '' }));
}
