/*
 * Translates the status of the preparation into the boot state that the gate works with, and fills
 * in the app's own fonts and pictures where the caller gives none.
 */
import { fontFiles } from '@/brand/typography';
import { shellAssets } from '../providers/shellAssets';
import { type InitStatus, initStatuses, type Preparation, useAppBlockerInit } from './useAppBlockerInit';

export const BootState = { STARTING: 'STARTING', FINISHED: 'FINISHED', HASERROR: 'HASERROR' } as const;
export type BootState = keyof typeof BootState;

/**
 * Typed as a full record, so a new status without a boot state doesn't compile.
 */
const bootStates: Record<InitStatus, BootState> = {
  [initStatuses.LOADING]: BootState.STARTING,
  [initStatuses.INITIALIZED]: BootState.FINISHED,
  [initStatuses.ERROR]: BootState.HASERROR,
};

/** Gives the state of everything that must be done before the first screen. */
export function useOrvoAppBoot({
  cachedFonts = fontFiles,
  sanityAssets = shellAssets,
}: Partial<Preparation>): { bootState: BootState } {
  // The defaults are module constants and keep their identity between renders, which the
  // preparation relies on.
  return { bootState: bootStates[useAppBlockerInit({ cachedFonts, sanityAssets })] };
}
