import { expect, type Page } from '@playwright/test';
import { mailSignInLink } from '../../../backend/api/guests/signIn.ts';
import type { Backend } from '../../../backend/start.ts';
import { findGuestByEmail } from '../../../backend/world/guests.ts';
import type { World } from '../../../backend/world/world.ts';

function requireGuest(world: World, email: string) {
  const guest = findGuestByEmail(world, email);
  if (!guest) throw new Error(`Nobody has the address ${email}`);
  return guest;
}

/**
 * Signs a seeded guest in by an e-mailed link, which also verifies the address, and ends on the home page. Gives
 * their record in the servers' world. A journey that goes on from another page starts sooner with `startSignedIn`.
 */
export async function signIn(page: Page, { world }: Backend, email = 'robin@example.com') {
  const guest = requireGuest(world, email);
  mailSignInLink(world, email, 'Your sign-in link');
  const { pathname, search } = new URL(world.outbox.messages[0]?.link ?? '');
  await page.goto(pathname + search);
  await expect(page.getByRole('heading', { name: guest.details.name?.split(' ')[0] })).toBeVisible();
  return guest;
}

interface Session {
  user: string;
  tokens: { idToken: string; accessToken: string; refreshToken?: string };
  seconds: number;
}

/** Runs in the page. Stores the session as the app does: see `protectedStore.web.ts`. */
async function keepSession({ user, tokens, seconds }: Session) {
  const settled = <T>(request: IDBRequest<T>) =>
    new Promise<T>((resolve, reject) => {
      request.onsuccess = () => resolve(request.result);
      request.onerror = () => reject(request.error);
    });
  const newKey = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  const opening = indexedDB.open('protected-store', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('keys').put(newKey, 'current');
  const database = await settled(opening);
  const key: CryptoKey = await settled(database.transaction('keys').objectStore('keys').get('current'));
  database.close();
  const toText = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));
  const entries = {
    identity: JSON.stringify({ 'ORX::USER_AUTH_TOKEN': user }),
    'user-pool.host.expiresAt': String(Date.now() + seconds * 1000),
    ...Object.fromEntries(Object.entries(tokens).map(([name, token]) => [`user-pool.host.${name}`, token])),
  };
  for (const [name, text] of Object.entries(entries)) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text));
    localStorage.setItem(`protected/${name}`, `${toText(iv)}.${toText(new Uint8Array(data))}`);
  }
  // The app removes what belongs to an earlier guest.
  if (!localStorage.getItem('ORX::DATA_OWNER')) localStorage.setItem('ORX::DATA_OWNER', JSON.stringify(user));
}

/**
 * The phone of a seeded guest who signed in a moment ago and closed the app: the next `goto` opens it. Gives their
 * record in the servers' world.
 */
export async function startSignedIn(page: Page, { world }: Backend, email = 'robin@example.com') {
  const guest = requireGuest(world, email);
  guest.details.emailVerified = true;
  const { host } = world.userPools;
  const { expiresIn: seconds, ...tokens } = host.openSession(host.findById(guest.id)!);
  // A file at the app's address, to reach its storage without starting it.
  await page.goto('/metadata.json');
  await page.evaluate(keepSession, { user: guest.id, tokens, seconds });
  return guest;
}
