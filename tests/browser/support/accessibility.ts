import { AxeBuilder } from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

const WCAG_22_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

/** The guideline makes an exception for map pins, which may be close together. */
const isMapPinSize = (rule: string, html: string) => rule === 'target-size' && html.includes('map-marker-');

/**
 * React Native for Web removes the role of a modal under another one, but not this attribute. Phones have neither.
 */
const isCoveredModal = (rule: string, html: string) =>
  rule === 'aria-allowed-attr' && /^<div aria-modal="true"(?![^>]* role=)/.test(html);

async function findViolations(page: Page) {
  // Without the legacy mode each run opens another tab.
  const { violations } = await new AxeBuilder({ page })
    .options({ resultTypes: ['violations'] })
    .withTags(WCAG_22_AA)
    .setLegacyMode()
    .analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes
      .filter(({ html }) => !isMapPinSize(id, html) && !isCoveredModal(id, html))
      .map(
        ({ html, failureSummary }) =>
          `${id}: ${html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 300)}\n${failureSummary}`,
      ),
  );
}

/** Checks the page by WCAG 2.2 AA. Call it on each screen of a journey once its content is there. */
export async function expectAccessible(page: Page) {
  // Repeated, because text that is still fading in has too little contrast.
  await expect(async () => expect(await findViolations(page), 'what axe finds').toEqual([])).toPass({
    intervals: [400],
    timeout: 45_000,
  });
}
