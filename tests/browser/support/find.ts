import type { Page } from '@playwright/test';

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
