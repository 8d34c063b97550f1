/*
 * Turns the gateway's callback into a promise that a row of steps can await. One ref holds the
 * resolver of the attempt in progress, and the callback takes it out to settle the promise. An
 * outcome that finds no resolver belongs to no waiting attempt; of those, just a paid one is
 * passed on, through `onLatePayment`.
 */
import { useRef } from 'react';
import { chargedAmount, gatewayRequest, useGatewayCharge } from '../../../booking/useGatewayCharge';
import { AppConfig } from '../../../config/appConfig';
import type { PaymentResult } from '../../../platform/payment/paymentGateway';
import { hotelIdOf } from '../../../services/hotelSystem/memberGuest';
import { store } from '../../../store/store';

/** `notOpened`: the request lacked something, so the gateway has taken nothing. */
type CardOutcome = {
  outcome: Parameters<Parameters<typeof useGatewayCharge>[0]>[0] | 'notOpened';
  result: PaymentResult;
};

type CardPayment = { folioId: string; amount: number; paymentId: string; backendUrl: string };

/**
 * Has the gateway take the money and tells how that ended. `onLatePayment` hears of one that was made after the
 * gateway had said otherwise.
 */
export function useCardPayment(onLatePayment: () => void) {
  const settle = useRef<(outcome: CardOutcome) => void>(undefined);

  const { charge, gatewayHandlers } = useGatewayCharge((outcome, result) => {
    const waiting = settle.current;
    // Emptied before the call, so a second report on the same attempt counts as late and can't
    // settle anything twice.
    settle.current = undefined;
    if (waiting) waiting({ outcome, result });
    else if (outcome === 'paid') onLatePayment();
  });

  const payByCard = ({ folioId, amount, paymentId, backendUrl }: CardPayment) =>
    new Promise<CardOutcome>((resolve) => {
      // Has to be in place before `charge` runs, or an outcome reported from within that call
      // would find nobody waiting.
      settle.current = resolve;
      const isOpen = charge(
        gatewayRequest({
          paymentId,
          merchantCode: AppConfig.api.nuvrMerchantCode,
          referenceNo: folioId,
          amount: chargedAmount(amount),
          userName: hotelIdOf(store.getState().user),
          userContact: '0123456789',
          remark: '',
          pCode: '',
          fixPaymentid: '',
          backendUrl,
        }),
      );
      if (isOpen) return;
      settle.current = undefined;
      resolve({ outcome: 'notOpened', result: {} });
    });

  return { payByCard, gatewayHandlers };
}
