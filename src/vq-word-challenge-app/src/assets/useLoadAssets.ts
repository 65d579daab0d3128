/*
 * Loads the game's pictures, then its sounds, and keeps the progress in one state object that the
 * caller gets together with isAssetsReady and reloadSound. An attempt starts load, which takes
 * steps to 1 and then 2, and a timer takes it to 3. A failure sets hasAssetError, which lets the
 * next attempt run. Loaded sounds are also kept in a ref, so that they can be unloaded when the
 * component goes.
 */
import { Asset } from 'expo-asset';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTimeout } from '@/core/utils/useTimeout';
import { loadSound } from '@/platform/sound/loadSound';
import type { Sound } from '@/platform/sound/soundTypes';
import { note, reportFailure } from '../report';
import type { Sounds } from './cuePlayer';
import type { LoadedImages } from './imageContext';
import { imageFiles } from './imageFiles';
import { type Cue, soundFiles } from './soundFiles';

const READY_AFTER_MS = 2000;

/** Side by side, and by name. */
async function loadAll<Name extends string, Loaded>(
  files: Record<Name, number>,
  load: (file: number, name: string) => Promise<Loaded>,
) {
  const entries = Object.entries<number>(files).map(
    async ([name, file]) => [name, await load(file, name)] as const,
  );
  return Object.fromEntries(await Promise.all(entries)) as Record<Name, Loaded>;
}

const loadImage = (file: number, name: string) =>
  Asset.fromModule(file)
    .downloadAsync()
    .then(
      ({ localUri, uri }) => localUri ?? uri,
      (cause) => Promise.reject(new Error(`Failed to load image: ${name}`, { cause })),
    );

interface Loading {
  /** 1 with the pictures, 2 with the sounds, 3 when the game can begin. */
  steps: number;
  hasAssetError: boolean;
  loadedImages: LoadedImages;
  loadedSounds: Sounds['loadedSounds'];
}

/** Loads pictures and sounds, and again for each new `attempt` that finds them missing. */
export function useLoadAssets(attempt: number) {
  const [state, setState] = useState<Loading>({
    steps: 0,
    hasAssetError: false,
    loadedImages: {},
    loadedSounds: {},
  });
  // Merges through the updater form, since load calls it after awaits, when the state of its own
  // render may be old.
  const update = (changes: Partial<Loading>) => setState((before) => ({ ...before, ...changes }));
  // The handler resolves to undefined, by which reloadSound tells a failed load from a sound.
  const fail = (message: string) => (error: unknown) => {
    reportFailure(message, error);
    update({ hasAssetError: true });
    return undefined;
  };

  /** Also those that the state lacks, since they came while the player left. */
  const sounds = useRef<Sound[]>([]);
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
      // The check passes over sounds that reloadSound has already unloaded.
      for (const sound of sounds.current) if (sound.isLoaded()) sound.unload();
    };
  }, []);

  async function loadOwnSound(file: number) {
    const sound = await loadSound(file);
    // A sound that comes after the unmount has missed the cleanup loop, so it is unloaded here.
    if (hasLeft.current) sound.unload();
    else sounds.current.push(sound);
    return sound;
  }

  async function load() {
    update({ hasAssetError: false });
    // One rejection ends the whole load. A retry begins with the pictures again, even if only a
    // sound had failed.
    update({ loadedImages: await loadAll(imageFiles, loadImage), steps: 1 });
    note('Images assets loaded successfully!');
    update({ loadedSounds: await loadAll(soundFiles, loadOwnSound), steps: 2 });
    note('Sounds assets loaded successfully!');
  }
  // Count 0 is the first load; a later count does nothing unless an error stands. As an effect
  // event it reads the latest error without making it a dependency.
  const start = useEffectEvent((count: number) => {
    if (count === 0 || state.hasAssetError) load().catch(fail('The word game’s assets did not load'));
  });
  useEffect(() => start(attempt), [attempt]);
  useTimeout(() => update({ steps: 3 }), state.steps === 2 && READY_AFTER_MS);

  async function reloadSound(cue: Cue) {
    state.loadedSounds[cue]?.unload();
    const sound = await loadOwnSound(soundFiles[cue]).catch(fail('Failed to reload sound assets: '));
    setState((before) => ({
      ...before,
      loadedSounds: { ...before.loadedSounds, ...(sound && { [cue]: sound }) },
    }));
    return sound;
  }

  return { ...state, isAssetsReady: state.steps === 3, reloadSound };
}
