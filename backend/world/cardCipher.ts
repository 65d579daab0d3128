import { constants, generateKeyPairSync, type KeyPairKeyObjectResult, privateDecrypt } from 'node:crypto';

let pair: KeyPairKeyObjectResult | undefined;

/** The card processors' key. Making one takes a moment, so it is made when first needed and outlives resets. */
export function getCardKeys() {
  pair ??= generateKeyPairSync('rsa', { modulusLength: 2048 });
  return pair;
}

const PADDINGS = {
  pkcs1: { padding: constants.RSA_PKCS1_PADDING },
  oaep: { padding: constants.RSA_PKCS1_OAEP_PADDING, oaepHash: 'sha512' },
};

/** Nothing, or noise, for what wasn't encrypted with this key and padding. */
export function decrypt(base64: string, scheme: keyof typeof PADDINGS): string | undefined {
  try {
    const key = { key: getCardKeys().privateKey, ...PADDINGS[scheme] };
    return privateDecrypt(key, Buffer.from(base64, 'base64')).toString();
  } catch {
    return undefined;
  }
}
