/*
 * Finds out whether this phone can pay with each wallet. A hook combines the wallet's flag with
 * `skip`, and `useWalletAnswer` then puts the question to the platform in an effect and keeps the
 * answer in state. Apple Pay and Google Pay share that path and differ only in how they ask.
 */
import { useEffect, useState } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import * as ApplePay from '@/platform/wallets/applePay';
import * as GooglePay from '@/platform/wallets/googlePay';
import type { AppleConfig, GoogleConfig } from '../../model/wallets/walletConfig';
import { useWalletSettings } from './useWalletSettings';

async function askApplePay({ paymentsNetworks = [] }: AppleConfig) {
  if (!ApplePay.isSupported()) return false;
  try {
    const { available, hasCards } = await ApplePay.canMakePayments({ networks: paymentsNetworks });
    // Both are needed: a phone with `available` true but `hasCards` false can't pay.
    const canPay = Boolean(available && hasCards);
    defaultLogger.info(`Device can${canPay ? '' : 'not'} make payment`);
    return canPay;
  } catch {
    // A rejected call counts as a no, so the promise still resolves and the effect needs no error
    // handling.
    defaultLogger.info('Device can not make payment - api rejected');
    return false;
  }
}

async function askGooglePay({ paymentsNetworks = [], paymentsEnvironment: environment }: GoogleConfig) {
  if (!GooglePay.isSupported()) return false;
  const { result, error } = await GooglePay.canMakePayments({ networks: paymentsNetworks, environment });
  // Here a failure arrives beside the result. It is only logged, and `result` alone decides.
  if (error) defaultLogger.info({ error, message: 'Google Pay CanMakePayments Failed' });
  return Boolean(result);
}

function useWalletAnswer<Config>(ask: (config: Config) => Promise<boolean>, config: Config, asks: boolean) {
  const [canPay, setCanPay] = useState(false);
  useEffect(() => {
    if (!asks) return;
    // Belongs to one run of the effect. If the config changes before the phone answers, the
    // cleanup sets it to false and the late answer to the old config is dropped.
    let isCurrent = true;
    ask(config).then((answer) => isCurrent && setCanPay(answer));
    return () => {
      isCurrent = false;
    };
  }, [ask, config, asks]);
  return canPay;
}

// Both hooks return false until the phone has answered.

export function useCanUseApplePay(skip = false) {
  const isEnabled = Boolean(useFlag(LaunchDarklyFlag.ENABLE_APPLE_PAY));
  return useWalletAnswer(askApplePay, useWalletSettings().appleConfig, isEnabled && !skip);
}

export function useCanUseGooglePay(skip = false) {
  const isEnabled = Boolean(useFlag(LaunchDarklyFlag.ENABLE_GOOGLE_PAY));
  return useWalletAnswer(askGooglePay, useWalletSettings().googleConfig, isEnabled && !skip);
}
