/*
 * Checks that the count is that of the asked event, and that it is 0 when the first id lacks
 * `LTLD`, even if a later one matches.
 */
import { determineRemainingRollsCount } from './rolls';

it.each([
  [['LTLD_US_24', 'LTLD_CAN_24'], 3],
  [['LTLD_US_24'], 0],
  [['OTHER', 'LTLD_CAN_24'], 0],
  [[], 0],
])('counts the rolls left in a summary of %j', (ids, count) => {
  const events = ids.map((eventId) => ({ eventId, count: 3 }));
  expect(
    determineRemainingRollsCount('LTLD_CAN_24', {
      getLoyaltyLiftTheLidTimelineEventSummary: { events },
    } as never),
  ).toBe(count);
});
