/**
 * Holds the English wording of the bank-link screens, grouped under the keys they pick from
 * `getCopy()`. Its shape is also the type of the French copy, so a key added, renamed or removed
 * here has to change there too before the types agree. `consent` is an unfinished sentence: the
 * screen adds a space, `privacyPolicyLink` and a full stop, which gives "as set out in its privacy
 * policy."
 */
export const en = {
  CreditLimitAccountLinkScreen: {
    headerTitle: 'Link your bank',
    pageTitle: 'Connect to your bank',
    intro: 'Your security deposit comes from an account in your name at another Canadian bank.',
    points: {
      signIn: {
        title: 'Sign in to your bank',
        text: 'You do so with Flinks, our secure connection partner. We never see your password.',
      },
      share: {
        title: 'Choose one account',
        text: 'We receive its number, its balance and the holder’s name, to check that it is yours.',
      },
      control: { title: 'Stay in control', text: 'No money moves until you have confirmed an amount.' },
    },
    consent: 'By continuing, you agree that Zub Financial handles this information as set out in its',
    privacyPolicyLink: 'privacy policy',
    scrollToContinue: 'Scroll to continue',
    agreementConsentError: 'We couldn’t record your consent. Please try again.',
  },
  FlinksFlow: {
    headerTitle: 'Connect your bank',
    errorToast: 'We couldn’t reach the bank connection page. Please try again.',
    accountLinkErrorFlinks: 'We couldn’t link your bank account. Please try again.',
  },
  AccountLinkLoaderScreen: {
    headerTitle: 'Verification',
    pageTitle: 'We’re checking with your bank',
    pageSubtitle: 'This can take a minute or two. We’ll take you back as soon as it’s done.',
    fundingAddedSuccess: 'Your bank account is linked.',
  },
};
