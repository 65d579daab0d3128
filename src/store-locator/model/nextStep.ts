import type { Errand } from '@/core/navigation/location/errand';

interface StoreChoice {
  /** What waited for the store. */
  waiting?: Errand['kind'];
  /** Otherwise the guest is asked how they pick the order up. */
  isModeKnown?: boolean;
  isCatering?: boolean;
  /** An item on the home screen waited for the store. */
  isTileWaiting?: boolean;
  wantsOffers?: boolean;
}

export type NextStep = 'offers' | 'home' | 'menu' | 'pastOrder' | 'menuItem' | 'pickupMode' | 'returnPage';

/** Where a guest goes once they have chosen a store. */
export function getNextStep(choice: StoreChoice): NextStep {
  if (choice.wantsOffers) return 'offers';
  if (choice.isCatering) return choice.isTileWaiting ? 'home' : 'menu';
  if (choice.waiting === 'pastOrder' || choice.waiting === 'menuItem') return choice.waiting;
  return choice.isModeKnown ? 'returnPage' : 'pickupMode';
}
