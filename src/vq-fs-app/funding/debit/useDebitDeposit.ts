import { useState } from 'react';
import { CardRefusal, confirmPayment } from '@/platform/services/cardPayments';
import { accepted } from '@/vq-fs-app/api/answers';
import { postPaymentIntentRequest } from '@/vq-fs-app/api/banking/funding';
import { findIdInDoubt, forgetIdInDoubt, keyOfPayment, noteIdInDoubt } from '@/vq-fs-app/api/paymentsInDoubt';
import { newRequestId } from '@/vq-fs-app/api/sendOnce';
import type { DebitDeposit } from '@/vq-fs-app/api/table/banking/funding';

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
      const { clientSecret } = await accepted(postPaymentIntentRequest(accountId, deposit, idInDoubt));
      const { status } = await confirmPayment(clientSecret).catch(() => confirmPayment(clientSecret));
      await settle();
      return { status, wasRepeat: earlierId !== undefined };
    } catch (error) {
      if (error instanceof CardRefusal) await settle();
      throw error;
    }
  };
}

/**
 * An intent is charged once at most, and one request id always gives the same intent. So the id is kept until the
 * outcome is known, also when the guest closes the sheet and starts over.
 */
export const useDebitDeposit = () => useState(createDepositor)[0];
