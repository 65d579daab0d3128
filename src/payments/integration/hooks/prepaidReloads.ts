/*
 * Puts money on a prepaid card, paid by a card typed in now or by a stored one. Both hooks build
 * an input and send it through `useSendReload`, which runs the mutation under `trackReload`. The
 * typed card needs a token first, and the caller can still stop the charge after that wait.
 */
import { useReloadPrepaidMutation } from '@/api/gateway/generated/payments.hooks';
import type { ReloadPrepaidInput } from '@/api/gateway/generated/schema';
import { trackReload } from '../../model/sentReload';
import type { CreditCardFormValues } from '../model/cardForm';
import { buildReloadPrepaidInput, buildVaultedReloadInput, type ReloadRequest } from '../model/reload';
import { useFirstDataToken } from './useFirstDataToken';
import { useMethodsRefetch } from './useMethodsRefetch';

export function useSendReload() {
  const [mutate] = useReloadPrepaidMutation(useMethodsRefetch());
  // The mutation is passed as a function, so `trackReload` gets the amount before anything is
  // sent. Null data becomes undefined.
  return async (input: ReloadPrepaidInput) =>
    (await trackReload(() => mutate({ variables: { input } }), input.amount)).data ?? undefined;
}

export function useFirstDataOneTimePrepaidReload() {
  const sendReload = useSendReload();
  const tokenize = useFirstDataToken();
  async function requestOneTimePrepaidReload({
    mayCharge = () => true,
    ...request
  }: ReloadRequest & {
    creditCardFormValues: CreditCardFormValues;
    /** Asked when the card has got its token, which may take long. If it says no, nothing is sent. */
    mayCharge?: () => boolean;
  }) {
    const token = await tokenize(request.creditCardFormValues);
    const { billingCountry } = request.creditCardFormValues;
    // Undefined can mean that the charge was stopped or that the answer had no data, so callers
    // can't tell the two apart by it.
    return mayCharge() ? sendReload(buildReloadPrepaidInput(request, token, billingCountry)) : undefined;
  }
  return { requestOneTimePrepaidReload };
}

export function useFirstDataVaultedPrepaidReload() {
  const sendReload = useSendReload();
  const requestVaultedPrepaidReload = (request: ReloadRequest & { storedPaymentMethodId: string }) =>
    sendReload(buildVaultedReloadInput(request, request.storedPaymentMethodId));
  return { requestVaultedPrepaidReload };
}
