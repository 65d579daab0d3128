/*
 * Builds the order part of the cart page, from the product lines and offers down to the totals and
 * the loyalty points. Order places the parts, and most of them take their data from contexts and
 * the store instead of props. The price status that is passed in decides whether Totals gets the
 * server's order. When a suggestion is added, Order holds the list of visible lines for a moment,
 * and Lines draws only those until the hold ends.
 */
import { memo } from 'react';
import { useIntl } from 'react-intl';
import { CartEntryType } from '@/core/constants/ordering';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useAuthContext } from '@/identity/authContext';
import { UIPattern } from '@/loyalty/model/offers/evaluatedOffer';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useIsLoyaltyEnabled } from '@/loyalty/useIsLoyaltyEnabled';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import useLoyaltyCardRegion from '@/loyalty/useLoyaltyCardRegion';
import { useFeatureMenuAddOn } from '@/menu/hooks/useFeatureMenu';
import { isDelivery } from '@/restaurants/model/serviceModes';
import { selectors, useAppSelector } from '@/state/store';
import { useIsMobileBp } from '@/ui/breakpoints/breakpoints';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { useForNow } from '@/ui/lazy/useForNow';
import { Box, HStack, Text } from '@/universal-components';
import useFoodware from '../../accessors/useFoodware';
import { useCartContext } from '../../cartContext';
import { CartItem } from '../../components/lines/CartItem';
import { CartOffer, LoyaltyDiscountCartOffer } from '../../components/offers/CartOffer';
import { CartRewardDropdown, RewardDropdown } from '../../components/rewards/CartRewardDropdown';
import { KelmsRewardsPoints } from '../../components/rewards/KelmsRewardsPoints';
import { CartItems, cartTotalsTheme } from '../../components/totals/rows';
import { Totals } from '../../components/totals/Totals';
import { UpsellStrategy } from '../../components/upsell/UpsellStrategy';
import { mapEntryTypeToOfferType } from '../../model/cartLines';
import { useOrderContext } from '../../orderContext';
import { CartPromoCodes } from '../promo-codes/CartPromoCodes';
import { Section, SectionTitle } from './cartPageParts';
import { DonationContainer } from './DonationContainer';
import FoodwareContainer from './FoodwareContainer';
import type { CartPrice } from './useCartPrice';

function YourCartHeading() {
  const { formatMessage } = useIntl();
  return <SectionTitle testID="your-cart-heading">{formatMessage({ id: 'yourCart' })}</SectionTitle>;
}

/** The products. Donations and foodware are shown in cards of their own. */
function Lines({ only }: { only?: string[] }) {
  // The same list from which Order takes the ids to hold, so the ids in `only` match these lines.
  const { cartPreviewEntries } = useOrderContext();
  // The line of the selected offer is drawn with the offer's type and price. That is done on a
  // copy, so the entry in the cart keeps its own values.
  const { selectedOfferPrice, isSelectedOfferCartEntry } = useOffersContext();
  const appliedOffers = useAppSelector(selectors.loyalty.selectAppliedOffers);
  // Offers and rewards are both matched to a line by its cartId. A line without them gets
  // undefined for each.
  const appliedRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const { isFoodware } = useFoodware();
  // The first filter applies the held list and lets every line through if there is none. With
  // `only` as ["a"] and the lines "a" and "b", "b" is hidden until the hold ends. The second drops
  // offer discounts as well as the lines that have cards of their own.
  return cartPreviewEntries
    .filter(({ cartId }) => only?.includes(cartId) ?? true)
    .filter((line) => !line.isDonation && !isFoodware(line) && line.type !== CartEntryType.offerDiscount)
    .map((line) => (
      <CartItem
        appliedOffer={appliedOffers.find(({ cartId }) => cartId === line.cartId)}
        item={
          isSelectedOfferCartEntry(line)
            ? { ...line, type: mapEntryTypeToOfferType(line.type), price: selectedOfferPrice }
            : line
        }
        key={line.cartId}
        timesRewardApplied={appliedRewards[line.cartId]?.timesApplied}
      />
    ));
}

/** The selected offers, except one from a promo code: that is shown beside the code. */
function ChosenOffers() {
  const { formatMessage } = useIntl();
  const { selectedOffer, offerValidationErrors, onCancelRedemption } = useOffersContext();
  // A negative total makes the selected offer invalid even when validation reported no errors, so
  // its card then gets isValid false.
  const { isCartTotalNegative } = useOrderContext().calculateCartTotalWithDiscount();
  // Independent of selectedOffer, so both cards can show at the same time.
  const discountOffer = useAppSelector(selectors.loyalty.selectDiscountAppliedCmsOffer);
  return (
    <>
      {selectedOffer && selectedOffer.uiPattern !== UIPattern.CART_PROMO && (
        <CartOffer
          isValid={offerValidationErrors.length === 0 && !isCartTotalNegative}
          onRemove={() => onCancelRedemption()}
          selectedOffer={selectedOffer}
          textOfferRequirementsNotMet={formatMessage({ id: 'cartOfferRequirementsNotMetError' })}
        />
      )}
      {discountOffer && <LoyaltyDiscountCartOffer selectedLoyaltyOffer={discountOffer} />}
    </>
  );
}

function AddMore() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  // Without add-on sections the button is left out, as the extras screen would have nothing to
  // offer.
  const hasExtras = useFeatureMenuAddOn().sections.length > 0;
  // Shared, so that the two buttons stay alike. A lone button takes the single size; with extras
  // both take the double size, and flexGrow spreads them over the free width of the row.
  const look = {
    flexGrow: 1,
    size: hasExtras ? cartTotalsTheme.doubleBtnSize : cartTotalsTheme.singleBtnSize,
    variant: ActionButtonVariants.OUTLINE,
  };
  return (
    <HStack flexWrap="wrap" gap="2">
      <ActionButton
        {...look}
        onPress={() => navigate(routes.menu, { popCurrent: true })}
        testID="cart-add-items"
      >
        {formatMessage({ id: 'addItems' })}
      </ActionButton>
      {hasExtras && (
        <ActionButton {...look} onPress={() => navigate(routes.cartAddExtras)} testID="cart-add-extras">
          {formatMessage({ id: 'addExtras' })}
        </ActionButton>
      )}
    </HStack>
  );
}

function Points() {
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const { loyaltyDetails } = useLoyaltyActiveCard();
  const { isInSameRegion } = useLoyaltyCardRegion();
  const isMobile = useIsMobileBp();
  // Comes after the hooks, whose order must be the same on each render. Below it loyaltyDetails is
  // present, though its points may be missing and then count as 0.
  if (!isLoyaltyEnabled || !loyaltyDetails) return null;
  // The region is checked here for the mobile dropdown only; at wider breakpoints RewardDropdown
  // is mounted whatever the region.
  return (
    <Section>
      <KelmsRewardsPoints points={loyaltyDetails.points ?? 0} />
      {isMobile ? isInSameRegion && <CartRewardDropdown /> : <RewardDropdown />}
    </Section>
  );
}

function Order({ priceStatus }: { priceStatus: CartPrice['status'] }) {
  const { formatMessage } = useIntl();
  const { isAuthenticated } = useAuthContext();
  const { serverOrder, serviceMode } = useCartContext();
  // Promo codes need this flag and a signed-in guest, so the flag alone doesn't bring them up.
  const takesPromoCodes = useFlag(LaunchDarklyFlag.ENABLE_OFFERS);
  // Also takes away the first section's bottom padding, since the suggestions then close that
  // section.
  const showsUpsell = useFlag(LaunchDarklyFlag.ENABLE_CHECKOUT_UPSELL_ITEMS_2);
  const { cartPreviewEntries } = useOrderContext();
  // A suggestion that is added gets its line a moment later. Else the suggestions would slide away at once.
  const [earlierLines, showForNow] = useForNow<string[] | undefined>(undefined);
  // A list that is already held is kept when another suggestion is added in the meantime. With "a"
  // in the cart, adding "b" and then "c" holds ["a"] both times; taking the current lines again
  // would let "b" in and move the suggestions. A line that is removed meanwhile still disappears,
  // because the held ids only filter the current entries.
  const keepLines = () => showForNow(earlierLines ?? cartPreviewEntries.map(({ cartId }) => cartId));
  // Totals gets the server's order only for 'priced', so a sum that may no longer fit the cart
  // isn't shown in the other states. 'pending' also passes null but leaves shouldSkipPriceOrder
  // false, which tells it apart from 'local' and 'failed'.
  return (
    <>
      <Section pb={showsUpsell ? '0' : '4'}>
        <CartItems>
          <YourCartHeading />
          <Lines only={earlierLines} />
          <ChosenOffers />
          <AddMore />
        </CartItems>
        {showsUpsell && (
          <Box mr="-4" pt="2">
            <UpsellStrategy isInCart onAdd={keepLines} />
          </Box>
        )}
      </Section>
      <Section pt="1" px="0">
        <Box px="4">
          <FoodwareContainer />
          {isAuthenticated && takesPromoCodes && <CartPromoCodes />}
          <DonationContainer />
        </Box>
        <Totals
          serverOrder={priceStatus === 'priced' ? serverOrder : null}
          serviceMode={serviceMode}
          shouldSkipPriceOrder={priceStatus === 'local' || priceStatus === 'failed'}
        />
        <Text px="4" variant="copyTwo">
          {formatMessage({ id: isDelivery(serviceMode) ? 'cartTotalNoteDelivery' : 'cartTotalNote' })}
        </Text>
      </Section>
      <Points />
    </>
  );
}

/**
 * The only prop is a string, so memo skips a render of the parent unless the status itself has
 * changed. Changes in the contexts and the store still get through.
 */
export const YourCart = memo(Order);
