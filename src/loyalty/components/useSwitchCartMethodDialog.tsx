/*
 * Supplies the dialog that asks before redeeming moves between the counter and a mobile order, a
 * function to open it, and two flags that tell a screen when to ask. Whether the counter list has
 * entries decides both the wording and which list is emptied. The caller's callbacks travel with
 * the opening call as `Answers`.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useOrderContext } from '@/cart/orderContext';
import { useInRestaurantRedemptionContext } from '@/scan/inRestaurantRedemptionContext';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';

interface Answers {
  onConfirm?: () => void;
  onCancel?: () => void;
}

const toInStore = {
  heading: 'changeRedemptionToInStore',
  body: 'changeRedemptionToInStoreDescription',
  confirm: 'changeRedemptionToInStoreConfirmLabel',
} as const;

const toPickUp = {
  heading: 'changeRedemptionToPickUp',
  body: 'changeRedemptionToPickUpDescription',
  confirm: 'changeRedemptionToPickUpConfirmLabel',
} as const;

/**
 * A missing list counts as empty.
 */
const useHasCounterEntries = () =>
  Boolean(useInRestaurantRedemptionContext().inRestaurantRedemptionCart?.length);

type Dialog = ReturnType<typeof useDialogModal<Answers>>[0];

/**
 * Reads the counter list itself, so the wording can change while the component handed to the
 * screen stays the same.
 */
function WordedDialog({ Dialog }: { Dialog: Dialog }) {
  const { formatMessage } = useIntl();
  const { heading, body, confirm } = useHasCounterEntries() ? toPickUp : toInStore;
  return (
    <Dialog
      heading={formatMessage({ id: heading })}
      body={formatMessage({ id: body })}
      confirmLabel={formatMessage({ id: confirm })}
      cancelLabel={formatMessage({ id: 'noThankYou' })}
    />
  );
}

const withTexts = (Dialog: Dialog) => () => <WordedDialog Dialog={Dialog} />;

/**
 * A guest redeems either at the counter or in a mobile order. A screen that is about to mix the two asks first;
 * confirming empties the list that the guest leaves.
 */
export function useSwitchCartMethodDialog() {
  const {
    inRestaurantRedemptionEnabled = false,
    enableOfferRedemption,
    enableRewardRedemption,
    resetInRestaurantRedemption,
  } = useInRestaurantRedemptionContext();
  const hasCounterEntries = useHasCounterEntries();
  const { isCartEmpty, emptyCart } = useOrderContext();

  const [Dialog, openSwitchCartMethod] = useDialogModal<Answers>({
    showCancel: true,
    allowDismiss: false,
    modalAppearanceEventMessage: 'Switching redemption method',
    // The old list is emptied before the caller's callback runs, so that whatever the callback
    // adds isn't swept away with it. With entries at the counter, the mobile cart is left alone.
    onConfirm: (answers) => {
      if (hasCounterEntries) resetInRestaurantRedemption?.();
      else if (!isCartEmpty) emptyCart();
      answers?.onConfirm?.();
    },
    onCancel: (answers) => answers?.onCancel?.(),
  });
  // Wrapped once and kept in state: `withTexts` returns a new component type on each call, and a
  // new type on each render would mount the dialog again.
  const [SwitchCartMethodDialog] = useState(() => withTexts(Dialog));

  // With redemption in the restaurant enabled, one item in the cart and an empty counter list, the
  // first flag is true if offers or rewards can be redeemed, and the second is false.
  return {
    SwitchCartMethodDialog,
    openSwitchCartMethod,
    shouldShowSwitchToStoreDialog:
      inRestaurantRedemptionEnabled &&
      !isCartEmpty &&
      Boolean(enableOfferRedemption || enableRewardRedemption),
    shouldShowSwitchToMobileDialog: inRestaurantRedemptionEnabled && hasCounterEntries,
  };
}
