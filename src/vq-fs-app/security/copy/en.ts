/**
 * Holds the English texts for biometric sign-in, discoverability and the password change, and sets
 * the shape that the French file must follow. `${title}` stands in plain quotes, so it is literal
 * text to be filled in later. Backticks would make it an expression, and no `title` exists here.
 */
export const en = {
  biometricPrompt: { signIn: 'Sign In', cancel: 'Cancel', usePassword: 'Use your Kelm Pay password' },
  biometricKinds: { face: 'Face', fingerprint: 'Fingerprint' },
  biometricAlert: {
    title: '${title} sign-in',
    message: 'To protect your accounts, only use ${title} if you’ve save your own faces on this device.',
    notNow: 'Not now',
    enable: 'Enable',
    lockout: "Too many failed login attempts. Please lock and unlock you're phone to re-try.",
  },
  discoverabilityScreen: {
    headerTitle: 'Discoverability Privacy',
    heading: 'Discoverability',
    text: 'Be visible to your friends when they sync phone contacts.',
    on: 'On',
    off: 'Off',
  },
  updatePasswordScreen: {
    headerTitle: 'Update password',
    title: 'Choose a new password',
    current: 'Current password',
    save: 'Save password',
    saved: 'Your password has been updated.',
    wrong: 'That isn’t your current password.',
    locked: 'Too many attempts. Please try again later.',
  },
};
