import type { BrowserContext } from '@playwright/test';

/** Gathers uncaught errors, and what React reports: its warnings, and the errors that a boundary caught. */
export function collectComplaints(context: BrowserContext) {
  const complaints = new Set<string>();
  context.on('weberror', (failure) => complaints.add(`Uncaught: ${failure.error().stack}`));
  context.on('console', (message) => {
    // Only builds made with REACT_WARNINGS print these: see `tools/reactWarnings.cjs`.
    if (message.text().startsWith('React: ')) complaints.add(message.text());
  });
  return complaints;
}
