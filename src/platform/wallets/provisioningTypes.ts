import type { StyleProp, ViewStyle } from 'react-native';

/** What the wallet asks the card's issuer to encrypt the card for. */
export interface AppleCertificates {
  leaf: string;
  subordinate: string;
  nonce: string;
  nonceSignature: string;
  walletParams?: unknown[];
}

/** The native module `AppleWalletPlugin`, which puts a payment card into the wallet. */
export interface AppleWalletPlugin {
  canAddPaymentPass(): Promise<boolean>;
  /** The identifiers of a card's passes on a paired watch. */
  getRemotePass(last4: string): Promise<string[]>;
  getDevicePass(last4: string): Promise<string[]>;
  /** Opens the wallet's sheet, which stays open until the pass is finalized. */
  addPaymentPass(
    cardholderName: string,
    last4: string,
    passIdentifier: string | undefined,
    successCB: (certificates?: AppleCertificates) => void,
    errorCB: (error: string) => void,
  ): void;
  finalizeAddPaymentPass(
    encryptedPassData: string,
    activationData: string,
    ephemeralPublicKey: string,
    finalizeSuccessCB: () => void,
    finalizeErrorCB: (error: string) => void,
  ): void;
}

/** The native module `GoogleWalletPlugin`. */
export interface GoogleWalletPlugin {
  /** Nothing on a phone without a wallet. */
  getWallet(): Promise<{ walletId: string; deviceId: string } | null>;
  hasCard(last4: string): Promise<boolean>;
  /** Opens the wallet's sheet. Resolves to false when the guest closes it. */
  addCard(card: { opaquePaymentCard: string; last4: string; displayName: string }): Promise<boolean>;
}

export interface AddPassButtonProps {
  onAddButtonPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
