/*
 * Collects the messages that explain why checkout is refused. One getter combines the caller's
 * conditions with the price limits of the order context; the other turns a loyalty refusal of the
 * payment method, held in the global store, into a readable message.
 */
import { useIntl } from 'react-intl';
import { PromotionType } from '@/api/gateway/enums';
import { getEvaluationResultMessage, IncentiveEvaluationErrorCodes } from '@/loyalty/model/offerEvaluation';
import { selectors, useAppSelector } from '@/state/store';
import { type CheckoutConditions, type CheckoutError, listCheckoutErrors } from '../model/checkoutErrors';
import { useOrderContext } from '../orderContext';

/**
 * The upper price limit is left out because the hook takes it from the order context.
 */
export type PaymentErrorInputs = Omit<CheckoutConditions, 'cartPriceLimitExceeded'>;

/** The reasons why an order can't be placed. */
export function useGetPaymentErrors({ cartPriceTooLow }: { cartPriceTooLow?: boolean } = {}) {
  const formatters = useIntl();
  const { cartPriceLimitExceeded, cartCateringPriceTooLow } = useOrderContext();
  const refusals = useAppSelector((state) =>
    selectors.loyalty.selectIncentiveErrorsWithCode(
      state,
      IncentiveEvaluationErrorCodes.INVALID_PAYMENT_METHOD,
    ),
  );
  return {
    // The two lower limits are joined with `||`, so a true value from either source is enough and
    // the caller's false can't cancel it.
    getErrorMessages: (inputs: PaymentErrorInputs) =>
      listCheckoutErrors({
        ...inputs,
        cartPriceLimitExceeded,
        cartPriceTooLow: cartPriceTooLow || inputs.cartPriceTooLow,
        cartCateringPriceTooLow: cartCateringPriceTooLow || inputs.cartCateringPriceTooLow,
      }),
    // At most one refusal is shown, the first; without refusals the list is empty.
    getLoyaltyPaymentErrorMessages: (): CheckoutError[] =>
      refusals.slice(0, 1).map((evaluationResult) => ({
        messageId: '',
        message: getEvaluationResultMessage({
          evaluationResult,
          formatters,
          incentiveType: PromotionType.OFFER,
        }),
      })),
  };
}
