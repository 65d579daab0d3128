/*
 * Turns a readable card into one whose number, expiry and security code are RSA ciphertext, and
 * passes on the stored prepaid card functions. The key arrives as bare base64, gets its PEM marker
 * lines here, and one closure then encrypts field by field.
 */
import type { CardRecord } from './cardRecord';

export { getStoredPrepaidCard, storePrepaidCard } from '../storedPrepaidCard';

const PKCS1_ALGORITHM = 'RSA/NONE/PKCS1Padding';

interface EncryptionRequest {
  credit: CardRecord;
  /** Without its marker lines. */
  fdPublicKey: string;
  algorithm?: string | null;
  /** Leaves the expiry readable. */
  isUsingTokenEx?: boolean;
}

/** The card with its number, expiry and security code encrypted for the vault. */
export async function encryptCredit({
  credit,
  fdPublicKey,
  algorithm,
  isUsingTokenEx = false,
}: EncryptionRequest): Promise<CardRecord> {
  const { rsaEncrypt } = await import('@/platform/crypto/rsa');
  const pem = `-----BEGIN PUBLIC KEY-----\n${fdPublicKey}\n-----END PUBLIC KEY-----`;
  // A missing or empty algorithm counts as PKCS1; any other name, such as "RSA/ECB/OAEP", selects
  // OAEP.
  const isPkcs1 = !algorithm || algorithm === PKCS1_ALGORITHM;
  const encrypt = (text: string) =>
    isPkcs1 ? rsaEncrypt(text, pem, 'PKCS1') : `ENC_[${rsaEncrypt(text, pem, 'OAEP_SHA512')}]`;
  const encryptDate = (text: string) => (isUsingTokenEx ? text : encrypt(text));

  const { cardNumber, expiryDate, securityCode } = credit;
  // Name, brand and billing address stay readable. An empty security code becomes null instead of
  // an encrypted empty text.
  return {
    ...credit,
    cardNumber: encrypt(cardNumber),
    expiryDate: expiryDate
      ? { month: encryptDate(expiryDate.month), year: encryptDate(expiryDate.year) }
      : null,
    securityCode: securityCode ? encrypt(securityCode) : null,
  };
}
