import { readBuildSettings } from '../build/buildSettings';
import { standInApplePay, standInGooglePay } from './standInWallets.web';

/** A browser has no wallet. The setting `standInWallets` names those that it should pretend to have. */
const hasStandIn = (wallet: 'apple' | 'google') =>
  readBuildSettings<{ standInWallets: string[] }>().standInWallets?.includes(wallet) ?? false;

export const getApplePayModule = () => (hasStandIn('apple') ? standInApplePay : null);

export const getGooglePayModule = () => (hasStandIn('google') ? standInGooglePay : null);

export const isGooglePaySupported = () => hasStandIn('google');
