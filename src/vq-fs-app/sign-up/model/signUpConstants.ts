/** Keys of the device's store; each is followed directly by the host user's `mvlId`. */
export const SignupStorageKey = { SignupFlow: 'SignupFlow', BiometricAuth: 'BiometricAuth' } as const;
export type SignupStorageKey = (typeof SignupStorageKey)[keyof typeof SignupStorageKey];

export const SignupFlowIndex = {
  Step1: '1',
  Step2: '2',
  Step3: '3',
  Step4: '4',
  Step5: '5',
  Step6: '6',
  Step7: '7',
} as const;
export type SignupFlowIndex = (typeof SignupFlowIndex)[keyof typeof SignupFlowIndex];

export const QuebecResidencyOptions = { No: 'No', Yes: 'Yes' } as const;
export type QuebecResidencyOptions = (typeof QuebecResidencyOptions)[keyof typeof QuebecResidencyOptions];

export const PreferredMethod = { Email: 'Email', Phone: 'Phone' } as const;
export type PreferredMethod = (typeof PreferredMethod)[keyof typeof PreferredMethod];

/** The `flow` parameter of the screen that tells of a failed identity check. */
export const KYCMethodFailure = {
  ONFIDO: 'ONFIDO',
  ZUB: 'ZUB',
  ZUBCredit: 'ZUBCredit',
  Credit: 'Credit',
  OnfidoStatus: 'ONFIDOStatus',
} as const;
export type KYCMethodFailure = (typeof KYCMethodFailure)[keyof typeof KYCMethodFailure];
