/*
 * Lays out the cart page, with the details and the order inside the full-page screen and the
 * payment part after it. One payment step object, made from the price and the availability of the
 * offers, ties the parts together: CartDetails reports to it whether the delivery details are
 * valid, and PickupDetails and Payment receive it. A failed price adds a strip with a retry button
 * to the header.
 */
import { memo } from 'react';
import { useIntl } from 'react-intl';
import { Box, HStack, Text } from '@/universal-components';
import { useCartHasUnavailableOffers } from '../../accessors/useLoyaltyIncentivesAvailability';
import { Helmet } from '../../components/blanks';
import { FullPageScreen } from '../../components/FullPageScreen';
import { CartItemButton } from '../../components/lines/cartItemParts';
import { CartErrorMessages } from '../../components/offers/CartErrorMessages';
import { useOrderContext } from '../../orderContext';
import { CartDetails } from '../details/CartDetails';
import { CancellationPolicy, Payment, PickupDetails } from '../payment-step/Payment';
import { usePaymentStep } from '../payment-step/usePaymentStep';
import { CartContentWrapper, Sections } from './cartPageParts';
import type { CartPrice } from './useCartPrice';
import { YourCart } from './YourCart';

/** An empty box: 50 pixels high, or as high as it is told. */
const MobileSpacer = Box.withConfig<{ height?: number }>(({ height }) => ({
  height: height ? `${height}px` : '50px',
}));

/**
 * Shown for the status 'failed' only; otherwise the header gets false, which renders nothing. The
 * alert role lets a screen reader announce the strip when it turns up after the page has opened.
 * The text takes the free width, so that the button keeps its own.
 */
function PriceFailure({ onRetry }: { onRetry: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <HStack
      alignItems="center"
      bg="token.background-inline-alert-error"
      pl="4"
      pr="2"
      py="1"
      role="alert"
      space="2"
    >
      <Text flex={1} fontSize="sm" variant="copyOne">
        {formatMessage({ id: 'cartPriceFailed' })}
      </Text>
      <CartItemButton onPress={onRetry}>{formatMessage({ id: 'tryAgain' })}</CartItemButton>
    </HStack>
  );
}

function Content({ price }: { price: CartPrice }) {
  const { formatMessage } = useIntl();
  const { isDelivery, calculateCartTotalWithDiscount } = useOrderContext();
  // Goes both to the payment step and to the error messages, so that what the guest reads and what
  // the step works with come from the same value.
  const hasUnavailableOffers = useCartHasUnavailableOffers();
  // Called once and shared. CartDetails must set the validity on the same step that Payment gets,
  // so don't call the hook again inside those components.
  const step = usePaymentStep({ price, hasUnavailableOffers });

  return (
    <>
      <Helmet title={formatMessage({ id: 'cart' })} />
      <FullPageScreen
        disableClose
        headerBottom={price.status === 'failed' && <PriceFailure onRetry={price.retry} />}
        testID="cart-page"
      >
        <CartContentWrapper>
          <Sections>
            <CartDetails onDeliveryValidity={step.setAreDeliveryDetailsValid}>
              <PickupDetails step={step} />
            </CartDetails>
            <CartErrorMessages
              isCartTotalNegative={calculateCartTotalWithDiscount().isCartTotalNegative}
              isOfferNotAvailable={hasUnavailableOffers}
            />
            <YourCart priceStatus={price.status} />
          </Sections>
          {isDelivery && <CancellationPolicy />}
          <MobileSpacer height={16} />
        </CartContentWrapper>
      </FullPageScreen>
      <Payment step={step} />
    </>
  );
}

export const CartContent = memo(Content);
