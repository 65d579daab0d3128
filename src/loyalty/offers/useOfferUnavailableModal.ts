/*
 * Sets up a dialog with two answers for an offer that can't be redeemed, and connects both to the
 * caller's cancellation.
 */
import { routes } from '@/core/navigation/routes';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';

interface OfferUnavailableOptions {
  onCancelRedemption: () => void;
  navigate: (route: typeof routes.base) => void;
}

/** Either answer ends the redemption; cancelling also takes the guest home. */
export const useOfferUnavailableModal = ({ onCancelRedemption, navigate }: OfferUnavailableOptions) =>
  useDialogModal({
    showCancel: true,
    allowDismiss: false,
    modalAppearanceEventMessage: 'Cancel Redemption: Offer unavailable',
    // The wrapper passes no argument on, because the cancellation in useOfferRedemption would take
    // a first argument as keepSelectedOffer.
    onConfirm: () => onCancelRedemption(),
    onCancel: () => {
      onCancelRedemption();
      navigate(routes.base);
    },
  });
