/*
 * Reads the config of both wallets and the migration flag.
 */
import { useConfigValue } from '@/core/config/useConfigValue';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import type { AppleConfig, GoogleConfig } from '../../model/wallets/walletConfig';

/**
 * Must stay outside the hook: `useWalletAnswer` has the config among its effect's dependencies,
 * and a new object on each render could make it ask the phone again.
 */
const none = {};

/** The merchants and networks that the wallets' sheets are given. */
export const useWalletSettings = () => ({
  appleConfig: useConfigValue<AppleConfig>({ key: 'apple', defaultValue: none, isRegionalized: false }),
  googleConfig: useConfigValue<GoogleConfig>({ key: 'google', defaultValue: none }),
  migrationEnabled: Boolean(useFlag(LaunchDarklyFlag.ENABLE_DIGITAL_WALLET_MIGRATION)),
});
