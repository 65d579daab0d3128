/*
 * Pays for an order with a card typed in now or with one stored earlier. Each hook builds the
 * `payment` part of a commit request in the shape of its processor and leaves the sending to
 * `useCommitOrder`. A typed card is first made unreadable, as a FirstData token or an Orbital
 * encrypted payload. A stored card needs just its identifier.
 */
import { useConfigValue } from '@/core/config/useConfigValue';
import { useAuthContext } from '@/identity/authContext';
import {
  ensureSafetechConfig,
  type OrbitalEncryptionResult,
  type SafetechConfig,
} from '../../model/cards/safetech';
import type { CreditCardFormValues } from '../model/cardForm';
import { buildEncryptedPayload } from '../model/cardInputs';
import type { CommitRequest, OrderInformation } from '../model/commitPayload';
import { useCommitOrder } from './useCommitOrder';
import { useFirstDataToken } from './useFirstDataToken';

export interface OneTimePayment {
  creditCardFormValues: CreditCardFormValues;
  orderInformation: OrderInformation;
}

/**
 * The caller can't pass `payment`, because `useVaultedPayment` builds it from the identifier.
 */
export interface VaultedPayment extends Omit<CommitRequest, 'payment'> {
  accountIdentifier: string;
}

export function useFirstDataOneTimePaymentMethod(orxOrderId: string) {
  const { handleCommitOrder } = useCommitOrder(orxOrderId);
  const tokenize = useFirstDataToken();
  async function requestOneTimePayment({ creditCardFormValues: values, orderInformation }: OneTimePayment) {
    // Awaited before the commit, so a card that gets no token leaves the order uncommitted.
    const { token, accessToken } = await tokenize(values);
    const firstDataInput = { fdAccessToken: accessToken, fdNonce: token };
    const payment = { firstDataInput, fullName: values.nameOnCard };
    return handleCommitOrder({ cardBrand: values.cardBrand, orderInformation, payment });
  }
  return { requestOneTimePayment };
}

export function useOrbitalOneTimePayment(orxOrderId: string) {
  const { handleCommitOrder } = useCommitOrder(orxOrderId);
  const config = useConfigValue<Partial<SafetechConfig> | null>({ key: 'orbital', defaultValue: null });
  async function requestOneTimePayment({
    creditCardFormValues: values,
    encryptionData,
    orderInformation,
  }: OneTimePayment & { encryptionData: OrbitalEncryptionResult }) {
    // The configuration may be null or incomplete by its type. This call has to come before
    // `pieFormat` is read below.
    ensureSafetechConfig(config);
    const encryptedPayload = buildEncryptedPayload(values, encryptionData, config.pieFormat);
    // A one-time card is marked as not to be saved.
    const payment = {
      orbitalInput: { encryptedPayload, savePaymentMethod: false },
      fullName: values.nameOnCard,
    };
    return handleCommitOrder({ cardBrand: values.cardBrand, orderInformation, payment });
  }
  return { requestOneTimePayment };
}

function useVaultedPayment(orxOrderId: string, field: 'firstDataInput' | 'orbitalInput') {
  const { handleCommitOrder } = useCommitOrder(orxOrderId);
  // Taken from the signed-in user, and empty when there is none.
  const fullName = useAuthContext().user?.details.name ?? '';
  // `field` becomes the key: with 'orbitalInput' and the account 'a1', the payment holds
  // `orbitalInput: { accountIdentifier: 'a1' }`. The identifier is taken out of the request, so it
  // travels inside the payment alone.
  const requestVaultedPayment = ({ accountIdentifier, ...request }: VaultedPayment) =>
    handleCommitOrder({ ...request, payment: { [field]: { accountIdentifier }, fullName } });
  return { requestVaultedPayment };
}

export const useFirstDataVaultedPayment = (orxOrderId: string) =>
  useVaultedPayment(orxOrderId, 'firstDataInput');

export const useOrbitalVaultedPayment = (orxOrderId: string) => useVaultedPayment(orxOrderId, 'orbitalInput');
