/*
 * Brings the cart's lines into step with the menu whenever a pricing function changes or the
 * store's prices arrive, and hands back two helpers bound to the same prices. The effect reads
 * lines and offers from the state at the moment it runs, so a change to either does not start it.
 * The helpers use the offers of the current render instead, and dispatch nothing themselves.
 */
import { useEffect } from 'react';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { actions, selectors, useAppSelector, useAppStore } from '@/state/store';
import type { CartEntry } from '../model/cartEntry';
import { followMenuPrices, isInSwaps, repriceLines } from '../model/pricing/reprice';

/** Keeps the cart's lines at the prices of the selected store and service mode. */
export function useRepricing() {
  const store = useAppStore();
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const hasPrices = useStoreContext().prices !== null;
  const { pricingFunction, priceForItemInComboSlotSelection, priceForItemOptionModifier, isPriced } =
    useMenuOptionsContext();

  useEffect(() => {
    if (!hasPrices) return;
    const state = store.getState();
    const lines = selectors.ordering.selectCartEntries(state);
    const repriced = followMenuPrices(
      lines,
      { pricingFunction, priceForItemInComboSlotSelection, priceForItemOptionModifier, isPriced },
      selectors.loyalty.selectAppliedOffers(state),
    );
    // Lines are compared by identity: dispatching only when some line was replaced keeps a run
    // without price changes from writing a new list into the state.
    if (repriced.some((line, index) => line !== lines[index])) {
      store.dispatch(actions.ordering.setCartEntries(repriced));
    }
  }, [
    store,
    hasPrices,
    pricingFunction,
    priceForItemInComboSlotSelection,
    priceForItemOptionModifier,
    isPriced,
  ]);

  const isCartEntryInSwaps = (entry: CartEntry) => isInSwaps(entry, appliedOffers);
  const repriceCartEntries = (entries: CartEntry[]) =>
    repriceLines(
      entries,
      { pricingFunction, priceForItemInComboSlotSelection, priceForItemOptionModifier },
      isCartEntryInSwaps,
    );
  return { isCartEntryInSwaps, repriceCartEntries };
}
