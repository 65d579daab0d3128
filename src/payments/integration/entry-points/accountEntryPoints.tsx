/*
 * Connects the account screens and card modals to the payment integrations that have them. Each
 * mapping is partial: an integration without an entry has no such screen. Four entry points hand
 * their mapping and the caller's fallback to the shared `EntryPoint`, which makes the choice. The
 * modal for adding a credit card looks up its own mapping instead, after asking for the
 * configuration itself.
 */
import { usePaymentConfigQuery } from '@/api/gateway/generated/payments.hooks';
import { logFailure } from '@/core/logging/logFailure';
import { MethodsFailure } from '../../components/MethodsFailure';
import { FirstDataPaymentMethods, OrbitalPaymentMethods } from '../account/PaymentMethods';
import {
  FirstDataAddCreditCardModal,
  OrbitalAddCreditCardModal,
  WorldPayAddCreditCardModal,
} from '../modals/addCreditCardModals';
import {
  AddGiftCardModal as FirstDataAddGiftCard,
  SuccessTransferGiftCardModal as FirstDataSuccessTransferGiftCard,
  TransferGiftCardModal as FirstDataTransferGiftCard,
} from '../modals/giftCardModals';
import { PaymentIntegrationType } from '../model/integrationType';
import { EntryPoint, type EntryPointProps, type IntegrationMapping } from './EntryPoint';

const { FIRSTDATA, ORBITAL, WORLDPAY } = PaymentIntegrationType;

export const paymentMethodIntegrationMapping: IntegrationMapping = {
  [FIRSTDATA]: FirstDataPaymentMethods,
  [ORBITAL]: OrbitalPaymentMethods,
};
export const addGiftCardIntegrationMapping: IntegrationMapping = { [FIRSTDATA]: FirstDataAddGiftCard };
export const transferGiftCardIntegrationMapping: IntegrationMapping = {
  [FIRSTDATA]: FirstDataTransferGiftCard,
};
export const successTransferGiftCardIntegrationMapping: IntegrationMapping = {
  [FIRSTDATA]: FirstDataSuccessTransferGiftCard,
};
/**
 * The one mapping here with a `WORLDPAY` entry. It isn't exported, and
 * `AddCreditCardModalEntryPoint` reads it directly.
 */
const addCreditCardModals: IntegrationMapping = {
  [FIRSTDATA]: FirstDataAddCreditCardModal,
  [ORBITAL]: OrbitalAddCreditCardModal,
  [WORLDPAY]: WorldPayAddCreditCardModal,
};

export const PaymentMethodEntryPoint = ({ fallback }: EntryPointProps) => (
  <EntryPoint mapping={paymentMethodIntegrationMapping} props={{}} fallback={fallback} />
);

export const AddGiftCardEntryPoint = ({ fallback }: EntryPointProps) => (
  <EntryPoint mapping={addGiftCardIntegrationMapping} props={{}} fallback={fallback} />
);

export const TransferGiftCardEntryPoint = ({ fallback }: EntryPointProps) => (
  <EntryPoint mapping={transferGiftCardIntegrationMapping} props={{}} fallback={fallback} />
);

export const SuccessTransferGiftCardEntryPoint = ({ fallback }: EntryPointProps) => (
  <EntryPoint mapping={successTransferGiftCardIntegrationMapping} props={{}} fallback={fallback} />
);

/** Asks with the query that needs no sign-in, and draws nothing until that has answered. */
export function AddCreditCardModalEntryPoint() {
  const { data, loading, refetch } = usePaymentConfigQuery({});
  const integration = data?.paymentConfig?.frontendIntegration;
  // Stays undefined both when no integration is known and when the known one has no modal. Either
  // way the code falls through to the lines below.
  const AddCreditCardModal = integration && addCreditCardModals[integration];
  if (AddCreditCardModal) return <AddCreditCardModal />;
  // The catch logs a failed retry, so that the rejected promise doesn't go unhandled.
  const retry = () => refetch().catch(logFailure('The payment configuration could not be read'));
  // Once loading is over, a failed query and an integration without a modal look the same to the
  // guest: both offer the retry.
  return loading ? null : <MethodsFailure onRetry={retry} />;
}
