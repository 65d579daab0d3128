/*
 * Asks the guest before a line leaves the cart. The line given to `confirmRemoveFromCart` is the
 * one that the dialog names and, once confirmed, passes to `removeFromCart`. The caller has to
 * render `removeItemDialog` for the question to appear.
 */
import { useIntl } from 'react-intl';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { selectors, useAppSelector } from '@/state/store';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';
import type { CartEntry } from '../model/cartEntry';
import { hasOfferPrice } from '../model/pricing/reprice';

export function useRemoveItemDialog(removeFromCart: (entry: CartEntry) => void) {
  const { formatMessage } = useIntl();
  const { isSelectedOfferCartEntry } = useOffersContext();
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  const [Dialog, confirmRemoveFromCart, line] = useDialogModal<CartEntry>({
    showCancel: true,
    onConfirm: (entry) => entry && removeFromCart(entry),
    modalAppearanceEventMessage: 'Confirmation: Remove item from cart',
  });

  // There is no line until the dialog has been opened with one. Without an offer the extra text is
  // empty, and `trim` removes a space left at either end of the message.
  const hasOffer = line && (isSelectedOfferCartEntry(line) || hasOfferPrice(line, appliedOffers));
  const offerText = hasOffer ? formatMessage({ id: 'removeItemFromCartOfferText' }) : '';
  const removeItemDialog = (
    <Dialog
      body={line ? formatMessage({ id: 'removeItemFromCart' }, { item: line.name, offerText }).trim() : ''}
      buttonLabel={formatMessage({ id: 'remove' })}
      heading={formatMessage({ id: 'removeItem' })}
    />
  );
  return { removeItemDialog, confirmRemoveFromCart };
}
