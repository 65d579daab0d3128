/** The paths of the mini-app's own notices. The host sends them to the splash screen, like every link. */
export const getFsLinkingConfig = (path = 'fs') => ({
  path,
  screens: {
    fsSplashScreen: 'splashScreen',
    DepositApproved: 'DepositApproved',
    KYCFailureScreen: 'KYCFailureScreen/:flow',
    accountPendingVerification: 'accountPendingVerification',
    transactionDetails: 'transactionDetails/:type/:transactionId',
  },
});
