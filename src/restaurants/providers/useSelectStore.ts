import { useState } from 'react';
import { useIntl } from 'react-intl';
import type { CartEntry } from '@/cart/model/cartEntry';
import type { ServiceMode } from '@/core/constants/ordering';
import { announceToast } from '@/core/events/toastChannel';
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
  const { formatList, formatMessage } = useIntl();
  const [notice, setNotice] = useState<StoreNotice | null>(null);
  const [onConfirmStoreChangeParams, setParams] =
    useState<StoreContextValue['onConfirmStoreChangeParams']>(null);

  /** The callback takes these lines out of the cart, and no dialog has named them. */
  const tellWhatGoes = (lines: readonly CartEntry[]) => {
    if (lines.length === 0) return;
    const items = formatList(lines.map(({ name }) => name));
    announceToast({ variant: 'default', text: formatMessage({ id: 'itemsRemovedForStore' }, { items }) });
  };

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

    if (decision.action === 'keep' || decision.action === 'change') {
      tellWhatGoes(unavailableCartEntries);
      return decision.action === 'keep' ? callback?.() : onConfirmStoreChange(change);
    }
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
    if (selection.isWanted?.() ?? true) await decide(newStore, selection);
  });

  return {
    selectStore,
    onConfirmStoreChangeParams,
    clearOnConfirmStoreChangeParams: useStableCallback(() => setParams(null)),
    notice,
    closeNotice: useStableCallback(() => setNotice(null)),
  };
}
