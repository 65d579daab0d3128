/*
 * Shows the state of an offer attached to a cart line. The offer's content and its evaluation
 * feedback come from two maps in the store, each with its own id. Feedback turns the heading to
 * not applied and lists the reasons, and a separate check adds the notice that the restaurant
 * doesn't have the offer.
 */
import { useIntl } from 'react-intl';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import type { LoyaltyOffer } from '@/loyalty/model/incentives';
import { parseIncentiveData } from '@/loyalty/model/parseIncentiveData';
import { selectors, useAppSelector } from '@/state/store';
import Styles from '@/ui/legacy-styles/styles';
import { Box, Header, Text } from '@/universal-components';
import { useLoyaltyIncentivesAvailability } from '../../accessors/useLoyaltyIncentivesAvailability';
import { IncentiveEvaluationMessage, IncentiveEvaluationMessages } from './IncentiveEvaluationMessages';

const ItemOffer = Box.withConfig({
  bg: Styles.color.grey.five,
  borderRadius: Styles.borderRadius,
  mx: '3',
  mb: '3',
  p: '3',
  gap: '1',
});

/**
 * One flag picks both the wording and the colour, so the two can't disagree.
 */
function ItemOfferHeading({ isApplied }: { isApplied: boolean }) {
  const { formatMessage } = useIntl();
  return (
    <Text
      bold
      color={isApplied ? Styles.color.black : Styles.color.primaryHover}
      fontSize="xs"
      letterSpacing={1}
      textTransform="uppercase"
    >
      {formatMessage({ id: isApplied ? 'offerApplied' : 'offerNotApplied' })}
    </Text>
  );
}

/** Under a line that carries an offer: whether the offer counts, and if not, why. */
export function CartItemOffer({
  loyaltyOfferId,
  cmsOfferId,
}: {
  loyaltyOfferId?: string | null;
  cmsOfferId?: string | null;
}) {
  const { formatMessage } = useIntl();
  const { checkLoyaltyOfferAvailability } = useLoyaltyIncentivesAvailability();
  const offer: LoyaltyOffer | undefined = useAppSelector(selectors.loyalty.selectExtendedCmsOffersMap)[
    cmsOfferId ?? ''
  ];
  // Keyed by the loyalty id, unlike the offer above, which is found by its CMS id. Swapping the
  // two would miss the entry.
  const feedback = useAppSelector(selectors.loyalty.selectOfferFeedbackMap)[loyaltyOfferId ?? ''];
  const areOffersLoading = useAppSelector(selectors.loyalty.selectOffersLoading);
  // Built once because two cases use it: an offer that can't be found, and one that is found but
  // fails the availability check.
  const notAvailable = (
    <IncentiveEvaluationMessage message={formatMessage({ id: 'offerNotAvailableInRestaurantPos' })} />
  );

  if (!offer) {
    // While offers load, a missing one proves nothing, so the row stays empty. Once loading has
    // ended, the same gap is shown as not applied and not available.
    return areOffersLoading ? null : (
      <ItemOffer>
        <ItemOfferHeading isApplied={false} />
        {notAvailable}
      </ItemOffer>
    );
  }
  const { name, description } = parseIncentiveData(offer);
  return (
    <ItemOffer>
      <ItemOfferHeading isApplied={!feedback} />
      <Header m="0" variant="headerTwo">
        {name}
      </Header>
      {description && <SanityBlockRenderer content={description} />}
      {feedback && <IncentiveEvaluationMessages incentiveEvaluationResults={feedback} />}
      {!checkLoyaltyOfferAvailability(offer) && notAvailable}
    </ItemOffer>
  );
}
