/*
 * Gathers the vault's address from the config and the postal code flag into one object.
 */
import { useConfigValue } from '@/core/config/useConfigValue';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import type { VaultSettings } from '../model/cards/cardVault';

/**
 * Shared by all renders, so the default keeps the same identity.
 */
const noUrls = {};

/** What `tokenizeCard` needs beside the card and the encryption details. */
export const useVaultSettings = (): VaultSettings => ({
  baseAddress: useConfigValue<{ firstData?: string }>({ key: 'urls', defaultValue: noUrls }).firstData ?? '',
  sendPostalCodeOnly: Boolean(useFlag(LaunchDarklyFlag.SEND_POSTAL_CODE_ONLY_FOR_FIRST_DATA_PAYMENT)),
});
