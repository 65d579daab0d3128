/*
 * Draws the button that leads from the menu to the cart, with the number of entries in its label.
 * A press disables the button at once; the debounced step then logs the press, navigates, and
 * starts the timer that enables the button again.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useOrderContext } from '@/cart/orderContext';
import { getCurrentPathname } from '@/core/navigation/currentPathname';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { debounce, getTestID } from '@/core/utils/general';
import { Box, Button } from '@/vq-design-system/src';
import { useLogElementClick } from '../analytics/useLogElementClick';

/** How long the spinner stays while the cart opens. */
const OPENING_MS = 1000;

/**
 * Returns a function that logs two events for a press, the second for analytics and marketing.
 */
function useLogReview() {
  const logElementClick = useLogElementClick();
  const { serviceMode } = useOrderContext();
  return () => {
    logElementClick({
      path: undefined,
      element: 'button',
      element_name: 'review button',
      service_mode: serviceMode,
    });
    // The path is read when the press is logged, not at render. Any path other than the menu root
    // is reported as '/menu/section'.
    const path = getCurrentPathname() === ROUTES.MENU.ROOT ? ROUTES.MENU.ROOT : '/menu/section';
    logElementClick({ path, element: 'button', element_name: 'review_order' }, ['analytics', 'marketing']);
  };
}

/** Takes the guest from the menu to the cart. */
export function OrderReviewButton() {
  const { formatMessage } = useIntl();
  // Only the presence of an inset counts: the box drops its own bottom padding if there is one and
  // has 4.5 if it is 0.
  const { bottom } = useSafeAreaInsets();
  const { navigate } = useNavigation();
  const { numCartPreviewEntries } = useOrderContext();
  const logReview = useLogReview();
  const [isOpening, setIsOpening] = useState(false);
  const isCartEmpty = numCartPreviewEntries === 0;

  const openCart = debounce(() => {
    // Logging has to come before navigating, or the path read there could already be the cart's.
    logReview();
    navigate(ROUTES.CART.ROOT);
    // The menu can stay mounted beneath the cart, so the button must be released for a guest who
    // comes back.
    setTimeout(() => setIsOpening(false), OPENING_MS);
  });
  const press = () => {
    setIsOpening(true);
    openCart();
  };

  return (
    <Box p="4" pb={bottom > 0 ? '0' : '4.5'} backgroundColor="surface_2">
      <Button
        variant="primary"
        loadingColor="surface_2"
        showSpinner={isOpening}
        isDisabled={isCartEmpty || isOpening}
        testID={getTestID('menu-review-order-button')}
        onPress={press}
      >
        {isCartEmpty
          ? formatMessage({ id: 'reviewButtonEmptyCart' })
          : formatMessage({ id: 'reviewButton' }, { numCartEntries: numCartPreviewEntries })}
      </Button>
    </Box>
  );
}
