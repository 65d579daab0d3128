/*
 * Checks the polling hook against fake timers, with a mocked network query and a mocked visibility
 * flag, so that minutes of polling run at once. Each test mounts the hook through one helper,
 * moves time on and counts the calls to the query and the two callbacks. No interval is given, so
 * the default of 5000 ms applies throughout.
 */
import { renderHook } from '@testing-library/react-native';
import { passTime } from '#tests/passTime';
import { fetchDeliveryStatus } from '../model/fetchDeliveryStatus';
import { usePolling } from './usePolling';

const mockQuery = jest.fn();
let mockIsInSight = true;
jest.mock('@/api/network/networkContext', () => ({ useNetworkContext: () => ({ query: mockQuery }) }));
jest.mock('@/core/navigation/useIsInSight', () => ({ useIsInSight: () => mockIsInSight }));

async function poll(retry?: number) {
  const calls = { onResponse: jest.fn(), onError: jest.fn() };
  const hook = await renderHook(() =>
    usePolling({ queryOptions: fetchDeliveryStatus('a'), retry, ...calls }),
  );
  return { ...hook, ...calls };
}

beforeEach(() => {
  jest.useFakeTimers();
  mockIsInSight = true;
  mockQuery.mockReset().mockResolvedValue('answer');
});
afterEach(() => jest.useRealTimers());

test('waits first, never asks twice at once, and drops an answer that comes after the stop', async () => {
  const { result, onResponse } = await poll();
  await passTime(4999);
  expect(mockQuery).not.toHaveBeenCalled();
  await passTime(1);
  expect(onResponse).toHaveBeenCalledWith('answer');

  // Each answer now takes 20 s. The second request leaves at 10 s and is still open when polling
  // stops at 25 s, so its answer at 30 s must be dropped.
  mockQuery.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 20_000)));
  await passTime(20_000);
  result.current.stopPolling();
  await passTime(60_000);
  expect(mockQuery).toHaveBeenCalledTimes(2);
  expect(onResponse).toHaveBeenCalledTimes(1);
});

test('spends its retries for good, and reports only the last failure', async () => {
  // With two retries, the failures 1 and 2 use them up. The success between them gives none back,
  // so failure 3 ends polling.
  mockQuery
    .mockRejectedValueOnce(1)
    .mockResolvedValueOnce('answer')
    .mockRejectedValueOnce(2)
    .mockRejectedValueOnce(3);
  const { onError } = await poll(2);
  await passTime(60_000);
  expect(mockQuery).toHaveBeenCalledTimes(4);
  expect(onError.mock.calls).toEqual([[3]]);
});

test('rests out of sight, catches up on return, and ends with its owner', async () => {
  const { rerender, unmount } = await poll();
  mockIsInSight = false;
  await rerender({});
  await passTime(60_000);
  expect(mockQuery).not.toHaveBeenCalled();

  mockIsInSight = true;
  await rerender({});
  expect(mockQuery).toHaveBeenCalledTimes(1);
  await unmount();
  await passTime(60_000);
  expect(mockQuery).toHaveBeenCalledTimes(1);
});
