/*
 * Trades an encrypted card for a nonce that can be spent once. A visit comes first: its token and
 * end time go into the world's books, and a request for a nonce must bring that token before the
 * time is up. The nonce is stored with the token, and spending it takes both. Of the card itself
 * only the last four digits are kept.
 */
import { randomUUID } from 'node:crypto';
import type { EncryptionDetails } from '../../../src/api/main/generated/schema.ts';
import { disturbed } from '../../servers/disturbed.ts';
import { json, type Route, readRecord } from '../../servers/httpServer.ts';
import { decrypt, getCardKeys } from '../../world/cardCipher.ts';
import type { World } from '../../world/world.ts';

const API_KEY = 'local';
const PKCS1 = 'RSA/NONE/PKCS1Padding';
const VISIT_SECONDS = 15 * 60;

/** Lets the app in for a while: the main API hands this out. */
export function openVaultVisit({ books, clock }: World, customerId?: string): EncryptionDetails {
  const { visits, algorithm } = books.payments.vault;
  const fdAccessToken = randomUUID();
  visits.set(fdAccessToken, clock.now().getTime() + VISIT_SECONDS * 1000);
  return {
    fdPublicKey: getCardKeys().publicKey.export({ type: 'spki', format: 'der' }).toString('base64'),
    fdAccessToken,
    fdPublicKeyExpiresInSeconds: VISIT_SECONDS,
    fdApiKey: API_KEY,
    algorithm,
    fdCustomerId: customerId,
  };
}

/** What the vault knows of the card that a nonce stands for. It tells once, to whoever has the visit's token too. */
export function spendNonce({ books }: World, nonce?: string | null, accessToken?: string | null) {
  const { nonces } = books.payments.vault;
  const card = nonces.get(nonce ?? '');
  // The nonce goes before the token is compared, so an attempt with the wrong token uses it up as
  // well.
  nonces.delete(nonce ?? '');
  return card?.accessToken === accessToken ? card : undefined;
}

interface EncryptedCard {
  cardNumber?: string;
  expiryDate?: { month: string; year: string } | null;
  securityCode?: string | null;
}

/**
 * With PKCS1 each field is the bare encrypted text; with any other algorithm it is wrapped as
 * `ENC_[…]` and opened with OAEP. A field that can't be opened becomes an empty text, which the
 * number's pattern refuses. Expiry and security code may be left out, but must be readable when
 * given: month 12 and year 40 are checked as `12/40`.
 */
function openCard({ cardNumber, expiryDate, securityCode }: EncryptedCard, algorithm: string) {
  const open = (text = '') =>
    (algorithm === PKCS1 ? decrypt(text, 'pkcs1') : decrypt(/^ENC_\[(.+)]$/.exec(text)?.[1] ?? '', 'oaep')) ??
    '';
  const number = open(cardNumber);
  const expiry = expiryDate && `${open(expiryDate.month)}/${open(expiryDate.year)}`;
  const isReadable =
    /^\d{13,16}$/.test(number) &&
    (!expiry || /^\d\d\/\d\d$/.test(expiry)) &&
    (!securityCode || /^\d{3,4}$/.test(open(securityCode)));
  return isReadable ? { last4: number.slice(-4) } : undefined;
}

async function issueNonce({ books, clock }: World, request: Request) {
  const { visits, nonces, algorithm } = books.payments.vault;
  const { headers } = request;
  const accessToken = headers.get('authorization')?.replace('Bearer ', '') ?? '';
  // An unknown token counts as a visit that ended at time 0, so it fails the same comparison as an
  // expired one.
  if (headers.get('api-key') !== API_KEY || (visits.get(accessToken) ?? 0) < clock.now().getTime()) {
    return json({ message: 'Unknown key, or no visit' }, 401);
  }
  const body = (await readRecord(request)) as { account?: { credit?: EncryptedCard } };
  const card = openCard(body.account?.credit ?? {}, algorithm);
  if (!card || !headers.get('client-request-id') || !headers.get('timestamp')) {
    return json({ message: 'The card can’t be read' }, 400);
  }
  const tokenId = randomUUID();
  nonces.set(tokenId, { ...card, accessToken });
  return json({ token: { tokenId } });
}

/** The card vault: it opens what the phone encrypted, and gives a nonce for it. */
export const cardVaultRoutes = (world: World): Route[] => [
  {
    path: '/card-vault/ucom/v1/account-tokens',
    handle: disturbed(world, 'cardVault', (request) => issueNonce(world, request)),
  },
];
