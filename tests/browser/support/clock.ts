import type { Page } from '@playwright/test';

const DAY_MINUTES = 24 * 60;

/**
 * The phone's clock starts at this time in Toronto, and runs on from there. It is the last such time, never one to
 * come, at which a sign-in would look expired.
 */
export async function startAt(page: Page, time: string) {
  const now = new Date();
  const toMinutes = (text: string) => {
    const [hours = 0, minutes = 0] = text.split(':').map(Number);
    return hours * 60 + minutes;
  };
  const since = toMinutes(now.toLocaleTimeString('en-GB', { timeZone: 'America/Toronto' })) - toMinutes(time);
  await page.clock.install({ time: now.getTime() - ((since + DAY_MINUTES) % DAY_MINUTES) * 60_000 });
}
