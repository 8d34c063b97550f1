import { NavigationContainerRefContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { useOpenPage } from '../../utils/waiting/useOpenPage';
import { leaveGateway, listenToGateway, openGateway } from './gatewayPages';
import { type GatewayListener, type PaymentRequest, type PaymentResult, UNCLEAR } from './gatewayPages.types';

export type { PaymentRequest, PaymentResult } from './gatewayPages.types';

/*
 * The one way to the payment gateway, for every screen that takes a payment. The gateway covers the app with
 * its own pages, and tells the outcome by an event only.
 */

const REQUIRED = [
  'merchantCode',
  'referenceNo',
  'amount',
  'currency',
  'productDescription',
  'userName',
  'userEmail',
  'country',
  'backendUrl',
] as const;

/** The required fields that a request lacks, in their order. */
export const missingFields = (request: PaymentRequest) =>
  REQUIRED.filter((name) => request[name] === undefined || request[name] === '');

/**
 * Opens the gateway. Place an `IPay` first, and wait for one of its events. A request that lacks a
 * field opens nothing: the answer then names what is missing, and no event follows.
 */
export function Pay(request: PaymentRequest): unknown {
  const missing = missingFields(request);
  if (missing.length === 0) return openGateway(request);
  return Object.fromEntries(missing.map((name) => [name, `\`${name}\` is required`]));
}

/** The amount of a payment's result, which comes percent-encoded with commas; NaN when there is none. */
export function readGatewayAmount(text = ''): number {
  const decoded = text.replace(/%([\da-f]{2})/gi, (_, code) =>
    String.fromCharCode(Number.parseInt(code, 16)),
  );
  return Number.parseFloat(decoded.replaceAll(',', ''));
}

/** `unclearNotify` hears of a payment that may have been made: never show it as failed. */
export type PaymentHandlers = Record<
  'successNotify' | 'failedNotify' | 'cancelNotify' | 'unclearNotify',
  (result: PaymentResult) => void
>;

const HANDLERS = {
  'ipay88:success': 'successNotify',
  'ipay88:failed': 'failedNotify',
  'ipay88:canceled': 'cancelNotify',
  [UNCLEAR]: 'unclearNotify',
} as const;

/**
 * Draws nothing, and hands the gateway's events to its screen. Only the bridge that was placed last hears
 * them. It goes on hearing them while a loader takes its place, until its screen has closed.
 */
export function IPay(handlers: PaymentHandlers) {
  const latest = useRef(handlers);
  latest.current = handlers;
  const root = useContext(NavigationContainerRefContext);
  const isPageOpen = useOpenPage();

  useEffect(() => {
    const listener: GatewayListener = (event, result) => latest.current[HANDLERS[event]](result);
    listenToGateway(listener);
    if (!root) return () => leaveGateway(listener);
    const stopWatching = root.addListener('state', () => {
      if (isPageOpen()) return;
      leaveGateway(listener);
      stopWatching();
    });
  }, [root, isPageOpen]);

  return null;
}
