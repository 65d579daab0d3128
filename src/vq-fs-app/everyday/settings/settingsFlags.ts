/*
 * Gives the optional entries of the everyday settings a hook each. The result holds the flag under
 * the given name, beside `ready`: `useEverydaySettingsFAQ` returns `hasFAQ` and `ready`, both
 * `false` until the flag has been read.
 */
import { useFlagAccess } from '../../flags/flagHooks';
import { LaunchDarklyBool } from '../../flags/launchDarklyBool';

export const useEverydaySettingsStatements = () =>
  useFlagAccess('hasStatements', LaunchDarklyBool.EverydaySettingsStatements);

export const useEverydaySettingsReportUnauthorizedPayment = () =>
  useFlagAccess('hasReportUnauthorizedPayment', LaunchDarklyBool.EverydaySettingsReportUnauthorizedPayment);

export const useEverydaySettingsSetupDirectDeposit = () =>
  useFlagAccess('hasSetupDirectDeposit', LaunchDarklyBool.EverydaySettingsSetupDirectDeposit);

export const useEverydaySettingsFAQ = () => useFlagAccess('hasFAQ', LaunchDarklyBool.EverydaySettingsFAQ);

export const useEverydaySettingsCloseAccount = () =>
  useFlagAccess('hasCloseAccount', LaunchDarklyBool.EverydaySettingsCloseAccount);
