/**
 * Holds the English texts of the shared controls, the onboarding header, the exit dialogs and the
 * error screen in one nested object. The French copy is annotated with `typeof en`, so the keys
 * and nesting set here are what the type checker measures it against. Without `as const` the
 * values are typed as plain strings, which leaves a translation free to use other words. The
 * agreements' `paragraph2` ends in a space, so that `link` can follow it directly.
 */
export const en = {
  controls: {
    back: 'Back',
    close: 'Close',
    help: 'Help',
    share: 'Share',
    info: 'More information',
    settings: 'Settings',
    loading: 'Loading',
    failedTitle: 'We couldn’t load this',
    failedMessage: 'Check your connection and try again.',
    retry: 'Try again',
  },
  onboardingHeader: {
    title: 'Product setup',
    settingUp: 'Setting up:',
    everydayAccount: 'Kelms Everyday Account',
  },
  stepIndex: { step: 'Step', of: 'of' },
  exitConfirmation: { title: 'Are you sure?', no: 'No, stay', yes: 'Yes, leave' },
  ExitModal: {
    returnToHomeText: 'If you leave now, you’ll return to the home screen.',
    saveYourResponseText: 'We’ll save the steps you’ve completed, so you can pick up where you left off.',
    declineVariant: { body: 'If you decline, we won’t be able to continue with your application.' },
    declineDepositVariant: {
      title: 'Decline the agreement?',
      exitLabel: 'Decline',
      body: 'If you decline, we won’t be able to open your Kelms Everyday Account.',
    },
    replacementCard: 'If you leave now, your replacement card won’t be ordered.',
    general: 'If you leave now, what you’ve entered won’t be saved.',
    securityDeposit:
      'We need your security deposit before we can open your account. You can come back and add it later.',
    agreements: {
      paragraph1: 'You need to accept the agreements to use Kelms Financial.',
      paragraph2: 'If you have questions about them, you can ',
      link: 'contact us',
    },
  },
  errorScreen: { title: 'Error Screen', message: 'Oops! Something wrong with your request!' },
};
