/*
 * Draws the card of an offer that applies to the order, with a button to remove it.
 * LoyaltyDiscountCartOffer reads the store and the cart total, reduces them to one obstacle text
 * and passes it to CartOffer. CartOffer adds the fixed colours and the button's label, and Offer
 * does the drawing. The text serves twice: when empty it marks the offer as valid, otherwise it is
 * the message on the card.
 */
import { useIntl } from 'react-intl';
import { PromotionType } from '@/api/gateway/enums';
import { DISCOUNT_OFFER_CART_ID } from '@/loyalty/model/appliedIncentives';
import type { LoyaltyOffer } from '@/loyalty/model/incentives';
import { getEvaluationResultMessage } from '@/loyalty/model/offerEvaluation';
import { parseIncentiveData } from '@/loyalty/model/parseIncentiveData';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/store';
import Styles from '@/ui/legacy-styles/styles';
import { Center, HStack, Icon, Text, VStack } from '@/universal-components';
import { useLoyaltyIncentivesAvailability } from '../../accessors/useLoyaltyIncentivesAvailability';
import { useOrderContext } from '../../orderContext';
import { CartItemButton } from '../lines/cartItemParts';

interface CartOfferProps {
  selectedOffer: LoyaltyOffer;
  onRemove: () => void;
  /** Shown while the offer isn't valid. */
  textOfferRequirementsNotMet: string;
  isValid: boolean;
}

/**
 * The caller's props plus four strings that CartOffer fills in, which keeps the look out of the
 * exported interface.
 */
type OfferProps = CartOfferProps & Record<'textRemove' | 'bgColor' | 'fill' | 'borderColor', string>;

function Offer({
  selectedOffer,
  onRemove,
  textRemove,
  textOfferRequirementsNotMet,
  isValid,
  bgColor,
  fill,
  borderColor,
}: OfferProps) {
  const { formatMessage } = useIntl();
  const { name } = parseIncentiveData(selectedOffer);
  return (
    <VStack
      bg={bgColor}
      borderColor={borderColor}
      borderRadius={Styles.borderRadius}
      borderStyle="dashed"
      borderWidth={1}
      pl="3"
      pr="1"
      py="2"
      testID="cart-offer"
    >
      <HStack alignItems="center" space="3">
        <Center bg={fill} rounded="full" size="10">
          <Icon size="5" variant="offer" />
        </Center>
        <VStack flex={1}>
          <Text variant="copyTwo">{formatMessage({ id: isValid ? 'offerApplied' : 'offerNotApplied' })}</Text>
          <Text bold variant="copyOne">
            {name}
          </Text>
        </VStack>
        <CartItemButton
          accessibilityLabel={formatMessage({ id: 'removeName' }, { name })}
          onPress={onRemove}
          testID="cart-offer-remove"
        >
          {textRemove}
        </CartItemButton>
      </HStack>
      {!isValid && (
        <Text color={Styles.color.primaryHover} fontSize="sm" mt="2" pr="2" role="alert" variant="copyOne">
          {textOfferRequirementsNotMet}
        </Text>
      )}
    </VStack>
  );
}

/**
 * The key is the offer's id, so choosing another offer mounts a fresh card instead of updating the
 * old one.
 */
export function CartOffer(props: CartOfferProps) {
  const { formatMessage } = useIntl();
  return (
    <Offer
      {...props}
      bgColor="#eae7e5"
      borderColor="#b6b6b6"
      fill={Styles.color.grey.five}
      key={props.selectedOffer._id}
      textRemove={formatMessage({ id: 'remove' })}
    />
  );
}

/** The loyalty offer that takes something off the whole order. */
export function LoyaltyDiscountCartOffer({
  selectedLoyaltyOffer: offer,
}: {
  selectedLoyaltyOffer: LoyaltyOffer;
}) {
  const formatters = useIntl();
  const dispatch = useAppDispatch();
  const { checkLoyaltyOfferAvailability } = useLoyaltyIncentivesAvailability();
  // Takes the total after the discount, since it is the discount that can push it below zero.
  const { isCartTotalNegative } = useOrderContext().calculateCartTotalWithDiscount();
  // Uses just the first result for the offer, as the card has room for one message. No entry gives
  // undefined, which findObstacle treats as nothing to report.
  const evaluationResult = useAppSelector(selectors.loyalty.selectOfferFeedbackMap)[
    offer.loyaltyEngineId ?? ''
  ]?.[0];

  // The order sets which message wins: availability, then a negative total, then the engine's
  // evaluation. An offer that is unavailable and also makes the total negative shows the
  // availability text alone.
  const findObstacle = () => {
    if (!checkLoyaltyOfferAvailability(offer))
      return formatters.formatMessage({ id: 'offerNotAvailableInRestaurantPos' });
    if (isCartTotalNegative) return formatters.formatMessage({ id: 'cartOfferRequirementsNotMetError' });
    return evaluationResult
      ? getEvaluationResultMessage({ evaluationResult, formatters, incentiveType: PromotionType.OFFER })
      : '';
  };
  // Clears the offer in both places where the store keeps it, as the selection and as the applied
  // entry under the discount's own cart id. Dropping one of the first two steps would leave the
  // other behind. The last step asks for the offers to be fetched again.
  const remove = () => {
    dispatch(actions.loyalty.setSelectedOffer(null));
    dispatch(actions.loyalty.removeAppliedOfferByCartEntry({ cartId: DISCOUNT_OFFER_CART_ID }));
    dispatch(actions.loyalty.setShouldRefetchOffers(true));
  };

  const obstacle = findObstacle();
  return (
    <CartOffer
      isValid={obstacle === ''}
      onRemove={remove}
      selectedOffer={offer}
      textOfferRequirementsNotMet={obstacle}
    />
  );
}
