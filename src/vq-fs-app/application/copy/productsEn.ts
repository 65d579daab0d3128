/*
 * Holds the English texts for choosing a product, comparing the cards and introducing the secured
 * card. Web addresses sit beside the texts because they differ by language, and they are built
 * when the module loads. The object also sets the shape that the French texts must follow. Some
 * strings contain placeholders that have to be filled in before they are shown.
 */
import { financialSiteUrl } from '../../links/webSites';

/**
 * Placeholders such as ${points} stand in single quotes, so they remain literal text until they
 * are replaced; in backticks they would be evaluated at load and fail. With 15 filled in, upTo
 * reads "Up to 15". The marks ¹ and ² on the points pair with disclaimer1First and
 * disclaimer2First, so texts and notes must be changed together. The same holds for the lowest
 * deposit of $50, which appears both in deposit and in the first of the steps.
 */
export const productsEn = {
  productSelectionScreen: {
    title: 'Our products',
    homeTitle: 'Apply in a few minutes, right here in the app.',
    subtitle: 'Which would you like to open?',
    point: 'Earn points on every purchase, with no annual fee',
    depositBody: 'Spend, send and receive money, with no monthly fee',
    purchaseInterestTitle: 'Interest on purchases',
    cashAdvanceInterestTitle: 'Interest on cash advances',
    status: {
      InProgress: 'Application started',
      InReview: 'In review',
      Approved: 'Approved: finish setting up',
      AwaitingDeposit: 'Your deposit is on its way',
      Declined: 'Not approved',
      SecuredOffer: 'Secured card available',
      Closed: 'Application closed',
    },
    loadFailed: 'We couldn’t load our products.',
    disclaimersTitle: 'Important information',
    disclaimers: [
      'The credit card is subject to approval. Your interest rates depend on your credit report.',
      'The card is issued, and the Everyday Account is held, by our partner bank, Zub Financial.',
      'You must live in Canada and be 18 or older to apply.',
    ],
  },
  learnMore: { text: 'Learn more', link: financialSiteUrl('/') },
  CreditSelectionScreen: {
    headerTitle: 'Credit cards',
    title: 'Choose your card',
    whatsTheDifference: 'What’s the difference?',
    cta: {
      pointsCopy: 'Rewards',
      UNSECURED: {
        title: 'Kelms Credit Card',
        subtitle: 'No annual fee',
        text: 'For those who already have a credit history.',
        points: 'Up to 15 points per $1¹',
      },
      SECURED: {
        title: 'Kelms Secured Card',
        subtitle: 'No annual fee',
        text: 'Build your credit history. Your deposit is your limit.',
        points: 'Up to 12 points per $1²',
        disclaimerText: 'Interest: ${fromRate} on purchases, ${toRate} on cash advances.',
      },
    },
    creditSelectionDisclaimerDetails: {
      disclaimer1First: 'On purchases at Kelm Dallowby with the credit card. See the ',
      disclaimer2First: 'On purchases at Kelm Dallowby with the secured card. See the ',
      kelmsCreditOffersText: 'rewards terms',
      kelmsCreditOffersLink: financialSiteUrl('/credit-offers-en.pdf'),
      disclaimerSecond: 'for details.',
    },
    creditCardInfoSheet: {
      title: 'Compare the cards',
      atKelms: 'At Kelm Dallowby',
      upTo: 'Up to ${points}',
      pointsPerDollar: 'points per $1',
      securityDeposit: 'Security deposit',
      noDeposit: 'None',
      noDepositCaption: 'We set your limit',
      deposit: 'From $50',
      depositCaption: 'You set your limit',
      howItWorks: 'How the secured card works',
      steps: [
        'Choose your credit limit, from $50 to $10,000.',
        'Send the same amount from your bank as a security deposit.',
        'Use the card and pay on time to build your credit history.',
      ],
    },
  },
  securedCreditCardPromo: {
    title: 'Build your credit with the Kelms Secured Card',
    text: 'You need no credit history, and there’s no annual fee. We’ll use the details you’ve already given us.',
    apply: 'Get the secured card',
  },
  setYourCreditLimitDisclosureScreen: {
    title: 'You set your own credit limit',
    text: 'Your limit is backed by a security deposit of the same amount.',
    points: [
      'Your deposit comes from your account at another bank, and can take up to five business days.',
      'The deposit doesn’t pay your balance: you still make a payment every month.',
      'You get the deposit back when you close the card and owe nothing.',
    ],
  },
};
