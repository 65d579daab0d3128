/*
 * Runs the decision about the skill question against a fixed time, with cases giving the hours
 * since the last pass or failure. `free` stands for neither blocked nor asked, so one word yields
 * both expected flags.
 */
import { getSkillsTestStatus } from './skillsTest';

describe('the skill-testing question', () => {
  const time = new Date('2026-03-10T12:00:00Z');
  const hoursAgo = (hours?: number) => (hours ? String(time.getTime() - hours * 3_600_000) : '');
  // The pass of 500 hours ago predates the round and counts for nothing. 47 and 49 hours lie on
  // either side of the 48-hour lock.
  it.each([
    { facts: {}, status: 'asked' },
    { facts: { region: 'US' }, failed: 1, status: 'free' },
    { facts: { user: null }, status: 'free' },
    { facts: {}, passed: 2, failed: 1, status: 'free' },
    { facts: {}, passed: 500, failed: 47, status: 'blocked' },
    { facts: {}, passed: 500, failed: 49, status: 'asked' },
    { facts: { roundStart: '' }, passed: 2, status: 'asked' },
  ])('leaves the guest $status: %j', ({ facts, passed, failed, status }) => {
    const details = {
      ltldPassedSkillsTestTimestamp: hoursAgo(passed),
      ltldFailedSkillsTestTimestamp: hoursAgo(failed),
    };
    expect(
      getSkillsTestStatus({ region: 'CA', roundStart: '2026-03-01', user: { details }, ...facts }, time),
    ).toEqual({
      isBlocked: status === 'blocked',
      showSkillsTest: status === 'asked',
    });
  });
});
