/*
 * Checks that offer dates, redemption times and the transaction history follow the local time
 * zone, by running the same tests in Toronto and in UTC. Each round sets `TZ` on the real process,
 * and `local` builds instants with the matching offset. The zone is shared by the whole process,
 * so it is put back at the end.
 */
import { runInThisContext } from 'node:vm';
import { getExpirationDateFromRuleset, redeemedOnTime, shouldDisplayOffer } from './offers/offerDates';
import { getLocalRedeemableTime } from './offers/ruleMessages';
import { groupAndSortTransactionsByMonth } from './rewards/transactions';

// Jest gives tests a copy of `process.env`. Only the real one changes the time zone.
const { env }: NodeJS.Process = runInThisContext('process');
const usualZone = env.TZ;
afterAll(() => {
  // Assigning undefined would store the text "undefined", so a zone that was not set is deleted
  // instead.
  if (usualZone) env.TZ = usualZone;
  else delete env.TZ;
});

// Toronto is at -05:00 only outside daylight saving time, so the dates used below have to stay in
// winter.
describe.each([
  ['America/Toronto', '-05:00'],
  ['UTC', 'Z'],
])('in %s', (zone, offset) => {
  // Set in a hook, because the `describe` bodies both run before the first test, and the last zone
  // would win.
  beforeAll(() => {
    env.TZ = zone;
  });
  const local = (time: string) => new Date(`${time}${offset}`);
  const ruleSet = [{ ruleSetType: 'between-dates', startDate: '2024-03-01', endDate: '2024-03-05' }];

  it('shows an offer from the first minute of its first day to the last of its last', () => {
    const isShownAt = (time: string) =>
      shouldDisplayOffer({ ruleSet, option: { _id: 'latte' } }, [], local(time));
    const times = ['2024-02-29T23:59', '2024-03-01T00:00', '2024-03-05T23:59', '2024-03-06T00:00'];
    expect(times.map(isShownAt)).toEqual([false, true, true, false]);
    expect(getExpirationDateFromRuleset(ruleSet)).toEqual(local('2024-03-05T23:59:59.999'));
  });

  it('sends the local time with its offset', () => {
    expect(redeemedOnTime(local('2024-03-05T21:30'))).toBe(`2024-03-05T21:30:00.000${offset}`);
  });

  it('makes an offer redeemable again after just the seconds given', () => {
    expect(getLocalRedeemableTime(90, local('2024-03-05T21:30'))).toEqual(local('2024-03-05T21:31:30'));
  });

  it('groups the history by local month, the newest first', () => {
    // In Toronto, row 1 is already 04:30 on 1 February in UTC, so grouping by UTC month would
    // misplace it.
    const rows = ['2023-01-10T08:00', '2024-01-31T23:30', '2024-02-01T00:10', '2024-01-03T08:00'].map(
      (time, id) => ({
        id,
        timeStamp: local(time).toISOString(),
      }),
    );
    const groups = groupAndSortTransactionsByMonth(rows).map(([month, each]) => [
      month,
      each.map(({ id }) => id),
    ]);
    expect(groups).toEqual([
      ['2024-02', [2]],
      ['2024-01', [1, 3]],
      ['2023-01', [0]],
    ]);
  });
});
