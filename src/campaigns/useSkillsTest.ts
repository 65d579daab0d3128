/*
 * Gathers the region, the round's start from a flag and the signed-in user, and leaves the
 * decision about the skills test to `getSkillsTestStatus`.
 */
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useLocale } from '@/core/locale/intlContext';
import { useAuthContext } from '@/identity/authContext';
import { getSkillsTestStatus } from './model/skillsTest';

export function useSkillsTest() {
  const { region } = useLocale();
  const { user } = useAuthContext();
  const roundStart = useFlag(LaunchDarklyFlag.LLTW_ROUND_START_TIMESTAMP);
  return getSkillsTestStatus({ region, roundStart, user });
}
