import { Asset } from 'expo-asset';
import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { Sound } from './soundTypes';

/** A sound that ships with the app. It lets the guest's own music play on, and keeps quiet on a silenced phone. */
export async function loadSound(file: number): Promise<Sound> {
  const [asset] = await Promise.all([
    Asset.fromModule(file).downloadAsync(),
    setAudioModeAsync({ playsInSilentMode: false, interruptionMode: 'mixWithOthers' }),
  ]);
  const player = createAudioPlayer({ uri: asset.localUri ?? asset.uri });
  let isLoaded = true;
  return {
    isLoaded: () => isLoaded,
    async replay() {
      await player.seekTo(0);
      player.play();
    },
    stop: async () => player.pause(),
    unload() {
      isLoaded = false;
      player.release();
    },
  };
}
