import { useSyncExternalStore } from 'react';
import { BuildConfig } from '../../config/buildConfig';
import {
  GATEWAY_EVENTS,
  type GatewayEvent,
  type GatewayListener,
  type PaymentRequest,
  type PaymentResult,
} from './gatewayPages.types';

/* The gateway's kit exists for phones only. In browsers its page opens in a frame over the app. */

let listener: GatewayListener | undefined;
let openRequest: PaymentRequest | undefined;
const watchers = new Set<() => void>();

function showPage(request: PaymentRequest | undefined) {
  openRequest = request;
  for (const watcher of watchers) watcher();
}

function watch(watcher: () => void) {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

/** Takes the gateway's events from whoever had them. */
export function listenToGateway(next: GatewayListener) {
  listener = next;
}

/** Nobody waits for the payment any more, so its page closes too. */
export function leaveGateway(former: GatewayListener) {
  if (listener !== former) return;
  listener = undefined;
  showPage(undefined);
}

export const openGateway = (request: PaymentRequest) => showPage(request);

/** Ends the payment in front. */
export const finishPayment: GatewayListener = (event, result) => {
  showPage(undefined);
  listener?.(event, result);
};

export const usePaymentRequest = () => useSyncExternalStore(watch, () => openRequest);

export const gatewayAddress = (request: PaymentRequest) =>
  `${BuildConfig.API_BASE_URL}/gateway/pay?${new URLSearchParams(request)}`;

/**
 * Asks the gateway to cancel, in the frame that shows its page. It may have taken the money a moment before; its
 * message then says so.
 */
export function cancelInside(frame: string, request: PaymentRequest) {
  const form = document.createElement('form');
  Object.assign(form, { method: 'post', action: `${BuildConfig.API_BASE_URL}/gateway/pay`, target: frame });
  for (const [name, value] of Object.entries({ request: JSON.stringify(request), outcome: 'canceled' })) {
    const field = document.createElement('input');
    Object.assign(field, { type: 'hidden', name, value });
    form.append(field);
  }
  document.body.append(form);
  form.submit();
  form.remove();
}

/** Reads a message to the window as one of the gateway's events. */
export function readGatewayMessage(data: unknown): [GatewayEvent, PaymentResult] | undefined {
  const { event, result } = (data ?? {}) as { event?: GatewayEvent; result?: PaymentResult };
  return event && GATEWAY_EVENTS.includes(event) ? [event, result ?? {}] : undefined;
}
