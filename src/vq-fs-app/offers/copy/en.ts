/*
 * Holds the English words and web addresses of the built-in offers. Its shape is also the type of
 * the French copy, so a key added here must be added there as well. Objects are read by key, but
 * arrays by position: the terms and the list of steps give meaning to the order of their entries.
 */
import { financialSiteUrl } from '../../links/webSites';

/**
 * In the terms of `welcomeOffer` and `transora`, the last four entries form one sentence: text,
 * link label, address, text. They are drawn side by side, so the spaces at their edges, as in
 * 'Read the ', must stay. The first welcome entry is the heading. Flicklane's terms hold no link,
 * and each entry is a paragraph. Only the first three of `howToUseSteps` are numbered, so adding a
 * step means raising `NUMBERED_STEPS` too.
 */
export const en = {
  mediaCardHomePage: {
    termsLinkLabel: 'Terms apply',
    buttonTextApplyNow: 'Apply now',
    buttonTextLearnMore: 'Learn more',
    buttonTextClaim: 'Claim',
    claimFailed: 'We couldn’t claim this offer for you. Please try again.',
    claimed: 'The offer is yours. We’ve sent the code to your e-mail address.',
    flicklane: {
      title: 'Flicklane offer',
      subtitlePreSignup: 'Get the card, get Flicklane',
      subtitlePostSignup: 'Movie night is on us',
      description: 'The Kelms Credit Card comes with three months of films and series.',
      buttonUrlClaim: financialSiteUrl('/offers/flicklane'),
      terms: [
        'This is a sample text. It binds nobody.',
        'The offer is for holders of an open Kelms Credit Card account, and can be claimed once.',
        'It covers three months of the standard Flicklane plan.',
        'After that, the plan ends unless you choose to pay for it.',
        'The offer has no cash value and can’t be given to someone else.',
      ],
      offerSheet: {
        header: 'Your offer',
        claimButtonText: 'Activated',
        title: 'Three months of Flicklane',
        description: 'We’ve sent your code to:',
        howToUseTitle: 'How to use it',
        howToUseSteps: [
          'Open our e-mail and copy the code.',
          'Sign in to Flicklane, or create an account.',
          'Enter the code under “Redeem”.',
          'No e-mail? Have a look in your junk folder.',
        ],
      },
    },
    welcomeOffer: {
      title: 'Welcome offer',
      subtitle: 'Start with 2,000 points',
      description: 'Your first purchase with the Kelms Credit Card earns a week of coffee.',
      buttonUrlLearnMore: financialSiteUrl('/offers/welcome'),
      terms: [
        'Welcome offer',
        'This is a sample text. It binds nobody.',
        'New cardholders get 2,000 points once, after their first purchase. Cash advances don’t count.',
        'Read the ',
        'full terms',
        financialSiteUrl('/offers/welcome'),
        ' before you apply.',
      ],
    },
    transora: {
      title: 'Transora offer',
      subtitle: 'More points on your commute',
      description: 'Pay your Transora fare with your Kelms card and earn five points on every dollar.',
      buttonUrlLearnMore: financialSiteUrl('/offers/transora'),
      terms: [
        'This is a sample text. It binds nobody.',
        'Fares that you pay on board with the Kelms Credit Card earn five points on every dollar.',
        'Read the ',
        'full terms',
        financialSiteUrl('/offers/transora'),
        ' to see which lines take part.',
      ],
    },
  },
};
