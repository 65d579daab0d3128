/*
 * Exchanges a card's details for a token with one signed request to WorldPay. `getLowValueToken`
 * builds the body, has it signed together with a new timestamp and nonce, and posts it to the base
 * address for the environment. What is signed must match what is sent, so path, timestamp, nonce
 * and body each come from one value used for both. An answer counts only if the HTTP status is a
 * success and its own status code is the accepted one.
 */
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { randomUUID } from 'expo-crypto';
import { isLocalDev } from '@/core/config/environment';
import { now } from '@/core/time/clock';
import { fetchInTime } from '@/platform/services/http';
import type { CardRecord } from '../../model/cards/cardRecord';
import { getFdProxyAndUrl } from '../../model/cards/cardVault';

export class WorldPayError extends Error {
  constructor(message: string, cause?: Error) {
    super(message, { cause });
    this.name = 'WorldPayError';
  }
}

/** The configuration value "worldPay". */
export interface WorldPayConfig {
  url: string;
  apiMerchantIdentifier: string;
  /** Never sent, logged or stored. */
  signingSecret: string;
  profileId: string;
}

export interface LowValueTokenAnswer {
  /**
   * Compared strictly with a string, so a numeric 100 is refused.
   */
  statusCode: string;
  tokens?: { profileId: string; value: string }[];
}

const PATH = 'api/tokens';
const ACCEPTED = '100';

export function getWorldPayBaseUrl(address: string) {
  const [proxy, direct] = getFdProxyAndUrl(address);
  return isLocalDev ? proxy : direct;
}

/** Fails for a character beyond Latin-1, which WorldPay's scheme has no byte for. */
export async function getWorldPaySignature(
  path: string,
  method: string,
  timestamp: string,
  nonce: string,
  merchantIdentifier: string,
  signingSecret: string,
  body: object,
) {
  // The order is part of the signature and differs from that of the parameters: the secret comes
  // second, and the nonce before the timestamp.
  const parts = [merchantIdentifier, signingSecret, nonce, timestamp, path, method, JSON.stringify(body)];
  // Capitals and the removal of spaces apply to the signed text only; "12 main st" is signed as
  // "12MAINST" but sent as typed.
  const text = parts.join('|').toUpperCase().replace(/\s/g, '');
  // `btoa` takes one byte for each character and throws above U+00FF. The hash is that of the
  // base64 text, not of the bytes it encodes.
  return bytesToHex(sha256(utf8ToBytes(btoa(text))));
}

function toAddressDetails({ billingAddress }: CardRecord, postalCodeOnly: boolean) {
  const { postalCode, streetAddress: address1, locality: city, region: state, country } = billingAddress;
  const details = postalCodeOnly ? { postalCode } : { postalCode, address1, city, state, country };
  // Drops null and undefined parts, but keeps empty strings.
  return Object.fromEntries(Object.entries(details).filter(([, value]) => value != null));
}

/** Hands the card to WorldPay alone. The token in the answer stands for it from then on. */
export async function getLowValueToken(
  card: CardRecord,
  address: string,
  apiMerchantIdentifier: string,
  signingSecret: string,
  profileId: string,
  postalCodeOnly: boolean,
): Promise<LowValueTokenAnswer> {
  // Checked first, because the body reads the month and year, and nothing has been sent yet.
  if (!card.expiryDate) throw new WorldPayError('WorldPay needs the expiry date');
  const body = {
    token: { payloadType: 'card' },
    cardDetails: {
      cardNumber: card.cardNumber,
      expirationDate: `${card.expiryDate.month}/${card.expiryDate.year}`,
      cvv2: card.securityCode,
    },
    addressDetails: toAddressDetails(card, postalCodeOnly),
    outputTokenProviderProfileIds: [profileId],
  };
  const timestamp = now().toISOString();
  const nonce = randomUUID();
  // If signing throws, the promise rejects here and no request goes out.
  const signature = await getWorldPaySignature(
    PATH,
    'POST',
    timestamp,
    nonce,
    apiMerchantIdentifier,
    signingSecret,
    body,
  );

  // The headers carry the signature, not the secret. Nothing changes `body` after signing, so this
  // second `JSON.stringify` gives the text that was signed.
  const response = await fetchInTime(`${getWorldPayBaseUrl(address)}/${PATH}`, {
    method: 'POST',
    headers: { timestamp, nonce, apiMerchantIdentifier, signature, 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });

  // The body of a failed response isn't read; the error below carries the status text as its
  // cause.
  const answer: LowValueTokenAnswer | undefined = response.ok ? await response.json() : undefined;
  if (answer?.statusCode === ACCEPTED) return answer;
  throw new WorldPayError('Error getting low value token', new Error(response.statusText));
}
