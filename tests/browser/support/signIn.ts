import { expect, type Page } from '@playwright/test';
import { mailSignInLink } from '../../../backend/api/guests/signIn.ts';
import type { Backend } from '../../../backend/start.ts';

/**
 * Signs a seeded guest in by an e-mailed link, which also verifies the address, and ends on the home page. Gives
 * their record in the servers' world.
 */
export async function signIn(page: Page, { world }: Backend, email = 'robin@example.com') {
  const guest = world.guests.find(({ details }) => details.email === email);
  if (!guest) throw new Error(`Nobody has the address ${email}`);
  mailSignInLink(world, email, 'Your sign-in link');
  const { pathname, search } = new URL(world.outbox.messages[0]?.link ?? '');
  await page.goto(pathname + search);
  await expect(page.getByRole('heading', { name: guest.details.name?.split(' ')[0] })).toBeVisible({
    timeout: 30_000,
  });
  return guest;
}
