import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PaymentDialog } from '../components/dialogs/PaymentDialog';
import { LoaderV2 } from '../components/layout/LoaderV2';
import { type PaymentRequest, UNCLEAR } from '../platform/payment/gatewayPages.types';
import {
  cancelInside,
  finishPayment,
  gatewayAddress,
  readGatewayMessage,
  usePaymentRequest,
} from '../platform/payment/gatewayPages.web';
import { useFramedPage } from '../platform/payment/useFramedPage.web';

const FRAME = 'payment-gateway';
/** How long the gateway may take to say how a payment ended that the guest has closed. */
const GATEWAY_PATIENCE = 10_000;
const RETRY_AFTER = 1_000;

/** The payment gateway's page, over the app. */
export function GatewayPage() {
  const request = usePaymentRequest();
  return request && <OpenPage request={request} />;
}

function OpenPage({ request }: { request: PaymentRequest }) {
  const { t } = useTranslation();
  const { isCancelling, cancel, askAgain } = useCancellation(request);
  const isBroken = useRef(false);
  const frame = useFramedPage({
    onMessage(data) {
      const message = readGatewayMessage(data);
      if (!message) return;
      const [event, result] = message;
      // The guest cancelled nothing when the page broke off.
      if (isBroken.current && event === 'ipay88:canceled')
        finishPayment('ipay88:failed', { ...result, error: '' });
      else finishPayment(event, result);
    },
    onLost() {
      if (!isCancelling) isBroken.current = true;
      cancel();
    },
  });

  return (
    <PaymentDialog title={t('payment_method')} onClose={cancel}>
      {isCancelling && <LoaderV2 />}
      <iframe
        {...frame}
        name={FRAME}
        onLoad={() => {
          frame.onLoad();
          askAgain();
        }}
        title="Payment gateway"
        src={gatewayAddress(request)}
        style={{ flex: 1, width: '100%', border: 0, visibility: isCancelling ? 'hidden' : undefined }}
      />
    </PaymentDialog>
  );
}

/** Only the gateway knows whether it took the money before the guest left: a cancellation is asked for, never assumed. */
function useCancellation(request: PaymentRequest) {
  const [isCancelling, setIsCancelling] = useState(false);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(retry.current), []);

  useEffect(() => {
    if (!isCancelling) return;
    cancelInside(FRAME, request);
    const { referenceNo, amount } = request;
    const timer = setTimeout(() => finishPayment(UNCLEAR, { referenceNo, amount }), GATEWAY_PATIENCE);
    return () => clearTimeout(timer);
  }, [isCancelling, request]);

  return {
    isCancelling,
    cancel: () => setIsCancelling(true),
    /** The answer has come, and was none: the gateway's would have closed the page. */
    askAgain: () => {
      if (isCancelling) retry.current = setTimeout(() => cancelInside(FRAME, request), RETRY_AFTER);
    },
  };
}
