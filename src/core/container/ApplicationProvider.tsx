/*
 * Puts the given services into `AppContext`, where components below read them with
 * `useAppDependencies` in place of the do-nothing defaults.
 */
import type { PropsWithChildren } from 'react';
import { AppContext } from './appContext';
import type { AppDependencies } from './appServices';

type Props = PropsWithChildren<{ appDependencies: AppDependencies }>;

/** Stands outermost, around everything the app draws. */
export function ApplicationProvider({ appDependencies, children }: Props) {
  return <AppContext value={appDependencies}>{children}</AppContext>;
}
