import type { FraudPreventionValues } from './cards/cardForm';
import type { ApplePayDetails, GooglePayDetails } from './wallets/walletDetails';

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
  /** VR Payment's state of the payment. */
  state?: string;
}
