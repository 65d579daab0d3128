/*
 * Runs the phone's sound against fake audio modules that write each player call into one shared
 * list, so the order of the calls is checked and not just their presence.
 */
import { setAudioModeAsync } from 'expo-audio';
import { loadSound } from './loadSound';

const mockSteps: string[] = [];
jest.mock('expo-asset', () => ({
  Asset: { fromModule: () => ({ downloadAsync: async () => ({ localUri: 'chime.wav' }) }) },
}));
jest.mock('expo-audio', () => ({
  setAudioModeAsync: jest.fn(),
  createAudioPlayer: ({ uri }: { uri: string }) => ({
    // Recorded a microtask late, so "play" would come first in the list if `replay` didn't wait
    // for the seek.
    seekTo: (seconds: number) => Promise.resolve().then(() => mockSteps.push(`seek ${seconds}`)),
    play: () => mockSteps.push(`play ${uri}`),
    pause: () => mockSteps.push('pause'),
    release: () => mockSteps.push('release'),
  }),
}));

test('plays from the start, beside the guest’s music and not on a silenced phone, until it is unloaded', async () => {
  const sound = await loadSound(1);
  expect(setAudioModeAsync).toHaveBeenCalledWith({
    playsInSilentMode: false,
    interruptionMode: 'mixWithOthers',
  });
  await sound.replay();
  await sound.stop();
  expect(sound.isLoaded()).toBe(true);
  sound.unload();
  expect([...mockSteps, sound.isLoaded()]).toEqual(['seek 0', 'play chime.wav', 'pause', 'release', false]);
});
