import type { FraudPreventionValues } from './cards/cardForm';
import type { ApplePayDetails, GooglePayDetails } from './wallets/walletDetails';

/** What VR Payment's form has made of a payment, by card or by PayPal. */
export interface VrPaymentState {
  card?: Record<'bin' | 'expiryMonth' | 'expiryYear' | 'last4', string>;
  paypal?: boolean;
  nameOnCard?: string;
  merchantAccount?: string;
  pspReference?: string;
  saveCard?: boolean;
  /** The id of the stored method that pays; empty when there is none. */
  cardNumber?: string;
}

/** How an order will be paid once the guest confirms the pickup. Never holds a clear card number or code. */
export interface PaymentDetails {
  /** A stored method, or `CASH_ACCOUNT_IDENTIFIER`. */
  accountIdentifier?: string;
  /** A new card as Adyen encrypted it: number, expiry month and year, security code. */
  encryptedCN?: string;
  encryptedEM?: string;
  encryptedEY?: string;
  encryptedSC?: string;
  saveCard?: boolean;
  creditType?: string;
  /** A new card at the card vault. */
  fdNonce?: string;
  fdAccessToken?: string;
  fraudPreventionValues?: FraudPreventionValues;
  applePayDetails?: ApplePayDetails;
  googlePayDetails?: GooglePayDetails;
  state?: VrPaymentState;
}
