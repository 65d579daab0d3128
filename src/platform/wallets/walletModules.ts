import { requireOptionalNativeModule } from 'expo';
import { Platform } from 'react-native';
import type { ApplePayModule, GooglePayModule } from './walletTypes';

const ANDROID_7 = 24;

// A build without a wallet's native module has no such wallet.

export const getApplePayModule = () =>
  Platform.OS === 'ios' ? requireOptionalNativeModule<ApplePayModule>('ApplePay') : null;

export const getGooglePayModule = () => requireOptionalNativeModule<GooglePayModule>('GooglePay');

export const isGooglePaySupported = () => Platform.OS === 'android' && Platform.Version >= ANDROID_7;
