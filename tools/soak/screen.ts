import type { ElementHandle, Page } from '@playwright/test';
import { orInFrench } from './words.ts';

/**
 * An element to look for. The page does the search itself, because Playwright's locators would take longer than the
 * app.
 */
export interface Sight {
  selector: string;
  /** Its label, or else its text. */
  name?: string | RegExp;
}

export const byId = (testId: string, rest = ''): Sight => ({ selector: `[data-testid="${testId}"]${rest}` });

/** Named in English, and found in French, too. */
export const button = (name: string | RegExp): Sight => ({
  selector: 'button, [role="button"], [role="link"]',
  name: orInFrench(name),
});

/**
 * Runs in the page. Leaves out the content of closed sheets, which stays mounted below the screen. Where a web view
 * fills the screen, it is the web page's address.
 */
function readText() {
  // biome-ignore lint/performance/useDomNodeTextContent: the guest reads what is drawn, line by line.
  const drawnIn = (element: HTMLElement) => element.innerText;
  const shown = [...document.querySelectorAll<HTMLElement>('[inert]')]
    .filter((layer) => layer.getBoundingClientRect().top >= innerHeight)
    .map(drawnIn)
    .reduce((text, closed) => text.replace(closed, ''), drawnIn(document.body));
  return shown || document.querySelector('iframe')?.src || '';
}

/**
 * Runs in the page. Marks the element for the first of `sights` that can be pressed. If several match, it takes the
 * last, unless something covers it.
 */
function aimAtFirst(sights: Sight[]) {
  const OUT_OF_REACH =
    '[aria-disabled="true"], [aria-busy="true"], :disabled, [aria-hidden="true"] *, [inert] *';
  const topDialog = [...document.querySelectorAll('[aria-modal="true"]')].at(-1) ?? document;

  function isNamed(element: Element, name: Sight['name']) {
    const own = element.ariaLabel ?? element.textContent.trim();
    return typeof name === 'string' ? name === own : (name?.test(own) ?? true);
  }

  function isInReach(element: Element) {
    if (element.matches(OUT_OF_REACH)) return false;
    const { width, height } = element.getBoundingClientRect();
    return width * height > 0 && element.checkVisibility({ visibilityProperty: true });
  }

  function isOnTop(element: Element) {
    const { x, y, width, height } = element.getBoundingClientRect();
    const top = document.elementFromPoint(x + width / 2, y + height / 2);
    return element.contains(top) || top?.contains(element);
  }

  for (const [index, { selector, name }] of sights.entries()) {
    const target = [...topDialog.querySelectorAll(selector)].findLast(
      (one) => isNamed(one, name) && isInReach(one),
    );
    if (!target) continue;
    if (!isOnTop(target)) target.scrollIntoView({ block: 'center', behavior: 'instant' });
    Reflect.set(window, 'aimedAt', target);
    return isOnTop(target) ? index : -1;
  }
  return -1;
}

/**
 * Runs in the page. To reach a button, the browser may scroll frames that a finger can't, such as a sheet's. This
 * undoes it.
 */
export function keepFramesInPlace() {
  const undo = ({ target }: Event) => {
    if (target instanceof Element && getComputedStyle(target).overflowY === 'hidden') target.scrollTop = 0;
  };
  addEventListener('scroll', undo, { capture: true });
}

/** Runs in the page. */
export function notePresses() {
  const note = ({ target }: Event) =>
    Reflect.set(window, 'lastPressed', (target as Element).closest('button, a, [role][tabindex="0"]'));
  addEventListener('pointerdown', note, { capture: true });
}

export const hasPressedAnother = (target: ElementHandle<HTMLElement>) =>
  target.evaluate((meant) => {
    const pressed: Element | null = Reflect.get(window, 'lastPressed');
    return pressed !== null && !meant.contains(pressed) && !pressed.contains(meant);
  });

export const readScreen = (page: Page) => page.evaluate(readText);

export async function findFirst(page: Page, sights: Sight[]) {
  const index = await page.evaluate(aimAtFirst, sights);
  if (index < 0) return undefined;
  return { index, target: await page.evaluateHandle((): HTMLElement => Reflect.get(window, 'aimedAt')) };
}
