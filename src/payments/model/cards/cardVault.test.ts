/*
 * Runs tokenizeCard against a faked fetch and checks what leaves the phone and how answers are
 * judged. A real RSA key pair is generated, so the encrypted fields can be opened again with the
 * private key and compared with the typed card. Each test first sets the answer, then calls the
 * vault, then reads the recorded request.
 */
import { constants, generateKeyPairSync, privateDecrypt } from 'node:crypto';
import { getRandomValues } from 'expo-crypto';
import type { CardRecord } from './cardRecord';
import { tokenizeCard } from './cardVault';

// Jest lifts this call above the imports, so the factory loads Node's crypto with `require`
// itself.
jest.mock('expo-crypto', () => ({
  randomUUID: () => require('node:crypto').randomUUID(),
  getRandomValues: jest.fn((bytes) => require('node:crypto').randomFillSync(bytes)),
}));

/**
 * The public half is passed as base64 without marker lines, the form in which encryptCredit
 * expects it.
 */
const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
const details = {
  fdPublicKey: publicKey.export({ type: 'spki', format: 'der' }).toString('base64'),
  fdAccessToken: 'visit',
  fdApiKey: 'key',
};
const card: CardRecord = {
  billingAddress: { postalCode: 'M5V2M9', locality: 'Toronto' },
  cardNumber: '4111111111111111',
  cardType: 'VISA',
  expiryDate: { month: '05', year: '30' },
  nameOnCard: 'Robin Ames',
  securityCode: '737',
};
const vault = { baseAddress: 'https://vault.example', sendPostalCodeOnly: false };

function answerWith(status: number, body: object) {
  const fetch = jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValue(new Response(JSON.stringify(body), { status }));
  // Returned as a function because the request doesn't exist until the vault has been called.
  return () => {
    const [address, request] = fetch.mock.lastCall ?? [];
    return { address, headers: request?.headers, body: JSON.parse(String(request?.body)) };
  };
}

// Forgets the recorded calls but keeps the mocks working, so the random source must be used anew
// in every row below.
afterEach(() => jest.clearAllMocks());

// An empty algorithm means PKCS1 with bare base64. Any name other than the PKCS1 one means OAEP
// with SHA-512, wrapped in ENC_[...]; the pattern takes out the part to decrypt.
it.each([
  ['', /^(.+)$/, { padding: constants.RSA_PKCS1_PADDING }],
  ['RSA/ECB/OAEP', /^ENC_\[(.+)]$/, { padding: constants.RSA_PKCS1_OAEP_PADDING, oaepHash: 'sha512' }],
])('encrypts with the algorithm "%s", from the phone’s random source', async (algorithm, form, padding) => {
  const lastRequest = answerWith(200, { token: { tokenId: 'nonce' } });
  expect(await tokenizeCard(card, { ...details, algorithm }, vault)).toEqual({
    fdNonce: 'nonce',
    fdAccessToken: 'visit',
  });

  const open = (text: string) =>
    privateDecrypt(
      { key: privateKey, ...padding },
      Buffer.from(form.exec(text)?.[1] ?? '', 'base64'),
    ).toString();
  const { cardNumber, expiryDate, securityCode } = lastRequest().body.account.credit;
  expect([cardNumber, expiryDate.month, expiryDate.year, securityCode].map(open)).toEqual([
    '4111111111111111',
    '05',
    '30',
    '737',
  ]);
  expect(getRandomValues).toHaveBeenCalled();
});

it('sends the vault’s request', async () => {
  const lastRequest = answerWith(200, { token: { tokenId: 'nonce' } });
  // Empty values take different ways: the security code is sent as null, while an empty customer
  // id is left out of the body.
  const sparse = { ...card, expiryDate: null, securityCode: '' };
  await tokenizeCard(sparse, { ...details, fdCustomerId: '' }, { ...vault, sendPostalCodeOnly: true });
  // The ids are random, so only their shape can be checked.
  const uuid = expect.stringMatching(/^[\da-f-]{36}$/);
  expect(lastRequest()).toEqual({
    address: 'https://vault.example/ucom/v1/account-tokens',
    headers: {
      Authorization: 'Bearer visit',
      'Content-Type': 'application/json',
      Timestamp: expect.stringMatching(/^\d{13}$/),
      'Client-Request-Id': uuid,
      'Api-Key': 'key',
    },
    body: {
      account: {
        type: 'CREDIT',
        credit: {
          ...sparse,
          billingAddress: { postalCode: 'M5V2M9' },
          cardNumber: expect.any(String),
          securityCode: null,
        },
      },
      deviceInfo: { id: uuid, kind: 'native' },
      referenceToken: { tokenType: 'CLAIM_CHECK_NONCE' },
    },
  });
});

// The first row holds a usable token and still fails, because the status is checked before the
// body is read. The second is a success without a token.
it.each([
  [400, { token: { tokenId: 'nonce' } }, 'Error getting nonce'],
  [200, {}, 'tokenization failure'],
])('fails on the answer %i %j', async (status, body, message) => {
  answerWith(status, body);
  await expect(tokenizeCard(card, details, vault)).rejects.toThrow(message);
});
