/*
 * Fetches and decodes a sound up front, then plays it in the browser through one audio context
 * that the loaded sounds share.
 */
import { Asset } from 'expo-asset';
import type { Sound } from './soundTypes';

let speaker: AudioContext | undefined;

export async function loadSound(file: number): Promise<Sound> {
  const answer = await fetch(Asset.fromModule(file).uri);
  // The speaker may only be opened after a touch, so decoding does without it.
  let buffer: AudioBuffer | null = await new OfflineAudioContext(1, 1, 44_100).decodeAudioData(
    await answer.arrayBuffer(),
  );
  let playing: AudioBufferSourceNode | undefined;
  return {
    isLoaded: () => buffer !== null,
    async replay() {
      speaker ??= new AudioContext();
      // A source node can be started only once, so each replay makes a new one from the decoded
      // buffer.
      playing = new AudioBufferSourceNode(speaker, { buffer });
      playing.connect(speaker.destination);
      playing.start();
    },
    stop: async () => playing?.stop(),
    unload() {
      buffer = null;
    },
  };
}
