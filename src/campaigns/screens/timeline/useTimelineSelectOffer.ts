import { useState } from 'react';
import { findOfferByUniqId, offerMatchesUniqID } from '@/loyalty/model/offers/offerHelpers';
import { type OffersContextValue, useOffersContext } from '@/loyalty/offers/offersContext';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';

type Offers = Pick<
  OffersContextValue,
  'clearSelectedOffer' | 'selectOfferById' | 'selectedOffer' | 'setRedemptionMethod'
>;

/**
 * The state of a modal whose offer is selected, and so is part of the mobile order. Its caller draws `Confirm`, which
 * asks before another offer's selection is replaced.
 */
export function useOffersModal({
  clearSelectedOffer,
  selectOfferById,
  selectedOffer,
  setRedemptionMethod,
}: Offers) {
  const [modalIsOpen, setModalIsOpen] = useState(false);
  const openModal = () => setModalIsOpen(true);
  const select = (id: string) => {
    selectOfferById(id);
    setRedemptionMethod(null);
    openModal();
  };
  const [Confirm, askToReplace] = useDialogModal<{ id: string }>({
    showCancel: true,
    modalAppearanceEventMessage: 'Confirmation: Select new offer',
    onConfirm: (pending) => {
      if (!pending) return;
      clearSelectedOffer();
      select(pending.id);
    },
  });
  const makeOfferClickHandler = (id: string) => () =>
    !selectedOffer || offerMatchesUniqID(id, selectedOffer) ? select(id) : askToReplace({ id });
  return { modalIsOpen, openModal, closeModal: () => setModalIsOpen(false), Confirm, makeOfferClickHandler };
}

/** Opens a won offer to look at. It isn't selected: that would put it into the mobile order. */
export function useTimelineSelectOffer() {
  const { offers } = useOffersContext();
  const [openId, setOpenId] = useState<string>();
  const openOffer = openId ? findOfferByUniqId(openId, offers) : undefined;
  return {
    openOffer,
    isOfferModalOpen: openOffer !== undefined,
    closeOfferModal: () => setOpenId(undefined),
    selectOffer(id: string) {
      if (findOfferByUniqId(id, offers)) setOpenId(id);
    },
  };
}
