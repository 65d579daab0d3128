/*
 * Shows the store, its address and the total in a modal, and commits the order once the guest
 * agrees. The commit function, its busy flag and its error dialog come in as props, so the modal
 * can serve a page that already owns a commit as well as the standalone screen at the end, which
 * makes its own. A press on the button passes two checks, for closed service and for a reload the
 * guest hasn't seen, before anything is sent. The other way out leads to the store locator, with a
 * return path set beforehand.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { CustomEventNames, useMParticleContext } from '@/core/analytics/analyticsContext';
import { outsidePath } from '@/core/navigation/destination';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { routes } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useRoute } from '@/core/navigation/useRoute';
import { Heading, Page } from '@/payments/components/layout';
import { StaticMap } from '@/restaurants/location/map/StaticMap';
import type { Restaurant } from '@/restaurants/model/restaurant';
import { useStoreContext } from '@/restaurants/storeContext';
import { actions, useAppDispatch } from '@/state/store';
import { useLogElementClick } from '@/ui/analytics/useLogElementClick';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import { Modal } from '@/ui/modal/Modal';
import Picture from '@/ui/picture/Picture';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Box, Text } from '@/universal-components';
import { useCartContext } from '../cartContext';
import { GrandTotal } from '../components/totals/GrandTotal';
import { logCartPlaceOrder } from '../model/cartClicks';
import { NoPrice } from './components/NoPrice';
import { PlaceOrderButton } from './components/PlaceOrderButton';
import { UnavailableLines } from './components/UnavailableLines';
import { useAmountsDue } from './hooks/useAmountsDue';
import { useClosedModeMessage } from './hooks/useClosedModeMessage';
import { useCommitOrder } from './hooks/useCommitOrder';
import { getAddressLineId, getCityLine, isSwitchingStoresWithinCart } from './model/storeConfirmation';

/**
 * Passed with both clicks logged here, so that they reach the same two destinations.
 */
const DESTINATIONS = ['analytics', 'marketing'] as const;
const HEADER_HEIGHT = 150;

const AddressCard = Box.withConfig({
  bg: Styles.color.cardBackground,
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  borderRadius: Styles.borderRadius,
  p: '4',
  gap: '1',
});

/**
 * A store without an image gets a map of the same height, so the layout below doesn't shift. The
 * test id is set only for the map, which lets a test tell the two apart. Missing coordinates fall
 * back to 0, so the map still receives numbers.
 */
function StoreView({ store }: { store: Restaurant }) {
  const { restaurantImage, name, latitude, longitude } = store;
  return (
    <Box
      height={HEADER_HEIGHT}
      justifyContent="center"
      overflow="hidden"
      testID={restaurantImage ? undefined : 'MapContainer'}
    >
      {restaurantImage ? (
        <Picture image={restaurantImage} alt={name ?? 'Restaurant Name Missing'} width="full" />
      ) : (
        <StaticMap initialZoomIOS={8000} position={{ lat: latitude ?? 0, lng: longitude ?? 0 }} />
      )}
    </Box>
  );
}

/**
 * Extends the result of useCommitOrder, so a caller can spread that hook's result straight into
 * the props. The caller must render this with the same commit it uses elsewhere, or the busy flag
 * here won't reflect it.
 */
interface StoreConfirmationProps extends ReturnType<typeof useCommitOrder> {
  reloadAmount: number;
  onDismiss: () => void;
}

/** Asks whether the order goes to the right store, and places it. */
export function StoreConfirmation({
  commitOrder,
  isCommiting,
  ErrorDialog,
  reloadAmount,
  onDismiss,
}: StoreConfirmationProps) {
  const { formatMessage } = useIntl();
  // The initial value is kept for the life of the component, even when the amount changes later.
  // Opened with 0 and then priced again to 500, it stays false and confirm sends the guest back.
  // Opened with 500, it is true and confirm goes on to commit.
  const [hasSeenReload] = useState(reloadAmount > 0);
  const dispatch = useAppDispatch();
  const analytics = useMParticleContext();
  const logClick = useLogElementClick();
  const { navigate, routeNameNormalized } = useNavigation();
  const { pathname } = useRoute();
  // A modal lies over every screen, so this one is hidden while a screen that was opened from it is on top.
  const isFocused = useIsFocused();
  const { setStoreLocatorCallbackUrl } = useLocationContext();
  const { shouldConfirmStoreOnCheckout } = useUIContext();
  const { store } = useStoreContext();
  const { serviceMode, serverOrder, priceOrderSuccess, isPricing } = useCartContext();
  // The tip comes from the same hook that works out the amounts on the payment page, so the total
  // here agrees with the one shown there.
  const { tipAmount } = useAmountsDue(serverOrder);
  const getClosedModeMessage = useClosedModeMessage();
  const [ClosedModeDialog, openClosedModeDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Payment Page',
  });

  // The order of steps matters: the click is logged whatever follows, then each check may end the
  // attempt, and only an attempt that passes both is logged as placing an order.
  function confirm() {
    logClick({ path: routeNameNormalized(), element: 'button', element_name: 'place_order' }, DESTINATIONS);
    // Asked at the moment of the press and not while rendering, because a store can close while
    // the modal stands open.
    const message = getClosedModeMessage();
    if (message) return openClosedModeDialog({ message });
    // Only the payment page shows what pays for a reload.
    if (reloadAmount > 0 && !hasSeenReload) return onDismiss();
    logCartPlaceOrder(analytics);
    // Set before the commit starts, since an order can change which offers the guest has.
    dispatch(actions.loyalty.setShouldRefetchOffers(true));
    // The promise isn't awaited: progress comes back through isCommiting, and failures through
    // ErrorDialog.
    void commitOrder();
  }

  function chooseAnotherStore() {
    // Once a commit is running the store can't be changed, as the order on its way was made for
    // this one. The link has no disabled state of its own, so this check is what stops it.
    if (isCommiting) return;
    logClick({ path: routeNameNormalized(), element: 'link', element_name: 'choose_location' }, DESTINATIONS);
    analytics.logNavigationClick(CustomEventNames.BUTTON_CLICK_OTHER_LOCATION);
    // This and the callback path must be set before navigating, so that the locator finds them
    // when it opens.
    shouldConfirmStoreOnCheckout(false);
    // A switch made within the cart returns to the cart's main page. From elsewhere the return
    // path is derived from the current one.
    setStoreLocatorCallbackUrl(
      isSwitchingStoresWithinCart(pathname) ? routes.cartMain : outsidePath(pathname),
    );
    navigate(routes.storeLocator);
  }

  // An empty string keeps the message valid for a store without a street address.
  const location = store.physicalAddress?.address1 ?? '';
  // While a commit runs, the modal can't be dismissed and the total stays as it is, without a
  // loading state, even if pricing starts or its success flag drops. The button is stricter than
  // the total: it needs a successful price, so during pricing the guest may see the total but
  // can't confirm. Both dialogs stand beside the modal and not in it, so hiding the modal doesn't
  // unmount them.
  return (
    <>
      <Modal
        isOpen={isFocused}
        onDismiss={onDismiss}
        allowsDismiss={!isCommiting}
        backgroundColor={Styles.color.background}
        mParticleEventData={{ modalAppearanceEventMessage: 'Confirm store' }}
      >
        <Box flexGrow={1} testID="store-confirmation-modal">
          <StoreView store={store} />
          <Page>
            <Heading>{formatMessage({ id: 'confirmYourStore' })}</Heading>
            <AddressCard testID="store-confirmation-location">
              <Text nativeID="street-address" fontWeight="bold" textAlign="center">
                {formatMessage({ id: getAddressLineId(serviceMode) }, { location })}
              </Text>
              <Text nativeID="city-state-zip-address" textAlign="center" textTransform="capitalize">
                {getCityLine(store.physicalAddress)}
              </Text>
            </AddressCard>
            {/* Not at the foot, where the second half of a double tap on the payment page would land. */}
            <Box gap="3">
              {priceOrderSuccess || isPricing || isCommiting ? (
                <GrandTotal
                  cart={serverOrder.cart}
                  serverOrderTip={serverOrder.delivery?.tipCents ?? 0}
                  tipAmount={tipAmount}
                  isLoading={isPricing && !isCommiting}
                />
              ) : (
                <NoPrice />
              )}
              <Text variant="copyTwo">{formatMessage({ id: 'cartTotalNote' })}</Text>
              <PlaceOrderButton
                confirmation
                reloadAmount={reloadAmount}
                disabled={isCommiting || !priceOrderSuccess}
                isLoading={isCommiting}
                onPress={confirm}
              />
              <LinkBase
                isUnderlined
                onPress={chooseAnotherStore}
                minHeight={44}
                alignItems="center"
                justifyContent="center"
              >
                {formatMessage({ id: 'confirmationDifferentLocation' })}
              </LinkBase>
            </Box>
          </Page>
        </Box>
      </Modal>
      <ErrorDialog />
      <ClosedModeDialog />
    </>
  );
}

/** The confirmation as a screen of its own, which pays through the main layer. */
export function StoreConfirmationModal() {
  // Going back serves as the dismissal here, because this confirmation is a screen on the stack
  // and not a part of the payment page.
  const { goBack } = useNavigation();
  // Measured outside the confirmation, which takes the amount as a prop and compares later values
  // with the one it was mounted with.
  const { reloadAmount } = useAmountsDue(useCartContext().serverOrder);
  return (
    <>
      <StoreConfirmation {...useCommitOrder()} reloadAmount={reloadAmount} onDismiss={goBack} />
      <UnavailableLines />
    </>
  );
}
