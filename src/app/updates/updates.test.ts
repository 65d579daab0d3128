/*
 * Tests the update flow and the version comparison without a device. Only the platform's update
 * service is mocked, so `runUpdate` and the shared `reloadAsync` run for real and a restart is
 * counted at the service itself.
 */
import { cache } from '@/core/container/cache';
import noop from '@/core/utils/noop';
import { updateService } from '@/platform/updates/updateService';
import { getUpdateVariation } from './appVersions';
import { runUpdate } from './updateFlow';

jest.mock('@/platform/updates/updateService', () => ({
  updateService: {
    // The first case offers an update with this same id, and the flow has to stop before it
    // downloads.
    getRunningId: () => 'running',
    checkForUpdateAsync: jest.fn(),
    fetchUpdateAsync: jest.fn(),
    reloadAsync: jest.fn(),
  },
}));

const service = jest.mocked(updateService);
const run = () => runUpdate({ onFetching: noop, onFetched: noop });

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'info').mockImplementation();
});
// One test swaps the clock; this gives the real one back even when that test fails.
afterEach(() => jest.useRealTimers());

it.each([
  ['running', true, 0],
  ['newer', false, 0],
  ['newer', true, 1],
])('with the update %s (new: %s) restarts %i times', async (id, isNew, restarts) => {
  service.checkForUpdateAsync.mockResolvedValue({ isAvailable: true, manifest: { id } });
  service.fetchUpdateAsync.mockResolvedValue({ isNew });
  await run();
  expect(service.reloadAsync).toHaveBeenCalledTimes(restarts);
});

it('gives up on a download that doesn’t end, and keeps the reason', async () => {
  jest.useFakeTimers();
  service.checkForUpdateAsync.mockResolvedValue({ isAvailable: true, manifest: { id: 'newer' } });
  service.fetchUpdateAsync.mockReturnValue(new Promise(noop));
  // The flow and the clock have to run together: awaiting `run()` first would hang, since the
  // download never settles. Sixty seconds pass the download's limit of 45.
  await Promise.all([run(), jest.advanceTimersByTimeAsync(60_000)]);
  expect(cache.get('otaError', 'string')).toBe('Error: The download took too long');
  expect(service.reloadAsync).not.toHaveBeenCalled();
});

// The rows cover a numeric comparison (10 is above 9, though not as text), a missing part in
// `minimum`, an unreadable `minimum` and an absent flag.
it.each([
  [{ minimum: '1.10.0' }, 'required'],
  [{ minimum: '1.9', latest: '1.9.1' }, 'optional'],
  [{ minimum: 'soon', latest: '1.8.7' }, 'none'],
  [undefined, 'none'],
])('has for version 1.9.0 and %j the update %s', (versions, variation) => {
  expect(getUpdateVariation('1.9.0', versions)).toBe(variation);
});
