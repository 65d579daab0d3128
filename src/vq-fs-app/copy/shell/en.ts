/**
 * Holds the English texts for shared buttons, errors, titles and the splash screen. Without `as
 * const` their type is `string`, so French can differ in wording but not in keys.
 */
export const en = {
  Global: {
    Button: {
      Continue: 'Continue',
      Next: 'Next',
      Submit: 'Submit',
      Update: 'Update',
      Select: 'Select',
      Yes: 'Yes',
      No: 'No',
      Dismiss: 'Dismiss',
      TryAgain: 'Try again',
    },
    Error: {
      badConnection: 'We couldn’t connect. Check your connection and try again.',
      noAccount: 'We couldn’t find your account.',
      toast: 'Something went wrong. Please try again.',
      agreementConsentError: 'We couldn’t save your choice. Please try again.',
    },
    Titles: {
      Credit: 'Kelms Credit Card',
      Deposit: 'Everyday Account',
      KelmsFinancial: 'Kelms Financial',
    },
  },
  splashScreen: {
    failureTitle: 'We can’t open Kelms Financial right now',
    failureMessage: 'Check your connection and try again. Your money is not affected.',
    leave: 'Back to Kelm Dallowby',
  },
};
