/*
 * Runs watchCourier with the real tracking service on fake timers and replaces only the request
 * for a position, so the polling, the filter and the stopping are tested together.
 */
import { settings } from '@/core/config/settings';
import { watchCourier } from './watchCourier';

/**
 * The name must start with "mock", because Jest lifts jest.mock above this line and lets its
 * factory use only such variables.
 */
const mockRequest = jest.fn();
jest.mock('@/platform/services/http', () => ({
  ...jest.requireActual('@/platform/services/http'),
  requestJson: (url: string) => mockRequest(url),
}));

const watch = (order_uuid: string, onMove = jest.fn()) =>
  watchCourier({ apiKey: 'key', region: 'ca', ids: { order_uuid, share_uuid: 'share' }, onMove });

beforeEach(() => {
  jest.useFakeTimers();
  settings.services = { couriers: 'http://couriers.test' };
  // The usual answer, used once the answers queued by a test are spent.
  mockRequest.mockReset().mockResolvedValue({ lat: 1, lng: 2 });
});
afterEach(() => jest.useRealTimers());

test('goes on past failures and notices without a position, until it is stopped', async () => {
  mockRequest.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce({ lat: 1, lng: 0 });
  const onMove = jest.fn();
  const stop = watch('a', onMove);
  await jest.advanceTimersByTimeAsync(5000);
  stop();
  await jest.advanceTimersByTimeAsync(10_000);
  // Of three requests the first fails and the second has a longitude of 0, so only the third is
  // reported; the ten seconds after the stop add none.
  expect(onMove.mock.calls).toEqual([[{ lat: 1, lng: 2 }]]);
  expect(mockRequest).toHaveBeenCalledTimes(3);
});

test('opens no connection for a run that was stopped while the kit loaded', async () => {
  // Stopped in the same tick, before the import can resolve.
  watch('old')();
  const stop = watch('new');
  await jest.advanceTimersByTimeAsync(1000);
  stop();
  expect(mockRequest.mock.calls).toEqual([
    ['http://couriers.test/v1/position?order_uuid=new&share_uuid=share&e=ca'],
  ]);
});
