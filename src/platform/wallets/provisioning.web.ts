import type * as phone from './provisioning';

// A browser has no wallet to put a card in.

export const getPhoneWallet: typeof phone.getPhoneWallet = () => undefined;

export const getAppleWalletPlugin: typeof phone.getAppleWalletPlugin = () => null;

export const getGoogleWalletPlugin: typeof phone.getGoogleWalletPlugin = () => null;

export const AddPassButton = () => null;
