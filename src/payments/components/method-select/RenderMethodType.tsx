/*
 * Picks the words for a payment method by the kind of account it holds and leaves colour and
 * layout to the shared text components. Credit is looked at first, then prepaid, cash and PayPal,
 * and a method with none of them renders nothing.
 */
import { mapPaymentMethodCardTypes } from '../../model/cards/processorTables';
import {
  CARD_ALIAS_TRANSLATION_ID,
  getBalanceFromPaymentMethods,
  isApplePay,
  isGooglePay,
  type PaymentMethod,
} from '../../model/paymentMethod';
import { BalanceWords, CardWords, type Look, MethodName } from './methodWords';

type MethodProps = Look & { method: PaymentMethod };

export const CashMethod = (look: Look) => <MethodName {...look} id="payWithCash" />;
export const PayPalMethod = (look: Look) => <MethodName {...look} id="payWithPayPal" />;

/**
 * The default of one line applies when this is used by itself. A payment row passes its own value,
 * so a `false` from there wins.
 */
export const PrepaidMethodBalance = ({ method, isDisabled, fullWidthDescription = true }: MethodProps) => (
  <BalanceWords
    alias={CARD_ALIAS_TRANSLATION_ID}
    balance={getBalanceFromPaymentMethods(method)}
    {...{ isDisabled, fullWidthDescription }}
  />
);

/** The words of a method's row. */
export function RenderMethodType({ method, ...look }: MethodProps) {
  const { credit, prepaid, cash, paypal } = method;
  if (!credit) {
    if (prepaid) return <PrepaidMethodBalance method={method} {...look} />;
    if (cash) return <CashMethod {...look} />;
    return paypal ? <PayPalMethod {...look} /> : null;
  }
  // Wallets arrive as credit with a card type of their own. They must be caught before the brand
  // is looked up, or they would be worded like a card, with digits and an expiry.
  if (isApplePay(credit.cardType)) return <MethodName {...look} id="applePay" />;
  if (isGooglePay(credit.cardType)) return <MethodName {...look} id="googlePay" />;
  const brand = mapPaymentMethodCardTypes(credit.cardType);
  return <CardWords {...look} brand={brand} lastDigits={credit.alias ?? ''} expiry={credit} />;
}
