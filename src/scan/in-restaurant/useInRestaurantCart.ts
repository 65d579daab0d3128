/*
 * Keeps the guest's list of rewards and offers for the counter in local storage, along with the
 * date of its last modification. Changes pass through pure functions of the cart model, which take
 * the list and give the next one. An effect removes the kind of offer that the current flag rules
 * out, and signing out or changing region clears both list and date.
 */
import { useEffect } from 'react';
import { LaunchDarklyFlag, useFlag, useLDContext } from '@/core/flags/flagContext';
import { useOnRegionChange } from '@/core/locale/useOnRegionChange';
import { StorageKeys } from '@/core/storage/storageKeys';
import { useLocalStorageState } from '@/core/storage/useLocalStorageState';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { now } from '@/core/time/clock';
import { isNil, isRecord } from '@/core/utils/general';
import {
  addRules,
  createCartEntry,
  type EntryDetails,
  type EntryMatch,
  existCartEntry,
  ICartEntryType,
  type InRestaurantCartEntry,
  isCartEntryQuantityValid,
  isOfType,
  MIN_IN_RESTAURANT_CART_QUANTITY,
  removeCartEntries,
  removeCartEntry,
  updateCartEntry,
} from '../model/inRestaurantCart';

/**
 * Checks only the outer shape: the entry and its details must be records. The fields inside are
 * not looked at.
 */
const isReadableEntry = (entry: unknown) => isRecord(entry) && isRecord(entry.details);

/** Owns the list for the counter, and keeps it on the device. */
export function useInRestaurantCart() {
  const [inRestaurantCart, setCart, resetInRestaurantCart] = useLocalStorageState<InRestaurantCartEntry[]>({
    key: StorageKeys.IN_RESTAURANT_REDEMPTION,
    defaultReturnValue: [],
    // A damaged list begins anew.
    updateLocalStorageOnMount: (list: unknown) => ({
      shouldUpdate: !isNil(list) && !(Array.isArray(list) && list.every(isReadableEntry)),
    }),
  });
  // After a restart the date is its ISO text.
  const [lastModificationDate, updateLastModificationDate, clearLastModificationDate] = useLocalStorageState<
    Date | string | undefined
  >({ key: StorageKeys.IN_RESTAURANT_REDEMPTION_LAST_MOD, defaultReturnValue: undefined });

  const removeTypeFromCart = (type: ICartEntryType) =>
    setCart((cart) => removeCartEntries(cart, isOfType(type)));

  const { ldUserIsAuthenticated } = useLDContext();
  const hasStandardOffers = useFlag(LaunchDarklyFlag.ENABLE_LOYALTY_STANDARD_OFFERS);
  useEffect(() => {
    // Just one kind of offer may stay. With the flag on, a list of REWARD, LEGACY_OFFER and OFFER
    // keeps REWARD and OFFER; with it off, REWARD and LEGACY_OFFER.
    const isUnwanted = isOfType(hasStandardOffers ? ICartEntryType.LEGACY_OFFER : ICartEntryType.OFFER);
    // The list is a dependency of this effect and is also changed by it, so the check for an
    // unwanted entry is what ends the cycle. Waiting for the signed-in flag user keeps an earlier
    // flag value from costing the guest their offers.
    if (ldUserIsAuthenticated && existCartEntry(inRestaurantCart, isUnwanted)) {
      setCart((cart) => removeCartEntries(cart, isUnwanted));
    }
  }, [inRestaurantCart, hasStandardOffers, ldUserIsAuthenticated, setCart]);

  // Clears the date as well, which resetInRestaurantCart alone leaves in place.
  function forget() {
    resetInRestaurantCart();
    clearLastModificationDate();
  }
  useSignOutTask(forget);
  useOnRegionChange(forget);

  /** Returns the new entry, if the list has changed. */
  function addInRestaurantCartEntry(details: EntryDetails) {
    const entry = createCartEntry(details, { initialQuantity: MIN_IN_RESTAURANT_CART_QUANTITY });
    // An object that the updater below fills in. The return value is right only if setCart runs
    // the updater before it returns.
    const outcome = { hasChanged: false };
    if (entry) {
      setCart((cart) => {
        const next = addRules[entry.type](cart, entry);
        // Compares by identity, so a rule that refuses an entry must return the very list it was
        // given. A copy with equal content would count as a change.
        outcome.hasChanged = next !== cart;
        return next;
      });
    }
    // The date moves on with each attempt to add, even if the list stays the same.
    updateLastModificationDate(now());
    return outcome.hasChanged ? entry : undefined;
  }

  return {
    inRestaurantCart,
    addInRestaurantCartEntry,
    removeInRestaurantCartEntry: (match: EntryMatch) => {
      setCart((cart) => removeCartEntry(cart, match));
      clearLastModificationDate();
    },
    updateInRestaurantCartEntryQuantity: (entry: InRestaurantCartEntry, quantity: number) => {
      // Only rewards have a quantity that can change. Other entries and invalid quantities are
      // ignored without a word to the caller.
      if (entry.type !== ICartEntryType.REWARD || !isCartEntryQuantityValid(quantity)) return;
      setCart((cart) => updateCartEntry(cart, entry, { quantity }));
    },
    resetInRestaurantCart,
    existEntryTypeInRestaurantCart: (type: ICartEntryType) =>
      existCartEntry(inRestaurantCart, isOfType(type)),
    clearInRestaurantCartAllRewards: () => removeTypeFromCart(ICartEntryType.REWARD),
    isInRestaurantCartEmpty: inRestaurantCart.length === 0,
    lastModificationDate,
    updateLastModificationDate,
    removeTypeFromCart,
  };
}
