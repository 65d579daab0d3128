import { fakeApi, refusal } from '../testing/fakeApi';
import { OutcomeUnknownError } from './sendOnce';
import { requestTable } from './table/endpoint';
import { createOnceSender } from './useSendOnce';

test('a payment keeps its id only while nobody knows how it ended', async () => {
  fakeApi()(requestTable.resolveRequest, () => Promise.reject(refusal(503)));
  const sendOnce = createOnceSender();
  const ids: string[] = [];
  const pay = (cents: number, status: number) =>
    sendOnce({ cents }, async (requestId) => {
      ids.push(requestId);
      if (status >= 400) throw refusal(status);
      return { status, data: 'paid' };
    }).catch((error: unknown) => error);

  expect(await pay(100, 504)).toBeInstanceOf(OutcomeUnknownError);
  await pay(200, 422);
  await pay(200, 200);
  expect(await pay(100, 200)).toBe('paid');
  await pay(100, 200);

  expect(ids.map((id) => ids.indexOf(id))).toEqual([0, 1, 2, 0, 4]);
});
