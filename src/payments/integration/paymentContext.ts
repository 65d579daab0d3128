import { createContext, useContext } from 'react';
import type { OrbitalEncryptionResult } from '../model/cards/safetech';
import type { CreditCardFormValues } from './model/cardForm';
import type { OrderInformation } from './model/commitPayload';
import type { PaymentIntegrationType } from './model/integrationType';
import type { PaymentMethod } from './model/methods';

export interface PaymentContextValue {
  loading: boolean;
  paymentIntegration: PaymentIntegrationType | undefined;
  reloadIntegration: () => void;
  selectedPaymentMethod: PaymentMethod | undefined;
  setSelectedPaymentMethod: (method: PaymentMethod | undefined) => void;
  /** The cents that go onto the chosen gift card first, for the button that places the order. */
  reloadAmount: number;
  setReloadAmount: (cents: number) => void;
  /** These three are those of the last attempt to pay. */
  creditCardFormValues: CreditCardFormValues | undefined;
  setCreditCardFormValues: (values: CreditCardFormValues | undefined) => void;
  encryptionResult: OrbitalEncryptionResult | null;
  setEncryptionResult: (result: OrbitalEncryptionResult | null) => void;
  orderInformation: OrderInformation | undefined;
  setOrderInformation: (information: OrderInformation | undefined) => void;
}

/** Empty outside `PaymentProvider`, which stands around the payment step only. */
export const PaymentContext = createContext({} as PaymentContextValue);

export const usePaymentContext = () => useContext(PaymentContext);
