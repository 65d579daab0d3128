import { requireNativeView, requireOptionalNativeModule } from 'expo';
import { type ComponentType, createElement } from 'react';
import { Platform } from 'react-native';
import type { AddPassButtonProps, AppleWalletPlugin, GoogleWalletPlugin } from './provisioningTypes';

export const getPhoneWallet = (): 'apple' | 'google' | undefined =>
  Platform.OS === 'ios' ? 'apple' : 'google';

// A build without these native modules adds no card to a wallet.

export const getAppleWalletPlugin = () => requireOptionalNativeModule<AppleWalletPlugin>('AppleWalletPlugin');

export const getGoogleWalletPlugin = () =>
  requireOptionalNativeModule<GoogleWalletPlugin>('GoogleWalletPlugin');

let nativeButton: ComponentType<AddPassButtonProps> | undefined;

function getNativeButton() {
  nativeButton ??= requireNativeView<AddPassButtonProps>('AddPassButton');
  return nativeButton;
}

/** The wallet's own button. It comes with `AppleWalletPlugin`, and is looked up when it is first drawn. */
export const AddPassButton = (props: AddPassButtonProps) => createElement(getNativeButton(), props);
