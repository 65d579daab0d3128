import { useEffect, useState } from 'react';
import type { CartEntry } from '@/cart/model/cartEntry';
import { announceToast } from '@/core/events/toastChannel';
import { useLocale } from '@/core/locale/intlContext';
import { useOnRegionChange } from '@/core/locale/useOnRegionChange';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { isRecord } from '@/core/utils/general';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useStoreContext } from '@/restaurants/storeContext';
import { usePosVendor } from '@/restaurants/usePosVendor';
import { isReadableLine } from '@/state/readable';
import { selectors, useAppSelector } from '@/state/store';
import type { EvaluatedOffer } from '../model/offers/evaluatedOffer';
import { findOfferByUniqId, getUniqIdForOffer } from '../model/offers/offerHelpers';
import { createOfferCartEntry, priceOffer } from '../model/offers/selectedOffer';

/** The offer as the guest chose it, and the cart line that it had then. */
interface Selection {
  selectedOffer: EvaluatedOffer;
  selectedOfferCartEntry: CartEntry | null;
}

function readSelection(): Selection | null {
  const { selectedOffer, selectedOfferCartEntry = null } =
    WebLocalStorage.getItem<Partial<Selection>>(StorageKeys.OFFER) ?? {};
  const isReadable =
    isRecord(selectedOffer) && (selectedOfferCartEntry === null || isReadableLine(selectedOfferCartEntry));
  if (!isReadable) return null;
  // The device keeps the date as text.
  const expiresOnDatetime = selectedOffer.expiresOnDatetime && new Date(selectedOffer.expiresOnDatetime);
  return { selectedOffer: { ...selectedOffer, expiresOnDatetime }, selectedOfferCartEntry };
}

const findOffer = (id: string, offers: readonly EvaluatedOffer[]) =>
  findOfferByUniqId(id, offers) ?? offers.find(({ _id }) => _id === id);

/** The offer's cart line with what the guest has changed in it since, and with its name in their language. */
function useOfferLine(offer: EvaluatedOffer | null, firstLine: CartEntry | null) {
  const { language } = useLocale();
  const edited = useAppSelector(selectors.ordering.selectOfferEntry);
  if (!offer || !firstLine) return null;
  const line = edited?.cartId === firstLine.cartId ? edited : firstLine;
  return { ...line, name: createOfferCartEntry(offer, language)?.name || firstLine.name };
}

/** The one offer in the guest's mobile order, with its cart line and its price. It outlives the app's run. */
export function useSelectedOffer(offers: readonly EvaluatedOffer[], refreshOffers: () => void) {
  const { language } = useLocale();
  const { prices } = useStoreContext();
  const { vendor } = usePosVendor();
  const [selection, setSelection] = useState(readSelection);
  // An offer that was just unlocked by a promo code. It is selected once the reloaded list contains it.
  const [awaitedId, setAwaitedId] = useState<string>();

  const select = (offer?: EvaluatedOffer) => {
    setAwaitedId(undefined);
    setSelection(
      offer ? { selectedOffer: offer, selectedOfferCartEntry: createOfferCartEntry(offer, language) } : null,
    );
  };
  const arrived = awaitedId && findOffer(awaitedId, offers);
  if (arrived) select(arrived);
  useSignOutTask(select);
  useOnRegionChange(select);

  const chosen = selection?.selectedOffer ?? null;
  // The list has its texts in the language of now.
  const selectedOffer = chosen && (findOfferByUniqId(getUniqIdForOffer(chosen), offers) ?? chosen);
  const selectedOfferCartEntry = useOfferLine(selectedOffer, selection?.selectedOfferCartEntry ?? null);
  useEffect(() => {
    WebLocalStorage.setItem(
      StorageKeys.OFFER,
      selectedOffer ? { selectedOffer, selectedOfferCartEntry } : undefined,
    );
  }, [selectedOffer, selectedOfferCartEntry]);

  const offerLineId = selectedOfferCartEntry?.cartId;
  return {
    selectedOffer,
    selectedOfferCartEntry,
    selectedOfferPrice: selectedOffer ? priceOffer(selectedOffer, prices, vendor) : 0,
    isSelectedOfferCartEntry: ({ cartId }: Pick<CartEntry, 'cartId'>) => cartId === offerLineId,
    selectOfferById: useStableCallback((id: string) => {
      const offer = findOffer(id, offers);
      if (offer) return select(offer);
      setAwaitedId(id);
      refreshOffers();
    }),
    clearSelectedOffer: useStableCallback(
      ({ popToast = false, doLog = true }: { popToast?: boolean; doLog?: boolean } = {}) => {
        select();
        if (!selectedOffer) return;
        if (popToast) announceToast({ variant: 'default', messageId: 'offerRemoved' });
        if (doLog)
          defaultLogger.info({ message: 'The selected offer was removed', offerId: selectedOffer._id });
      },
    ),
  };
}
