/**
 * Holds the English texts of the card screens and sets the shape of the French ones, as fr.ts is
 * typed by it. Some groups are read whole: in LearnMoreBody each value of freeze.body except
 * instantlyDisable and reminder becomes a bullet, and each value of acceptedIdBody and
 * notAcceptedIdBody a list entry. A key added there appears on the sheet in the place where it is
 * written, and its text must differ from its neighbours', since the text is also the React key.
 * The title of freeze also heads a sheet that is opened without a title.
 */
export const en = {
  useLearnMoreSheet: {
    variants: {
      freeze: {
        title: 'Freezing your card',
        body: {
          instantlyDisable: 'Freezing stops these at once:',
          online: 'Online purchases',
          inStore: 'Purchases in stores',
          digitalWallet: 'Payments with a digital wallet',
          cashAdvances: 'Cash advances and ATM withdrawals',
          preAuths: 'New pre-authorized payments',
          reminder:
            'Refunds and payments that were already authorized still go through. You can unfreeze your card at any time.',
        },
      },
      identification: {
        title: 'Accepted ID',
        acceptedIdText: 'We accept',
        acceptedIdBody: {
          CanadianPassportText: 'Canadian passport',
          ProvincialDriverLicenseText: 'Provincial driver’s licence',
          ProvincialIdentificationText: 'Provincial photo ID card',
          IndianCertificateText: 'Secure Certificate of Indian Status',
          CanadianPRText: 'Canadian permanent resident card',
        },
        notAcceptedIdText: 'We can’t accept',
        notAcceptedIdBody: {
          ProvincialHealthCard: 'Provincial health card',
          NonCanadianPassport: 'Passport of another country',
          CitizenshipCertificate: 'Citizenship certificate',
        },
      },
      cashAccountPurpose: {
        body: {
          text1: 'The law asks us to know who opens an account, and what it is for.',
          text2: 'Your answers help us protect your account from fraud.',
        },
      },
    },
  },
  cardPicture: {
    everyday: 'Your Everyday Account card',
    credit: 'Your credit card',
    front: 'Your card',
    masked: 'The back of your card, with its numbers hidden',
    revealed: 'Your card, with its numbers',
    inactive: 'Card not activated',
    frozen: 'Frozen',
  },
  cardCare: {
    freezeFailed: 'We couldn’t freeze your card. Please try again.',
    unfreezeFailed: 'We couldn’t unfreeze your card. Please try again.',
    freezeUnknown: 'We couldn’t tell whether your card is frozen. Please try again.',
    deactivating: 'Deactivating',
    everydayAccount: 'Everyday Account',
    shippingAddress: 'Shipping address',
    shippingTime: 'Shipping time',
    shippingDays: '5-10 days',
    waitTitle: 'Deactivating your card',
    waitText:
      'This may up to a minute. Thank you for your patience. Set a PIN in the next page to replace your card seamlessly.',
    addressFailed: 'We couldn’t load your address.',
    reissueFailed: 'We couldn’t replace your card. Please try again.',
    reissueUnknown: 'We couldn’t confirm your new card. Try again: you’ll only get one.',
    allSet: 'You’re all set!',
    startUsing: 'Start using your card today!',
    addToWallet:
      '  Add your virtual Kelms Credit Card to your\n digital wallet now to start using it right away.',
    viewCardDetails: 'View Card Details',
    maybeLater: 'Maybe later',
  },
  ShippingAndDelivery: {
    shippingAddress: 'Shipping address',
    shippingTimeLabel: 'Shipping time',
    shippingTimeText: '5-10 days',
  },
  EverydayCardOnTheWayScreen: {
    heading: 'Your card is on its way!',
    subHeading: 'It should arrive in 5 to 10 days. Activate it here when it does.',
    headingSecond: 'No need to wait',
    subHeadingSecond: 'Your account is open: add funds and send money today.',
    continue: 'Continue to homepage',
  },
  resetPINCardStatusCheckScreen: {
    headerTitle: 'Reset PIN',
    title: 'Activate your card first',
    bodyText1: 'You can change your PIN once you’ve activated the card that we mailed you.',
    bodyText2: 'Still waiting after 10 days?',
    contactSupport: 'Contact support',
    ctaButton: 'Activate card',
  },
  phoneWallet: {
    genericFailure: 'We couldn’t add your card to your wallet. Please try again.',
    bannerTitle: 'Pay with your phone',
    bannerText: 'Add your card to your wallet and tap to pay.',
    apple: { successMessage: 'Your card was added to Apple Wallet.' },
    google: {
      successMessage: 'Your card was added to Google Wallet.',
      add: 'Add to Google Wallet',
      added: 'Added to Google Wallet',
    },
  },
};
