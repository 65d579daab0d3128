/**
 * Holds the English texts from the credit check and identity check through to the decision and the
 * mailing of the card. Its type is the pattern for the French texts, so a key added or renamed
 * here must change there too. Sentences around a link are split into pieces, and spaces at their
 * ends are part of the text: notApprovedInfo1 ends with one, while notApprovedInfo2 starts with
 * the full stop. The texts under softThenHard and hard make different promises about the credit
 * score, and hard speaks of "this check" under Unsecured but of a later one under Secured.
 */
export const outcomesEn = {
  creditCheckAgreement: {
    headerTitle: 'Credit check',
    agree: 'Agree and apply',
    sample: 'Sample text, not a real agreement.',
    privacyIntro: 'Our partner bank, Zub Financial, handles your information as set out in its',
    privacyLink: 'privacy policy',
    quebec:
      'In Quebec you may ask to see the report on which our decision rests, and to have a person review that decision.',
    Unsecured: {
      heading: 'May we check your credit?',
      body: 'To decide on your application, we’ll ask a credit bureau for your credit report.',
      softThenHard:
        'This first check doesn’t affect your credit score. A full check, which may, only follows if you accept our offer.',
      hard: 'This check appears on your credit report and may affect your credit score.',
    },
    Secured: {
      heading: 'One check before we begin',
      body: 'You need no credit history for the secured card. We’ll ask a credit bureau to confirm your details.',
      softThenHard: 'A full check only follows once you accept the cardholder disclosure.',
      hard: 'A full check follows once you accept the cardholder disclosure, and may affect your credit score.',
    },
  },
  SecuredCreditCheckAgreement: {
    byContinuing: 'By continuing, you let Zub Financial use your information as set out in its',
    zubPrivacyPolicy: 'privacy policy',
    doNotImpact: 'This first check doesn’t affect your credit score. See the',
    forMoreInfo: 'for more.',
  },
  DepositPrivacyAgreement: {
    heading: 'How your information is used',
    firstContentText: 'Your Everyday Account is held by our partner bank, Zub Financial.',
    secondContentText: 'The bank collects and uses your personal information as set out in its',
    zubFinancialLink: 'privacy policy',
    thirdContentText: 'It needs this information to open and run your account.',
    fourthContentText:
      'It shares your information only with the companies that serve your account, or where the law requires.',
    fifthContentText: 'You may ask to see or correct your information at the address given in the',
    sixthContentText: 'You may also withdraw your consent, which can mean closing the account.',
    seventhContentText: 'Sample text, not a real agreement.',
  },
  signupCreditDisclosure: {
    headerTitle: 'Cardholder disclosure',
    text: 'You’re pre-approved. Read the rates and fees: once you accept, we’ll run a full credit check.',
    accept: 'Accept and continue',
    errors: {
      fetchError: 'We couldn’t load the disclosure. Try again.',
      displayError: 'We couldn’t show the disclosure. Try again.',
    },
  },
  photoVerificationLegalAgreementScreen: {
    title: 'Let’s confirm it’s you',
    text: 'You’ll take a photo of your ID and one of your face. It takes about two minutes.',
    consent:
      'By continuing, you agree that our identity service compares the two photos, and you accept the privacy policy of our partner bank.',
    link: 'Read the privacy policy',
    agree: 'Agree and continue',
  },
  photoVerificationMethodsScreen: {
    title: 'Which ID will you use?',
    text: 'It must be Canadian and must not have expired.',
    passport: 'Passport',
    driversLicense: 'Driver’s licence',
    nationalIdCard: 'Provincial ID card',
    nationalIdOrStatusCard: 'Provincial ID or status card',
    prCard: 'Permanent resident card',
    whichFormsOfIdTitle: 'Which IDs can I use?',
    whichFormsOfIdSubTitle: 'See what we accept',
  },
  cameraVerificationScreen: {
    headerTitle: 'Verification',
    heading: 'We need your camera',
    subHeadingContent1: 'We can’t confirm your identity without a photo of your ID and of your face.',
    subHeadingContent2: 'Allow the camera in your settings, then come back. Your application is saved.',
    settingCTAButton: 'Open settings',
    exitCTAButton: 'Leave for now',
  },
  accountVerificationScreen: {
    headerTitle: 'Verification',
    heading: 'We’re checking your ID',
    subHeading: 'This usually takes less than a minute. You can leave and come back: we’ll keep your place.',
    expiredHeading: 'This is taking longer than usual',
    expiredSubHeading: 'We’re still checking your ID. You don’t have to wait here: we’ll keep your place.',
    busy: 'In progress',
  },
  applicationProcessingScreen: { heading: 'We’re working on your application' },
  kycFailureScreen: {
    unreadable: {
      title: 'We couldn’t confirm your identity',
      text: 'The photos may have been blurred or cut off. Try again in good light, with all four corners of your ID in view.',
    },
    refused: {
      title: 'We can’t verify your identity',
      text: 'We can’t go on with your application. If you think that’s a mistake, our support team will look into it.',
    },
    credit: {
      title: 'We can’t offer you a card right now',
      text: 'We couldn’t match your details with a credit file. Our support team can tell you what to do next.',
    },
    tryAgain: 'Try again',
    contactSupport: 'Contact support',
    returnHome: 'Back to home',
  },
  creditDeniedScreen: {
    headerTitle: 'Your application',
    sorryApplicationText: 'We’re sorry, we can’t approve your application',
    notApprovedText:
      'Thank you for applying. With the information we have today, we can’t open an account for you.',
    notApprovedLinkText: 'Why wasn’t I approved?',
    creditDeniedInfo: 'About this decision',
    returnCTAButton: 'Back to home',
  },
  creditDeniedInfo: {
    notApprovedInfo1: 'Our decision rests on your answers and on your credit report from ',
    notApprovedInfoLink: 'TransUnion',
    notApprovedInfo2: '. You can ask them for a free copy and have any mistakes corrected.',
    notApprovedAdditionalInfo: 'If you have questions about the decision, visit our ',
    notApprovedInfoLinkFooter: 'support site',
  },
  CreditApplicationInReviewScreen: {
    headerTitle: 'Your application',
    heading: 'We’re taking a closer look',
    additionalReviewText:
      'Someone on our team is reviewing your application. That can take up to two business days.',
    thanksYouForYourPatienceText: 'Thank you for your patience. You don’t have to wait here.',
    returnCTAButton: 'Back to home',
  },
  creditApprovedScreen: {
    title: 'You’re approved!',
    text: 'Two steps are left: confirm where we send your card, and choose its PIN.',
    creditLimit: 'Credit limit',
  },
  confirmShippingAddressScreen: {
    depositTitle: 'Your account is open!',
    depositText: 'We’ll mail your card to your home address. Next, you’ll choose its PIN.',
    creditTitle: 'Where your card is going',
    creditText: 'We’ll mail it to your home address. Next, you’ll choose its PIN.',
    address: 'Mailing address',
    wrongAddress: 'This address is wrong',
    confirm: 'Confirm address',
  },
};
