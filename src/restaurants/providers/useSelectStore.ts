import { useState } from 'react';
import type { ServiceMode } from '@/core/constants/ordering';
import WebSessionStorage, { SessionStorageKeys } from '@/core/storage/webSessionStorage';
import { now } from '@/core/time/clock';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { offerIsAvailable } from '@/loyalty/model/offerAvailability';
import { mergeRestaurantData } from '../model/mergeRestaurantData';
import type { Restaurant } from '../model/restaurant';
import { decideStoreChange, type StoreChangeDecision } from '../model/storeChange';
import { useGetRestaurantFn } from '../queries/useGetRestaurantFn';
import { useServiceModeContext } from '../serviceModeContext';
import type { StoreChange, StoreContextValue, StoreSelection } from '../storeContext';
import { useOrderingRules } from '../useOrderingRules';

const { HAS_SHOWN_STORE_CHANGE_DIALOG } = SessionStorageKeys;

/** A dialog about a change of store: either a refusal or a question. */
export interface StoreNotice {
  decision: StoreChangeDecision;
  change: StoreChange;
  serviceMode: ServiceMode | null;
}

type CurrentStore = Pick<
  StoreContextValue,
  'storeProxy' | 'isStoreOpenAndUnavailable' | 'onConfirmStoreChange'
>;

/** Gathers the facts for `decideStoreChange`, and carries out what it decides. */
export function useSelectStore({
  storeProxy,
  isStoreOpenAndUnavailable,
  onConfirmStoreChange,
}: CurrentStore) {
  const rules = useOrderingRules();
  const { serviceMode: currentMode } = useServiceModeContext();
  const getRestaurant = useGetRestaurantFn();
  const [notice, setNotice] = useState<StoreNotice | null>(null);
  const [onConfirmStoreChangeParams, setParams] =
    useState<StoreContextValue['onConfirmStoreChangeParams']>(null);

  // A stable callback, so that it reads the state after the request, not the one before it.
  const decide = useStableCallback(async (newStore: Restaurant, selection: StoreSelection) => {
    const { callback, hasCartItems, selectedOffer, unavailableCartEntries } = selection;
    const serviceMode = selection.requestedServiceMode ?? currentMode;
    const change = { newStore, callback };
    const facts = {
      newStore,
      serviceMode,
      currentAddress: storeProxy.physicalAddress,
      isCurrentStoreOpenAndUnavailable: isStoreOpenAndUnavailable,
      hasCartItems,
      hasUnavailableLines: unavailableCartEntries.length > 0,
      hasShownDisclaimer: Boolean(WebSessionStorage.getItem(HAS_SHOWN_STORE_CHANGE_DIALOG)),
      offerFits: !selectedOffer || !serviceMode || offerIsAvailable(selectedOffer, serviceMode),
    };
    const decision = decideStoreChange(facts, rules, now());

    if (decision.action === 'keep') return callback?.();
    if (decision.action === 'change') return onConfirmStoreChange(change);
    if (decision.action === 'askToRemoveLines') return setParams({ ...change, unavailableCartEntries });
    setNotice({ decision, change, serviceMode });
    if (decision.action === 'askToConfirm') WebSessionStorage.setItem(HAS_SHOWN_STORE_CHANGE_DIALOG, true);
  });

  const selectStore = useStableCallback(async (selection: StoreSelection) => {
    const { sanityStore } = selection;
    const orxRestaurant = await getRestaurant(sanityStore.number ?? '');
    const newStore = orxRestaurant
      ? mergeRestaurantData({ orxRestaurant, sanityStore })
      : { ...sanityStore, available: undefined };
    await decide(newStore, selection);
  });

  return {
    selectStore,
    onConfirmStoreChangeParams,
    clearOnConfirmStoreChangeParams: useStableCallback(() => setParams(null)),
    notice,
    closeNotice: useStableCallback(() => setNotice(null)),
  };
}
