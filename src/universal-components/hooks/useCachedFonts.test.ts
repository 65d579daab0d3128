/*
 * Checks that both font hooks let text be drawn once loading has ended, whether it succeeded or
 * failed.
 */
import { renderHook } from '@testing-library/react-native';
import { useFonts } from 'expo-font';
import { useVqdsFonts } from '@/vq-design-system/src/theme/useVqdsFonts';
import { useCachedFonts } from './useCachedFonts';

jest.mock('expo-font', () => ({ useFonts: jest.fn() }));

// The columns after the name are the two values that `useFonts` returns and the answer expected of
// both hooks.
it.each([
  ['are on their way', false, null, false],
  ['have come', true, null, true],
  ['can’t be loaded', false, new Error('missing'), true],
])('whether either set may draw text when its fonts %s', async (_, isLoaded, error, mayDraw) => {
  jest.mocked(useFonts).mockReturnValue([isLoaded, error]);
  const { result } = await renderHook(() => [useCachedFonts(), useVqdsFonts()]);

  expect(result.current).toEqual([mayDraw, mayDraw]);
});
