/*
 * Checks that `useLoadAssets` unloads each sound exactly once, at whatever moment the player
 * leaves. Loads can be held back until after unmounting, to show that sounds arriving late are let
 * go too.
 */
import { act, renderHook } from '@testing-library/react-native';
import { loadSound } from '@/platform/sound/loadSound';
import type { Sound } from '@/platform/sound/soundTypes';
import { soundFiles } from './soundFiles';
import { useLoadAssets } from './useLoadAssets';

jest.mock('expo-asset', () => ({
  Asset: { fromModule: () => ({ downloadAsync: async () => ({ uri: 'picture' }) }) },
}));
jest.mock('@/platform/sound/loadSound');

it.each(['while the sounds load', 'once they are loaded', 'while one is loaded again'])(
  'lets all sounds go when the player leaves %s',
  async (moment) => {
    const late = Promise.withResolvers<void>();
    const loaded: Sound[] = [];
    let isLate = moment === 'while the sounds load';
    jest.mocked(loadSound).mockImplementation(async () => {
      if (isLate) await late.promise;
      const unload = jest.fn();
      // A sound counts as loaded until its first `unload`.
      const isLoaded = () => unload.mock.calls.length === 0;
      const sound: Sound = { isLoaded, unload, replay: async () => {}, stop: async () => {} };
      loaded.push(sound);
      return sound;
    });
    const { result, unmount } = await renderHook(() => useLoadAssets(0));
    await act(async () => {});
    // From here on a new load hangs until `late` is resolved, which happens after the unmount.
    isLate = true;
    if (moment === 'while one is loaded again') void result.current.reloadSound('REWARD');
    await unmount();
    await act(async () => late.resolve());

    // Without this check the loop below would pass even if no sound had been loaded.
    expect(loaded.length).toBeGreaterThanOrEqual(Object.keys(soundFiles).length);
    for (const { unload } of loaded) expect(unload).toHaveBeenCalledTimes(1);
  },
);
