/*
 * Drives the gateway hook through its handlers alone and checks which outcomes reach the callback.
 */
import { renderHook } from '@testing-library/react-native';
import { gatewayRequest, useGatewayCharge } from './useGatewayCharge';

// No field counts as missing, so `charge` accepts the empty ones, and `Pay` opens nothing.
jest.mock('../platform/payment/paymentGateway', () => ({ missingFields: () => [], Pay: jest.fn() }));

it('tells each payment once, and one that was made after all', () => {
  const onOutcome = jest.fn();
  const { result } = renderHook(() => useGatewayCharge(onOutcome));
  const { charge, gatewayHandlers } = result.current;
  charge(
    gatewayRequest({
      merchantCode: 'M1',
      referenceNo: '1',
      amount: '1.00',
      userName: '',
      pCode: '',
      backendUrl: '',
    }),
  );
  // Cancelled is told, failed is dropped because an outcome is already known, the first paid still
  // gets through and the second is dropped.
  gatewayHandlers.cancelNotify({ referenceNo: '1' });
  gatewayHandlers.failedNotify({ referenceNo: '1' });
  gatewayHandlers.successNotify({ referenceNo: '1' });
  gatewayHandlers.successNotify({ referenceNo: '1' });
  expect(onOutcome.mock.calls.map(([outcome]) => outcome)).toEqual(['cancelled', 'paid']);
});
