import { REGIONS } from '@/core/locale/localeTables';
import { now } from '@/core/time/clock';
import type { AuthUser } from '@/identity/model/authUser';

export const LOCKOUT_MS = 172_800_000;

type Results = Pick<AuthUser['details'], 'ltldPassedSkillsTestTimestamp' | 'ltldFailedSkillsTestTimestamp'>;

interface Facts {
  region: string;
  roundStart: string | undefined;
  user: { details: Results } | null | undefined;
}

/**
 * Canadian law asks for a skill-testing question before a prize is paid. A guest answers it once a round, and after
 * failing can try again in 48 hours.
 */
export function getSkillsTestStatus({ region, roundStart, user }: Facts, time = now()) {
  const passedAt = user?.details.ltldPassedSkillsTestTimestamp;
  const hasPassed = passedAt && roundStart && Number(passedAt) > new Date(roundStart).getTime();
  if (!user || region !== REGIONS.CA || hasPassed) return { isBlocked: false, showSkillsTest: false };
  const isBlocked = Number(user.details.ltldFailedSkillsTestTimestamp) > time.getTime() - LOCKOUT_MS;
  return { isBlocked, showSkillsTest: !isBlocked };
}
