export const BiometricKind = { Fingerprint: 1, Face: 2, Iris: 3 } as const;
export type BiometricKind = (typeof BiometricKind)[keyof typeof BiometricKind];

export interface BiometricPrompt {
  promptMessage?: string;
  cancelLabel?: string;
  /** What the button says that is offered after a failed match; the empty text hides it. */
  fallbackLabel?: string;
  /** Refuses the device's passcode in place of a face or a finger. */
  disableDeviceFallback?: boolean;
  requireConfirmation?: boolean;
}

export type BiometricResult = { success: true } | { success: false; error: string };

export interface DeviceBiometrics {
  hasHardware(): Promise<boolean>;
  isEnrolled(): Promise<boolean>;
  getKinds(): Promise<BiometricKind[]>;
  prompt(options?: BiometricPrompt): Promise<BiometricResult>;
}
