import { getRandomValues } from 'expo-crypto';
import forge from 'node-forge/lib/forge';
import 'node-forge/lib/pki';
import 'node-forge/lib/sha512';

export type RsaScheme = 'PKCS1' | 'OAEP_SHA512';

// Uses the phone's secure random numbers. Without this the library would fall back to `Math.random`.
forge.random.getBytesSync = (count) => String.fromCharCode(...getRandomValues(new Uint8Array(count)));
forge.random.getBytes = forge.random.getBytesSync;

/** The ciphertext in base 64. Throws when the key can't be read. */
export function rsaEncrypt(text: string, publicKeyPem: string, scheme: RsaScheme): string {
  const key = forge.pki.publicKeyFromPem(publicKeyPem);
  const bytes = forge.util.encodeUtf8(text);
  return forge.util.encode64(
    scheme === 'PKCS1'
      ? key.encrypt(bytes, 'RSAES-PKCS1-V1_5')
      : key.encrypt(bytes, 'RSA-OAEP', { md: forge.md.sha512.create() }),
  );
}
