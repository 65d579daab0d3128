/*
 * Checks, with fake timers and a mocked source of ids, which request id a gift carries through a
 * lost answer, a retry and a later repeat.
 */
import { randomUUID } from 'expo-crypto';
import { sendGiftOnce } from './sentGift';

jest.mock('expo-crypto', () => ({ randomUUID: jest.fn() }));

it('repeats a gift under its first request until the guest can have read that it was sent', async () => {
  jest.useFakeTimers();
  for (const id of ['first', 'second', 'third']) jest.mocked(randomUUID).mockReturnValueOnce(id);
  const sent: string[] = [];
  const give = (email: string, isLost = false) =>
    sendGiftOnce({ cardId: 'card', giftId: 'coffee', email }, async ({ requestId }) => {
      sent.push(`${email}: ${requestId}`);
      if (isLost) throw new TypeError('Lost');
    });
  await expect(give('ada', true)).rejects.toThrow('Lost');
  await give('ben');
  await give('ada');
  await give('ada');
  // A doubt holds while the time is below its end, so at exactly 2000 ms it is over and the next
  // gift draws 'third'.
  jest.advanceTimersByTime(2000);
  await give('ada');
  expect(sent).toEqual([
    ...['ada: first', 'ada: first', 'ben: second'],
    ...['ada: first', 'ada: first', 'ada: third'],
  ]);
});
