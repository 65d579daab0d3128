import { type GlobalState, selectors } from '@/state/store';
import type { CartEntry } from '../../model/cartEntry';

/** The ids of the cart's lines and offers, by which an order later knows what was its own. */
export function getOrderedIds(lines: readonly CartEntry[], state: GlobalState): string[] {
  const selectedOffer = selectors.loyalty.selectSelectedOffer(state);
  return [
    ...lines.map(({ cartId }) => cartId),
    ...selectors.loyalty.selectAppliedOffers(state).map(({ id }) => id ?? ''),
    ...(selectedOffer ? [selectedOffer._id] : []),
  ];
}
