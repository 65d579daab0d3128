import type { Page } from '@playwright/test';

/** What the phone keeps under a name of `StorageKeys`. */
export const readSaved = (page: Page, name: string) =>
  page.evaluate((key) => JSON.parse(localStorage.getItem(key) ?? 'null'), `ORX::${name}`);

/** As when the guest presses a link while the app runs. */
export const receiveLink = (page: Page, link: string) =>
  page.evaluate((detail) => dispatchEvent(new CustomEvent('applink', { detail })), link);
