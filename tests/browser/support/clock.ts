import type { Page } from '@playwright/test';

const DAY_MINUTES = 24 * 60;

/**
 * Sets the phone's clock to the last time at which it was `time` in Toronto; it runs on from there. A time in the
 * future would make sign-ins look expired.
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
