import { useState } from 'react';
import { findOfferIndexByUniqId, offerMatchesUniqID } from '@/loyalty/model/offers/offerHelpers';
import { type OffersContextValue, useOffersContext } from '@/loyalty/offers/offersContext';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';

type Offers = Pick<
  OffersContextValue,
  'clearSelectedOffer' | 'selectOfferById' | 'selectedOffer' | 'setRedemptionMethod'
>;

/** The offer modal's state. Its caller draws `Confirm`, which asks before another offer's selection is replaced. */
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

/** Selects a won offer without asking, and opens it. */
export function useTimelineSelectOffer() {
  const context = useOffersContext();
  const { modalIsOpen, openModal, closeModal } = useOffersModal(context);
  const selectOffer = (id: string) => {
    if (findOfferIndexByUniqId(id, context.offers) === -1) return;
    context.selectOfferById(id);
    context.setRedemptionMethod(null);
    openModal();
  };
  return { isOfferModalOpen: modalIsOpen, closeOfferModal: closeModal, selectOffer };
}
