import { AxeBuilder } from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';

const WCAG_22_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

/** Pins stand where their places are, also close together: the guideline exempts them. */
const isMapPinSize = (rule: string, html: string) => rule === 'target-size' && html.includes('map-marker-');

/** The web's modal drops its role while another lies over it, and keeps this attribute. Phones have neither. */
const isCoveredModal = (rule: string, html: string) =>
  rule === 'aria-allowed-attr' && /^<div aria-modal="true"(?![^>]* role=)/.test(html);

async function findViolations(page: Page) {
  // The legacy mode spares a second tab for each run.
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

/** Holds what the page shows against WCAG 2.2 AA. Call it on each screen of a journey, once its content is there. */
export async function expectAccessible(page: Page) {
  // Text that is still fading in has too little contrast, so a finding must last.
  await expect(async () => expect(await findViolations(page), 'what axe finds').toEqual([])).toPass({
    intervals: [400],
    timeout: 15_000,
  });
}
