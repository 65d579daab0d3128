/*
 * Builds the text of the loyalty barcode from the card, the service mode and the payment method.
 * The modes and methods are turned into short ids by the tables here, and a part that has no id is
 * left out of the text without failing.
 */
import { ServiceMode } from '@/core/constants/ordering';
import { CardTypes } from '@/core/errors/cardTypes';
import { mapPaymentMethodCardTypes } from '@/payments/model/cards/processorTables';
import type { PaymentMethod } from '@/payments/model/paymentMethod';

export const LoyaltyBarcodePaymentType = {
  KELM_CARD: 'KC',
  APPLE_PAY: 'AP',
  GOOGLE_PAY: 'GP',
  VISA: 'VISA',
  MASTERCARD: 'MC',
  AMEX: 'AMEX',
  DISCOVER: 'DISC',
} as const;

export const LOYALTY_BARCODE_PREPAID_PAYMENT_TYPE_ID = LoyaltyBarcodePaymentType.KELM_CARD;

export const serviceModeLoyaltyBarcodeIds: Partial<Record<ServiceMode, string>> = {
  [ServiceMode.DELIVERY]: 'WL',
  [ServiceMode.EAT_IN]: 'DI',
  [ServiceMode.DRIVE_THRU]: 'DT',
  [ServiceMode.TAKEOUT]: 'TO',
};

const cardsWithId = [CardTypes.AMEX, CardTypes.VISA, CardTypes.MASTERCARD, CardTypes.DISCOVER] as const;

export function getLoyaltyBarcodePaymentTypeId({ fdAccountId, credit, prepaid }: PaymentMethod) {
  // Wallets are tested before the card, because a wallet payment can carry card details too:
  // APPLE_PAY with a VISA card gives AP and not VISA.
  if (fdAccountId === CardTypes.APPLE_PAY) return LoyaltyBarcodePaymentType.APPLE_PAY;
  if (fdAccountId === CardTypes.GOOGLE_PAY) return LoyaltyBarcodePaymentType.GOOGLE_PAY;
  const cardType = credit && mapPaymentMethodCardTypes(credit.cardType);
  const card = cardsWithId.find((known) => known === cardType);
  // The card type doubles as the key of the id table, so a type added to the list above needs an
  // entry there. A JCB card isn't in the list and falls through to the prepaid check.
  if (card) return LoyaltyBarcodePaymentType[card];
  return prepaid ? LOYALTY_BARCODE_PREPAID_PAYMENT_TYPE_ID : null;
}

/** Such as "12345|MA|DT:TO|PT:MC": the card, the mark of the mobile app, the service mode and how it is paid. */
export function buildLoyaltyBarcode(
  cardBarcode: string | null | undefined,
  serviceMode: ServiceMode | null,
  paymentMethod?: PaymentMethod,
) {
  if (!cardBarcode) return '';
  const modeId = serviceMode && serviceModeLoyaltyBarcodeIds[serviceMode];
  const paymentId = paymentMethod && getLoyaltyBarcodePaymentTypeId(paymentMethod);
  // CURBSIDE has no id, so without a payment method the result is "12345|MA".
  return [cardBarcode, 'MA', modeId && `DT:${modeId}`, paymentId && `PT:${paymentId}`]
    .filter(Boolean)
    .join('|');
}
