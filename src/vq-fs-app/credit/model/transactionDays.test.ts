/*
 * Checks that days follow the device's clock and that regrouping returns the same records.
 */
import { purchase } from '../../testing/creditFixtures';
import { groupByDay, sortNewestFirst } from './transactionDays';

it('groups transactions by the device’s day, newest first, and keeps each row’s record across pages', () => {
  const at = (day: number, hour: number) => ({
    authorizedAt: new Date(2024, 2, day, hour, 10).toISOString(),
  });
  const sorted = sortNewestFirst([
    purchase('Late', at(4, 23)),
    purchase('Early', at(5, 0)),
    purchase('Noon', at(5, 12)),
  ]);
  const groups = groupByDay(sorted);
  expect(groups.map(({ title, data }) => [title, ...data.map(({ merchantName }) => merchantName)])).toEqual([
    ['2024-03-05T00:00:00', 'Noon', 'Early'],
    ['2024-03-04T00:00:00', 'Late'],
  ]);
  // Uses toBe, since an equal but new object would defeat the reuse. The longer list stands for a
  // further page being loaded.
  expect(groupByDay([...sorted, purchase('Older', at(1, 9))])[0].data[0]).toBe(groups[0].data[0]);
});
