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

/** What the chain's servers get to see of a new card: never its number or code, but what its processor made of them. */
export async function buildAddCreditAccountInput(
  card: CardRecord,
  { processor, orbitalEncryptionResult, tokenize }: Protection,
): Promise<AddCreditAccountInput> {
  const { billingAddress, cardType, cardNumber, expiryDate, securityCode } = card;
  const holder = { billingAddress, cardType, fullName: card.nameOnCard };
  if (processor === 'ADYEN') {
    // Adyen's fields encrypt as the guest types. What they haven't encrypted must not leave the phone.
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
