/*
 * Checks which request id each payment goes out with, under fake timers and with an emptied device
 * store. `setUp` records the ids in the order of sending. Each `start()` makes a new sender with
 * empty memory, as after a restart, while the device store carries over.
 */
import { deviceStore } from '@/platform/storage/deviceStore';
import { fakeApi, refusal } from '../testing/fakeApi';
import { OutcomeUnknownError } from './sendOnce';
import { requestTable } from './table/endpoint';
import { createOnceSender } from './useSendOnce';

const NO_ANSWER = 0;

beforeEach(async () => {
  jest.useFakeTimers();
  await deviceStore.clear();
});
afterEach(() => jest.useRealTimers());

function setUp() {
  const answer = fakeApi();
  // Asking how a request ended fails unless a test says otherwise, so a 504 leaves the outcome
  // unknown.
  answer(requestTable.resolveRequest, () => Promise.reject(refusal(503)));
  const ids: string[] = [];
  const start = () => {
    const sendOnce = createOnceSender();
    return (cents: number, status: number) =>
      sendOnce({ cents }, async (requestId) => {
        // Recorded before the outcome, so failed tries count too. Ids A, B, A would read as [0, 1,
        // 0].
        ids.push(requestId);
        if (status === NO_ANSWER) await new Promise(() => {});
        if (status >= 400) throw refusal(status);
        return { status, data: 'paid' };
      }).catch((error: unknown) => error);
  };
  /** For each request, the first that had its id. */
  const firstUses = () => ids.map((id) => ids.indexOf(id));
  return { start, answer, firstUses };
}

// The 504 keeps the first id, so the fourth request reuses it. The 422 is a clear refusal, so the
// next 200 cents get a new id. The fifth request comes within 2000 ms of the success and still
// shares its id; the sixth comes at exactly 2000 ms and is new.
test('a payment keeps its id only until the guest can have read how it ended', async () => {
  const { start, firstUses } = setUp();
  const pay = start();
  expect(await pay(100, 504)).toBeInstanceOf(OutcomeUnknownError);
  await pay(200, 422);
  await pay(200, 200);
  expect(await pay(100, 200)).toBe('paid');
  await start()(100, 200);
  jest.advanceTimersByTime(2000);
  await start()(100, 200);
  expect(firstUses()).toEqual([0, 1, 2, 0, 0, 5]);
});

test('a second press joins the first', async () => {
  const { start, firstUses } = setUp();
  const pay = start();
  expect(await Promise.all([pay(100, 200), pay(100, 200)])).toEqual(['paid', 'paid']);
  expect(firstUses()).toEqual([0]);
});

// A 401 or 429 speaks only of the repeat, while the first try may have gone through. Once the
// server says that the id was carried out, its answer counts in spite of the 429.
test('a repeat that is turned away does not pass for a failure of the first try', async () => {
  const { start, answer } = setUp();
  const pay = start();
  await pay(100, 504);
  expect(await pay(100, 401)).toBeInstanceOf(OutcomeUnknownError);
  answer(requestTable.resolveRequest, () => ({ carriedOut: true, answer: 'paid' }));
  expect(await pay(100, 429)).toBe('paid');
});

// The stored id is still used after 59 minutes but not after 61. The second payment's success
// clears the store in both cases.
test.each([
  [59, [0, 0]],
  [61, [0, 1]],
])('%i minutes after the app was closed in mid-payment, the ids are %j', async (minutes, expected) => {
  const { start, firstUses } = setUp();
  void start()(100, NO_ANSWER);
  await jest.advanceTimersByTimeAsync(minutes * 60_000);
  await start()(100, 200);
  expect(firstUses()).toEqual(expected);
  expect(await deviceStore.getAllKeys()).toEqual([]);
});
