/*
 * Checks the exchange of a card for a token with `fetch` mocked, so that the request can be
 * inspected and the answer chosen. The expected signature is worked out with Node's own hash,
 * independently of the library that the code uses.
 */
import { createHash } from 'node:crypto';
import { testCreditCardFormValues } from './cardForm';
import { transformPaymentMethodValues } from './cardInputs';
import { getLowValueToken, getWorldPaySignature, WorldPayError } from './worldPay';

const send = jest.fn();

function askForToken(answer: Response, { street = '12 main st', postalCodeOnly = false } = {}) {
  // The reset drops earlier calls, so `calls[0]` is the request of this test.
  globalThis.fetch = send.mockReset().mockResolvedValue(answer);
  const paymentMethodValues = {
    ...testCreditCardFormValues(),
    billingStreetAddress: street,
    billingCity: null,
  };
  const card = transformPaymentMethodValues({ paymentMethodValues });
  return getLowValueToken(card, 'https://tokens.example', 'merchant', 'hush', 'profile', postalCodeOnly);
}
const answerWith = (statusCode: unknown, status = 200) =>
  new Response(JSON.stringify({ statusCode }), { status });

it('signs the text in capitals, without its spaces, one byte a character', async () => {
  // In Latin-1 each É is one byte, where UTF-8 would give two and so another hash.
  const signed = Buffer.from('M|S|N|T|API/TOKENS|POST|{"A":"12RUEDEL\'ÉTÉ"}', 'latin1').toString('base64');
  expect(await getWorldPaySignature('api/tokens', 'POST', 't', 'n', 'm', 's', { a: "12 rue de l'été" })).toBe(
    createHash('sha256').update(signed).digest('hex'),
  );
});

it.each([
  [false, { postalCode: '14201', address1: '12 main st', state: 'NY' }],
  [true, { postalCode: '14201' }],
])(
  'sends the address as typed, and never the secret (postal code only: %s)',
  async (postalCodeOnly, address) => {
    await askForToken(answerWith('100'), { postalCodeOnly });
    const [url, request] = send.mock.calls[0];
    expect(url).toBe('https://tokens.example/api/tokens');
    // The null city must be absent, not sent as null.
    expect(JSON.parse(request.body).addressDetails).toEqual(address);
    expect(JSON.stringify(request)).not.toContain('hush');
  },
);

// An accepted code with a failed HTTP status, another code, and the number 100 in place of the
// string.
it.each([answerWith('100', 500), answerWith('301'), answerWith(100)])('refuses the answer %#', (answer) =>
  expect(askForToken(answer)).rejects.toThrow(WorldPayError),
);

it('sends nothing that it can’t sign', async () => {
  // Ł has no Latin-1 byte, so signing fails before `fetch` is reached.
  await expect(askForToken(answerWith('100'), { street: 'Łąkowa 1' })).rejects.toThrow();
  expect(send).not.toHaveBeenCalled();
});
