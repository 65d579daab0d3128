/*
 * Gets storage, fonts and pictures ready and tells the caller how far that is. The work is a plain
 * function, so it can be started before any component exists; the hook then finds the result in a
 * module variable, or runs the work itself and turns its outcome into a status.
 */
import { type FontSource, loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';
import { defaultLogger } from '@/core/logging/defaultLogger';
import WebLocalStorage from '@/core/storage/webLocalStorage';
import { identityStore } from '@/platform/storage/identityStore';
import { waitAtMost } from './waitAtMost';

export const initStatuses = { LOADING: 'loading', INITIALIZED: 'initialized', ERROR: 'error' } as const;
export type InitStatus = (typeof initStatuses)[keyof typeof initStatuses];

const LONGEST_WAIT_MS = 3000;

/** Groups of pictures that ship with the app, by name. */
export type BundledAssets = Record<string, Record<string, number>>;

export interface Preparation {
  cachedFonts: Record<string, FontSource>;
  sanityAssets: BundledAssets;
}

async function preload(asset: number) {
  const { Image } = await import('expo-image');
  await Image.loadAsync(asset);
}

let prepared: Preparation | undefined;

/**
 * Compares by identity, so equal but newly made objects count as unprepared.
 */
const isPrepared = ({ cachedFonts, sanityAssets }: Preparation) =>
  prepared?.cachedFonts === cachedFonts && prepared.sanityAssets === sanityAssets;

/** Without its fonts the app shows the system's, without the identity entry it asks the user pool. */
export async function prepare({ cachedFonts, sanityAssets }: Preparation) {
  // All run side by side: if the fonts hang and the rest takes 200 ms, this ends after 3000 ms.
  // The two limited waits never reject, so only the storage or a picture can make the preparation
  // fail.
  await Promise.all([
    WebLocalStorage.sync(),
    waitAtMost('The identity store', identityStore.sync(), LONGEST_WAIT_MS),
    waitAtMost('Fonts', loadAsync(cachedFonts), LONGEST_WAIT_MS),
    ...Object.values(sanityAssets).flatMap((group) => Object.values(group).map(preload)),
  ]);
  // Reached only when nothing failed, so that a failed preparation is tried again by the next
  // caller.
  prepared = { cachedFonts, sanityAssets };
}

/** Prepares what the first screens need. Give it constants: it starts over when its input changes. */
export function useAppBlockerInit({ cachedFonts, sanityAssets }: Preparation): InitStatus {
  // Starts as initialized after an earlier preparation, which spares a first render in the loading
  // state.
  const [status, setStatus] = useState<InitStatus>(() =>
    isPrepared({ cachedFonts, sanityAssets }) ? initStatuses.INITIALIZED : initStatuses.LOADING,
  );
  useEffect(() => {
    // The preparation may have ended between the render and this effect, or the input may have
    // changed to what is already prepared.
    if (isPrepared({ cachedFonts, sanityAssets })) return setStatus(initStatuses.INITIALIZED);
    prepare({ cachedFonts, sanityAssets }).then(
      () => setStatus(initStatuses.INITIALIZED),
      (error) => {
        defaultLogger.error({ error, message: 'The app could not be prepared' });
        setStatus(initStatuses.ERROR);
      },
    );
  }, [cachedFonts, sanityAssets]);
  return status;
}
