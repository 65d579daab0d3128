/*
 * Lists what stands in the way of the cart's offers. A negative total replaces the feedback on the
 * single offers, while the notice of an unavailable offer can appear beside either.
 */
import { useIntl } from 'react-intl';
import { selectors, useAppSelector } from '@/state/store';
import { StyledIncentiveEvaluationMessage, StyledIncentiveEvaluationMessages } from '../blanks';

interface CartErrorMessagesProps {
  isOfferNotAvailable: boolean;
  isCartTotalNegative: boolean;
}

export function CartErrorMessages({ isOfferNotAvailable, isCartTotalNegative }: CartErrorMessagesProps) {
  const { formatMessage } = useIntl();
  // Maps an offer's id to its evaluation results, and each entry becomes one group of messages
  // below.
  const feedback = useAppSelector(selectors.loyalty.selectOfferFeedbackMap);
  return (
    <>
      {isOfferNotAvailable && (
        <StyledIncentiveEvaluationMessage
          message={formatMessage({ id: 'offerNotAvailableInRestaurantPos' })}
          testID="offerNotAvailableInRestaurantPosErrorMsg"
        />
      )}
      {isCartTotalNegative ? (
        <StyledIncentiveEvaluationMessage message={formatMessage({ id: 'negativeCartError' })} />
      ) : (
        Object.entries(feedback).map(([id, results]) => (
          <StyledIncentiveEvaluationMessages incentiveEvaluationResults={results} key={id} />
        ))
      )}
    </>
  );
}
