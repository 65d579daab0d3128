import { REGIONS } from '@/core/locale/localeTables';
import { now } from '@/core/time/clock';
import type { AuthUser } from '@/identity/model/authUser';

const LOCKOUT_MS = 172_800_000;

type Results = Pick<AuthUser['details'], 'ltldPassedSkillsTestTimestamp' | 'ltldFailedSkillsTestTimestamp'>;

interface Facts {
  region: string;
  roundStart: string | undefined;
  user: { details: Results } | null | undefined;
}

/** In Canada a guest answers one question a round, and after failing waits for 48 hours. */
export function getSkillsTestStatus({ region, roundStart, user }: Facts, time = now()) {
  const passedAt = user?.details.ltldPassedSkillsTestTimestamp;
  const hasPassed = passedAt && roundStart && Number(passedAt) > new Date(roundStart).getTime();
  if (!user || region !== REGIONS.CA || hasPassed) return { isBlocked: false, showSkillsTest: false };
  const isBlocked = Number(user.details.ltldFailedSkillsTestTimestamp) > time.getTime() - LOCKOUT_MS;
  return { isBlocked, showSkillsTest: !isBlocked };
}
