import { type GlobalState, selectors } from '@/state/store';
import type { CartEntry } from '../../model/cartEntry';

/**
 * The ids of the cart's lines and offers, by which an order later knows what was its own. A line's id stands there once
 * for each unit.
 */
export function getOrderedIds(lines: readonly CartEntry[], state: GlobalState): string[] {
  const selectedOffer = selectors.loyalty.selectSelectedOffer(state);
  return [
    ...lines.flatMap(({ cartId, quantity }) => new Array<string>(quantity).fill(cartId)),
    ...selectors.loyalty.selectAppliedOffers(state).map(({ id }) => id ?? ''),
    ...(selectedOffer ? [selectedOffer._id] : []),
  ];
}
