/*
 * Runs the hook through a series of loading flags and checks its answers, along with what it
 * passes to the predicate. The predicate is a mock that returns the flag of the current render and
 * records its argument.
 */
import { renderHook } from '@testing-library/react-native';
import { useSkeleton } from './useSkeleton';

interface Screen {
  isLoading: boolean;
}

async function follow(loading: boolean[]) {
  const isLoadingPredicate = jest.fn();
  const { result, rerender } = await renderHook(
    ({ isLoading }: Screen) =>
      useSkeleton({
        realData: 'real',
        placeHolderData: 'sample',
        isLoadingPredicate: isLoadingPredicate.mockReturnValue(isLoading),
      }),
    { initialProps: { isLoading: loading[0] } },
  );
  // One answer for the first render and one for each rerender, so indexes match those of loading.
  const answers = [result.current];
  for (const isLoading of loading.slice(1)) {
    await rerender({ isLoading });
    answers.push(result.current);
  }
  return {
    data: answers.map((answer) => answer.data),
    connectors: answers.map((answer) => answer.connector),
    asked: isLoadingPredicate.mock.calls.map(([state]) => state),
  };
}

/**
 * The state the predicate is asked with: the data last shown and how often loading has come back.
 */
const asked = (data: string, impressions: number) => ({ data, impressions });

// The predicate sees the state before the current flag takes effect. So the third render, which
// returns to loading, is still asked with real and 0, and the fourth with sample and 1.
test.each([
  ['loaded from the start', [false, false], [asked('sample', 0), asked('real', 0)]],
  [
    'back to loading twice',
    [true, false, true, true, false, true, false],
    [
      asked('sample', 0),
      asked('sample', 0),
      asked('real', 0),
      asked('sample', 1),
      asked('sample', 1),
      asked('real', 1),
      asked('sample', 2),
    ],
  ],
])('%s', async (_, loading, expected) => {
  const answers = await follow(loading);
  // Comparing the full list also proves that the predicate is called once per render.
  expect(answers.asked).toEqual(expected);
  expect(answers.connectors).toEqual(loading);
  expect(answers.data).toEqual(loading.map((isLoading) => (isLoading ? 'sample' : 'real')));
});
