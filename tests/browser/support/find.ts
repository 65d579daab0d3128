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
 * Taps twice with a finger, 350 ms apart. The second tap hits whatever has come to the place by then. A click is no
 * finger's press, so it also counts on what has only just appeared. The page's clock stands still meanwhile, because a
 * busy machine is slower than a finger: call `page.clock.install()` before `goto`.
 */
export async function doubleTap(page: Page, target: Locator, seeWhatComes = async () => {}) {
  await target.tap({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  const tap = () => page.touchscreen.tap(x + width / 2, y + height / 2);
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await tap();
  await seeWhatComes();
  await page.clock.runFor(350);
  await tap();
  await page.clock.resume();
}
