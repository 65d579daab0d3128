import { useState } from 'react';
import { CardRefusal, confirmPayment } from '@/platform/services/cardPayments';
import { statusOf } from '../../api/answers';
import { postPaymentIntentRequest } from '../../api/banking/funding';
import { findIdInDoubt, forgetIdInDoubt, keyOfPayment, noteIdInDoubt } from '../../api/paymentsInDoubt';
import { newRequestId, sendOnce } from '../../api/sendOnce';
import type { DebitDeposit } from '../../api/table/banking/funding';

/** No money has moved. After any other failure it may have. */
export const isRefusedDeposit = (error: unknown) =>
  error instanceof CardRefusal || (statusOf(error) ?? 500) < 500;

function createDepositor() {
  /** Kept in memory too, in case the device's store is full. */
  let idInDoubt: string | undefined;

  return async (accountId: string, deposit: DebitDeposit) => {
    const key = keyOfPayment({ accountId, ...deposit });
    const earlierId = idInDoubt ?? (await findIdInDoubt(key));
    idInDoubt = earlierId ?? newRequestId();
    await noteIdInDoubt(key, idInDoubt);
    const settle = () => {
      idInDoubt = undefined;
      return forgetIdInDoubt(key);
    };

    try {
      const post = (requestId: string) => postPaymentIntentRequest(accountId, deposit, requestId);
      const { clientSecret } = await sendOnce(idInDoubt, post, earlierId !== undefined);
      const { status } = await confirmPayment(clientSecret).catch(() => confirmPayment(clientSecret));
      await settle();
      return { status, wasRepeat: earlierId !== undefined };
    } catch (error) {
      if (isRefusedDeposit(error)) await settle();
      throw error;
    }
  };
}

/**
 * Makes sure that a card is charged only once. A request id always leads to the same payment intent, so it is kept
 * until the outcome is known, even if the guest closes the sheet and starts again.
 */
export const useDebitDeposit = () => useState(createDepositor)[0];
