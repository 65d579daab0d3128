import type { Locator, Page } from '@playwright/test';

type Words = string | RegExp;

export const button = (page: Page, name: Words) => page.getByRole('button', { name, exact: true });
export const heading = (page: Page, name: Words) => page.getByRole('heading', { name, exact: true });
export const radio = (page: Page, name: Words) => page.getByRole('radio', { name });
export const tab = (page: Page, name: Words) => page.getByRole('tab', { name });

// Covered screens stay in the page, so these two leave out what is hidden.
export const text = (page: Page, words: Words) => page.getByText(words).filter({ visible: true });
export const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

export const press = (page: Page, name: Words) => button(page, name).click();
export const goBack = (page: Page) => shown(page, 'back-button').click();

/**
 * Taps twice with a finger. The second tap hits whatever has come to the place by then. A click is no finger's press,
 * so it also counts on what has only just appeared.
 */
export async function doubleTap(page: Page, target: Locator, between?: () => Promise<void>) {
  await target.tap({ trial: true });
  // A finger takes a moment to get there.
  await page.waitForTimeout(500);
  const { x, y, width, height } = (await target.boundingBox())!;
  const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
  // Sent together, because a busy machine is slower than a finger.
  if (!between) return Promise.all([tap(), tap()]);
  await tap();
  await between();
  return tap();
}
