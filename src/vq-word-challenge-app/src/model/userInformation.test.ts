/*
 * Checks how progress and metadata by level group become the levels to play.
 */
import { parseUserInformationFromAPI } from './userInformation';

// xmas_2023 is active although halloween_2023 has more progress and comes later in the metadata,
// so 4 and 60 come from its own entry.
it('takes limit and time from the active event, wherever it is listed', () => {
  expect(
    parseUserInformationFromAPI({
      levelGroupsProgress: { daily: 0, xmas_2023: 1, halloween_2023: 3, unknown: 9 },
      levelGroupsMetadata: [
        { levelGroupId: 'xmas_2023', latestLevelUnlocked: 4, timeLeftSeconds: 60 },
        { levelGroupId: 'halloween_2023', latestLevelUnlocked: 9 },
      ],
    }),
  ).toEqual({
    currentDailyLevel: 1,
    latestDailyLevelUnlocked: 0,
    activeEventKey: 'xmas_2023',
    currentEventLevel: 2,
    latestEventLevelUnlocked: 4,
    timeLeftSeconds: 60,
  });
  expect(parseUserInformationFromAPI({})).toMatchObject({
    currentDailyLevel: 0,
    currentEventLevel: 0,
    activeEventKey: null,
  });
});
