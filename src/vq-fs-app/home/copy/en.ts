/**
 * Holds the English wording of the home screen and, through its type, the shape that the French
 * wording must have. The quick action labels also end up in the tiles' test IDs, so rewording one
 * changes its ID.
 */
export const en = {
  homeScreen: {
    screenTitle: 'Kelms Financial',
    myAccounts: 'My accounts',
    kelmHeading: 'Kelms Credit Card',
    depositHeading: 'Kelms Everyday Account',
    addProducts: 'Add products',
    point: 'Earn points on every purchase',
    termsApply: 'Terms apply.',
    profile: 'Profile and settings',
    refreshFailed: 'We couldn’t update your balances.',
    suspended: {
      title: 'Your Everyday Account is suspended',
      help: 'Chat with us to find out why, and what to do next.',
    },
    quickActions: {
      kelmPay: 'KelmPay™',
      splitBill: 'Split bill',
      addFunds: 'Add funds',
      creditCard: 'Credit card payment',
    },
  },
};
