import { AppState, Platform } from 'react-native';
import { findClassicModule } from '../classicModule';
import {
  GATEWAY_EVENTS,
  type GatewayListener,
  type PaymentRequest,
  type PaymentResult,
  UNCLEAR,
} from './gatewayPages.types';

/** The gateway's own kit, which covers the app with its pages. */
const gateway = findClassicModule<{ pay: (request: PaymentRequest) => unknown }>('IPay88');

/** How long the gateway may take to tell the outcome once the app is in front again. */
const PATIENCE = 5_000;

let listener: GatewayListener | undefined;
let openRequest: PaymentRequest | undefined;
let silence: ReturnType<typeof setTimeout> | undefined;

for (const event of GATEWAY_EVENTS)
  gateway?.listen(event, (result: PaymentResult | null) => {
    openRequest = undefined;
    clearTimeout(silence);
    listener?.(event, result ?? {});
  });

/**
 * On Android the gateway's page covers the app's, and is closed without an event when the guest returns from the
 * bank's app by this app's icon. The gateway may still tell of the payment later.
 */
function endInSilence() {
  if (!openRequest) return;
  const { referenceNo, amount } = openRequest;
  openRequest = undefined;
  listener?.(UNCLEAR, { referenceNo, amount });
}

if (Platform.OS === 'android')
  AppState.addEventListener('change', (state) => {
    clearTimeout(silence);
    if (state === 'active') silence = setTimeout(endInSilence, PATIENCE);
  });

/** Takes the gateway's events from whoever had them. */
export function listenToGateway(next: GatewayListener) {
  listener = next;
}

export function leaveGateway(former: GatewayListener) {
  if (listener === former) listener = undefined;
}

export function openGateway(request: PaymentRequest): unknown {
  if (gateway) {
    // Of the app's last return to the front, which says nothing of this payment.
    clearTimeout(silence);
    openRequest = request;
    return gateway.module.pay(request);
  }
  // No event would ever come, and the payer would wait for one.
  const { referenceNo, amount } = request;
  setTimeout(() => listener?.('ipay88:failed', { referenceNo, amount, error: '' }));
}
