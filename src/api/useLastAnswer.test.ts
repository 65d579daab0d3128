/*
 * Follows the hook through a rerender without an answer, as during a reload, which must give back
 * the very same object, and one with another guest, which must give undefined.
 */
import { renderHook } from '@testing-library/react-native';
import { useLastAnswer } from './useLastAnswer';

it('keeps the answer through a reload, and not for another guest', async () => {
  type Props = { answer?: object; guest: string | boolean };
  const hers = { card: 'hers' };
  const { result, rerender } = await renderHook(({ answer, guest }: Props) => useLastAnswer(answer, guest), {
    initialProps: { answer: hers, guest: 'robin' } as Props,
  });
  await rerender({ guest: 'robin' });
  expect(result.current).toBe(hers);
  await rerender({ guest: 'kim' });
  expect(result.current).toBeUndefined();
});
