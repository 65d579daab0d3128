import { randomUUID } from 'expo-crypto';
import { isLocalDev } from '@/core/config/environment';
import { fetchInTime } from '@/platform/services/http';
import { encryptCredit } from './cardEncryption';
import type { CardRecord } from './cardRecord';

export class FirstDataError extends Error {
  constructor(message: string, cause?: Error) {
    super(message, { cause });
    this.name = 'FirstDataError';
  }
}

export const ORXPaymentError = { TOKENIZATION_FAILURE: 'tokenization failure' } as const;

/** What the main API hands out for one visit to the vault. */
export interface EncryptionDetails {
  fdPublicKey: string;
  fdAccessToken: string;
  fdPublicKeyExpiresInSeconds?: number;
  fdApiKey: string;
  algorithm?: string | null;
  fdCustomerId?: string | null;
}

/** The vault can be reached through a proxy or directly. Here both have the same address. */
export const getFdProxyAndUrl = (address: string) => [address, address] as const;

export function getFirstDataBaseUrl(address: string) {
  const [proxy, direct] = getFdProxyAndUrl(address);
  return isLocalDev ? proxy : direct;
}

/** Sends the encrypted card to the vault. `token.tokenId` of the answer can be used for one payment. */
export async function getNonce(
  card: CardRecord,
  fdPublicKey: string,
  fdApiKey: string,
  fdAccessToken: string,
  fdCustomerId: string | null | undefined,
  baseAddress: string,
  sendPostalCodeOnly?: boolean,
  algorithm?: string | null,
): Promise<Response> {
  const encrypted = await encryptCredit({ credit: card, fdPublicKey, algorithm });
  const { postalCode } = card.billingAddress;
  const credit = sendPostalCodeOnly ? { ...encrypted, billingAddress: { postalCode } } : encrypted;

  const response = await fetchInTime(`${getFirstDataBaseUrl(baseAddress)}/ucom/v1/account-tokens`, {
    method: 'POST',
    headers: {
      Authorization: `Bearer ${fdAccessToken}`,
      'Content-Type': 'application/json',
      Timestamp: String(Date.now()),
      'Client-Request-Id': randomUUID(),
      'Api-Key': fdApiKey,
    },
    body: JSON.stringify({
      account: { credit, type: 'CREDIT' },
      deviceInfo: { id: randomUUID(), kind: 'native' },
      referenceToken: { tokenType: 'CLAIM_CHECK_NONCE' },
      ...(fdCustomerId && { fdCustomerId }),
    }),
  });
  if (!response.ok) throw new FirstDataError('Error getting nonce', new Error(response.statusText));
  return response;
}

export interface VaultSettings {
  baseAddress: string;
  sendPostalCodeOnly: boolean;
}

/** The two values that stand for a typed card in a request to the chain's servers. */
export async function tokenizeCard(card: CardRecord, details: EncryptionDetails, vault: VaultSettings) {
  const { fdPublicKey, fdApiKey, fdAccessToken, fdCustomerId, algorithm } = details;
  const response = await getNonce(
    card,
    fdPublicKey,
    fdApiKey,
    fdAccessToken,
    fdCustomerId,
    vault.baseAddress,
    vault.sendPostalCodeOnly,
    algorithm,
  );
  const { token }: { token?: { tokenId?: string } } = await response.json();
  if (!token?.tokenId) throw new FirstDataError(ORXPaymentError.TOKENIZATION_FAILURE);
  return { fdNonce: token.tokenId, fdAccessToken };
}
