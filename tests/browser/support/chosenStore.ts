import type { Page } from '@playwright/test';
import { restaurantDocuments } from '../../../backend/content/seed/restaurantDocuments.ts';

type Mode = 'TAKEOUT' | 'EAT_IN' | 'DRIVE_THRU' | 'CURBSIDE' | 'DELIVERY' | 'CATERING_PICKUP';

/** King & Portland: open around the clock, in every service mode. */
export const USUAL_STORE = '101001';

let documents: ReturnType<typeof restaurantDocuments> | undefined;

function rememberOnce(entries: Record<string, unknown>) {
  // It also runs in a processor's hidden page, which has no storage.
  if (window !== window.top || sessionStorage.getItem('hasChosenStore')) return;
  sessionStorage.setItem('hasChosenStore', 'yes');
  for (const [name, value] of Object.entries(entries)) localStorage.setItem(name, JSON.stringify(value));
}

/** Call it before the first `goto`: the phone then starts as if the guest had chosen this store a moment ago. */
export async function startWithStore(
  page: Page,
  { storeNumber = USUAL_STORE, serviceMode = 'TAKEOUT' }: { storeNumber?: string; serviceMode?: Mode } = {},
) {
  documents ??= restaurantDocuments();
  const document = documents.find(({ number }) => number === storeNumber);
  if (!document) throw new Error(`The town has no store ${storeNumber}`);
  const store = {
    ...document,
    available: true,
    restaurantImage: null,
    restaurantPosData: { _id: `${document._id}-prices` },
  };
  await page.addInitScript(rememberOnce, {
    'ORX::SERVICE_MODE': serviceMode,
    'ORX::STORE': { store },
    'ORX::LAST_TIME_STORE_UPDATED': Date.now(),
  });
}
