import type { AddCreditAccountInput, PaymentProcessor } from '@/api/main/generated/schema';
import type { CardRecord } from './cardRecord';
import { ORXPaymentError } from './cardVault';
import type { OrbitalEncryptionResult } from './safetech';

interface Protection {
  processor: PaymentProcessor | undefined;
  orbitalEncryptionResult?: OrbitalEncryptionResult;
  /** Takes the card to the vault. */
  tokenize: (card: CardRecord) => Promise<{ fdNonce: string; fdAccessToken: string }>;
}

/**
 * Builds the request that stores a card. It contains the processor's token or the encrypted card, never the number or
 * code itself.
 */
export async function buildAddCreditAccountInput(
  card: CardRecord,
  { processor, orbitalEncryptionResult, tokenize }: Protection,
): Promise<AddCreditAccountInput> {
  const { billingAddress, cardType, cardNumber, expiryDate, securityCode } = card;
  const holder = { billingAddress, cardType, fullName: card.nameOnCard };
  if (processor === 'ADYEN') {
    // Adyen's input fields encrypt the number. A number of plain digits isn't encrypted and must not be sent.
    if (/^\d+$/.test(cardNumber)) throw new Error(ORXPaymentError.TOKENIZATION_FAILURE);
    const adyenCard = {
      encryptedCardNumber: cardNumber,
      encryptedExpiryMonth: expiryDate?.month,
      encryptedExpiryYear: expiryDate?.year,
      encryptedSecurityCode: securityCode,
    };
    return { ...holder, adyenCard };
  }

  const readable = {
    ...holder,
    ccBin: cardNumber.slice(0, 6),
    ccLast4: cardNumber.slice(-4),
    expiryMonth: expiryDate?.month,
    expiryYear: expiryDate?.year,
  };
  if (processor === 'ORBITAL') {
    if (!orbitalEncryptionResult) throw new Error(ORXPaymentError.TOKENIZATION_FAILURE);
    return { ...readable, orbitalCard: orbitalEncryptionResult };
  }
  const nonce = await tokenize(card).catch((cause) => {
    throw new Error(ORXPaymentError.TOKENIZATION_FAILURE, { cause });
  });
  return { ...readable, ...nonce };
}
