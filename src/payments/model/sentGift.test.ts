import { randomUUID } from 'expo-crypto';
import { sendGiftOnce } from './sentGift';

jest.mock('expo-crypto', () => ({ randomUUID: jest.fn() }));

it('repeats a gift in doubt under its first request, also after another gift', async () => {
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
  expect(sent).toEqual(['ada: first', 'ada: first', 'ben: second', 'ada: first', 'ada: third']);
});
