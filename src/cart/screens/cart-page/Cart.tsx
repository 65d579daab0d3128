/*
 * Chooses what the cart's main screen shows: the empty state, a loading page or the content, with
 * notices and sheets on top. The price state is taken once here and handed to both the content and
 * the obstacle notice, so the two agree on it. Notices and sheets need the screen to have focus.
 * Unavailable items come first: while there are some, neither the obstacle notice nor the surprise
 * and upsize sheets are mounted.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { useIntl } from 'react-intl';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useAuthContext } from '@/identity/authContext';
import { useAuthRedirects } from '@/identity/guards/useAuthRedirects';
import { ModalSurprise } from '@/loyalty/components/surprise/ModalSurprise';
import { useOfferFeedback } from '@/loyalty/useOfferFeedback';
import { useStoreContext } from '@/restaurants/storeContext';
import { selectors, useAppSelector } from '@/state/store';
import { EmptyState } from '@/ui/empty-state/EmptyState';
import { Center } from '@/universal-components';
import { useIsSignUpAfterCart } from '../../accessors/useIsSignUpAfterCart';
import { useCartContext } from '../../cartContext';
import { OrderItemUnavailable } from '../../components/errors/OrderItemUnavailable';
import { ModalUpsize } from '../../components/upsize/ModalUpsize';
import { hasOrderableLine } from '../../model/cartLines';
import { useOrderContext } from '../../orderContext';
import { CartContent } from './CartContent';
import { CartLoading } from './CartLoading';
import { CartObstacle } from './CartObstacle';
import { useCartPrice } from './useCartPrice';

function EmptyCart() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  return (
    <Center flex={1} pb="16">
      <EmptyState
        heading={formatMessage({ id: 'cartIsEmpty' })}
        primaryButtonAction={() => navigate(routes.menu, { popCurrent: true })}
        primaryButtonLabel={formatMessage({ id: 'cartBrowseMenu' })}
        subheading={formatMessage({ id: 'cartIsEmptyHint' })}
      />
    </Center>
  );
}

/** Returning from the product page without saving ends the editing of the line. */
function useEndOfEditing(isFocused: boolean) {
  const { setCartIdEditing } = useOrderContext();
  // Runs when the screen gains focus, and on mounting if it has focus already. Losing focus clears
  // nothing, so the id of the edited line survives while another screen is on top.
  useEffect(() => {
    if (isFocused) setCartIdEditing(null);
  }, [isFocused, setCartIdEditing]);
}

/** The main screen of the cart's stack. */
export function Cart() {
  const { isAuthenticated, loading: isSigningIn } = useAuthContext();
  const { prices, pricesLoading } = useStoreContext();
  const { cartPreviewEntries } = useOrderContext();
  const { unavailableCartEntries } = useCartContext();
  const isSignUpAfterCart = useIsSignUpAfterCart();
  const isSurpriseAvailable = useAppSelector(selectors.loyalty.selectSurpriseAvailable);
  const isFocused = useIsFocused();
  const price = useCartPrice();
  // No redirect for a guest who is signed in, nor where useIsSignUpAfterCart lets the sign-up wait
  // until after the cart.
  useAuthRedirects({ skip: isAuthenticated || isSignUpAfterCart });
  useEndOfEditing(isFocused);
  useOfferFeedback();
  // In a layout effect, because the totals end the trace in an effect of theirs.
  useLayoutEffect(() => emitEvent(AppEventName.CART_RENDER), []);

  const hasUnavailableLines = unavailableCartEntries.length > 0;
  // Judged by hasOrderableLine and not by the number of entries, so a cart whose entries don't
  // pass that test is treated as empty too.
  const isEmpty = !hasOrderableLine(cartPreviewEntries);
  // Waits only while there is nothing to show yet. If prices are reloaded while older ones are
  // present, the second half is false and the content stays mounted. The same goes for a sign-in
  // check that runs while the guest is already authenticated.
  const isLoading = (isSigningIn && !isAuthenticated) || (pricesLoading && !prices);
  // Loading matters only for a cart with something in it, since isEmpty is tested first below. An
  // empty cart shows its empty state even while prices are on their way.
  const page = isLoading ? <CartLoading /> : <CartContent price={price} />;
  return (
    <>
      {isEmpty ? <EmptyCart /> : page}
      {isFocused && hasUnavailableLines && <OrderItemUnavailable isInCart items={unavailableCartEntries} />}
      {isFocused && !isEmpty && !hasUnavailableLines && (
        <>
          <CartObstacle price={price} />
          {/* One sheet after the other. */}
          {isSurpriseAvailable ? (
            <ModalSurprise>
              <ModalUpsize />
            </ModalSurprise>
          ) : (
            <ModalUpsize />
          )}
        </>
      )}
    </>
  );
}
