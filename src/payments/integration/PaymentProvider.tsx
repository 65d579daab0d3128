/*
 * Shares the state of the payment step with the components below it: the chosen method, the card
 * form's values, the encryption result, the order and the reload amount. They are joined with what
 * `usePaymentIntegration` returns into one context value. Only the chosen method is also kept
 * outside this component.
 */
import { type PropsWithChildren, useState } from 'react';
import type { OrbitalEncryptionResult } from '../model/cards/safetech';
import { usePaymentContext as useMainPaymentContext } from '../paymentContext';
import { usePaymentIntegration } from './hooks/usePaymentIntegration';
import type { CreditCardFormValues } from './model/cardForm';
import type { OrderInformation } from './model/commitPayload';
import type { PaymentMethod } from './model/methods';
import { keepOrderChoice, recallOrderChoice } from './model/orderChoice';
import { PaymentContext } from './paymentContext';

/** Holds what the guest has chosen on the payment step. Needs the GraphQL client and a signed-in guest. */
export function PaymentProvider({ children }: PropsWithChildren) {
  const integration = usePaymentIntegration();
  const { checkoutPaymentMethodId } = useMainPaymentContext();
  // Recalled on the first render only. A later change of `checkoutPaymentMethodId` doesn't replace
  // the selection.
  const [selectedPaymentMethod, select] = useState(() => recallOrderChoice(checkoutPaymentMethodId));
  const [creditCardFormValues, setCreditCardFormValues] = useState<CreditCardFormValues>();
  const [encryptionResult, setEncryptionResult] = useState<OrbitalEncryptionResult | null>(null);
  const [orderInformation, setOrderInformation] = useState<OrderInformation>();
  const [reloadAmount, setReloadAmount] = useState(0);
  // Each choice has to go through here. Calling `select` alone would change the screen but leave
  // the older choice to be recalled by the next provider.
  const setSelectedPaymentMethod = (method: PaymentMethod | undefined) => {
    keepOrderChoice(method);
    select(method);
  };
  const value = {
    ...integration,
    reloadAmount,
    setReloadAmount,
    selectedPaymentMethod,
    setSelectedPaymentMethod,
    creditCardFormValues,
    setCreditCardFormValues,
    encryptionResult,
    setEncryptionResult,
    orderInformation,
    setOrderInformation,
  };
  return <PaymentContext value={value}>{children}</PaymentContext>;
}
