import { useBoolFlag } from '../../flags/flagHooks';
import { LaunchDarklyBool } from '../../flags/launchDarklyBool';

export function useEverydaySettingsStatements() {
  const value = useBoolFlag(LaunchDarklyBool.EverydaySettingsStatements);
  return { hasStatements: value ?? false, ready: value !== undefined };
}

export function useEverydaySettingsReportUnauthorizedPayment() {
  const value = useBoolFlag(LaunchDarklyBool.EverydaySettingsReportUnauthorizedPayment);
  return { hasReportUnauthorizedPayment: value ?? false, ready: value !== undefined };
}

export function useEverydaySettingsSetupDirectDeposit() {
  const value = useBoolFlag(LaunchDarklyBool.EverydaySettingsSetupDirectDeposit);
  return { hasSetupDirectDeposit: value ?? false, ready: value !== undefined };
}

export function useEverydaySettingsFAQ() {
  const value = useBoolFlag(LaunchDarklyBool.EverydaySettingsFAQ);
  return { hasFAQ: value ?? false, ready: value !== undefined };
}

export function useEverydaySettingsCloseAccount() {
  const value = useBoolFlag(LaunchDarklyBool.EverydaySettingsCloseAccount);
  return { hasCloseAccount: value ?? false, ready: value !== undefined };
}
