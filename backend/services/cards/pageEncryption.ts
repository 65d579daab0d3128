/*
 * Serves a script that encrypts a card within a web page, and opens what that script returns. Both
 * sides use the same key pair: the public modulus is written into the script as a hexadecimal
 * literal, and the private half decrypts here. The script also seals a list of subscriber, key id,
 * phase, number and code, which ties the separately encrypted parts together.
 */
import { disturbed } from '../../servers/disturbed.ts';
import { json, type Route } from '../../servers/httpServer.ts';
import { decrypt, getCardKeys } from '../../world/cardCipher.ts';
import type { World } from '../../world/world.ts';

const SUBSCRIBER = 'kelm-local';
const KEY_ID = 'local-1';
const PHASE = 1;

/** A script that defines `PIE`. It does RSA by hand, because an inline page on a phone has no Web Crypto. */
function getScript(format: string) {
  // The block has 255 bytes: a 2, padding, a 0 and the text, so a number of 16 digits gets 237
  // bytes of padding. Padding bytes must not be 0, since the first 0 marks where the text starts.
  // Sixteen squarings and one more multiplication raise the block to the power 65537, so the key
  // must have that public exponent. The result is padded to 512 hexadecimal digits, which suits a
  // modulus of 256 bytes.
  const modulus = Buffer.from(getCardKeys().publicKey.export({ format: 'jwk' }).n ?? '', 'base64url');
  return `window.PIE = (() => {
  const modulus = 0x${modulus.toString('hex')}n;
  function seal(text) {
    const bytes = new TextEncoder().encode(text);
    const padding = crypto.getRandomValues(new Uint8Array(253 - bytes.length)).map((byte) => byte || 1);
    const block = [2, ...padding, 0, ...bytes].reduce((sum, byte) => sum * 256n + BigInt(byte), 0n);
    let power = block;
    for (let round = 0; round < 16; round++) power = (power * power) % modulus;
    const hex = ((power * block) % modulus).toString(16).padStart(512, '0');
    return btoa(hex.replace(/../g, (pair) => String.fromCharCode(parseInt(pair, 16))));
  }
  function protect(number, cvv, isEFPE) {
    if (!/^\\d{13,16}$/.test(number) || !/^\\d{0,4}$/.test(cvv)) throw new Error('Not a card');
    return {
      cryptCard: seal(number),
      cryptCvv: seal(cvv),
      integrityCheck: seal(['${SUBSCRIBER}', '${KEY_ID}', ${PHASE}, number, cvv].join()),
      keyId: '${KEY_ID}',
      phase: ${PHASE},
      mode: isEFPE ? 'eFPE' : 'FPE',
    };
  }
  return { format: ${JSON.stringify(format)}, protect };
})();`;
}

interface PageResult {
  cryptCard: string;
  cryptCvv: string;
  integrityCheck: string;
  keyId: string;
  phase: number | string;
  subscriberId: string;
}

/** What the processor learns of a card that its page encrypted; nothing when the parts don't belong together. */
export function openPageResult(result: PageResult) {
  const number = decrypt(result.cryptCard, 'pkcs1');
  // The order must be that of the script's `integrityCheck`. Joining turns the phase into text, so
  // 1 and '1' give the same result.
  const parts = [result.subscriberId, result.keyId, result.phase, number, decrypt(result.cryptCvv, 'pkcs1')];
  const isIntact = decrypt(result.integrityCheck, 'pkcs1') === parts.join();
  return isIntact && number ? { last4: number.slice(-4) } : undefined;
}

function serveScript(request: Request) {
  // For `/page-encryption/pie/v1/64/kelm-local/encryption.js` the last three segments give the
  // format `64` and the subscriber `kelm-local`.
  const [format, subscriber] = new URL(request.url).pathname.split('/').slice(-3);
  if (subscriber !== SUBSCRIBER) return json({ message: 'Unknown subscriber' }, 404);
  return new Response(getScript(format), { headers: { 'content-type': 'text/javascript' } });
}

/** Chase Orbital's page encryption: `/page-encryption/pie/v1/<format>/<subscriber>/encryption.js`. */
export const pageEncryptionRoutes = (world: World): Route[] => [
  { path: '/page-encryption/pie/v1', handle: disturbed(world, 'pageEncryption', serveScript) },
];
