/**
 * Holds the English texts for amounts and deposits. The limit is written out in both maximum
 * texts, so they don't follow the constant.
 */
export const en = {
  funding: {
    amount: 'Amount',
    enterAmount: 'Enter an amount',
    depositTime: 'Deposit time',
    period: 'Instant',
  },
  amountInput: {
    label: 'Amount',
    custom: 'Custom',
    placeholder: 'Enter an amount',
    maximumHint: 'Maximum deposit of $1,000',
    maximumError: 'The maximum deposit is $1,000. Please try again',
  },
};
