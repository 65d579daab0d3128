/*
 * Answers experiment questions from feature flags instead of assigned variants, and passes the
 * answers down through `ExperimentsContext`. Logging an exposure does nothing.
 */
import type { PropsWithChildren } from 'react';
import { LaunchDarklyFlag, useFlag } from '../flags/flagContext';
import noop from '../utils/noop';
import { ExperimentsContext, type ExperimentsContextValue, RunningExperiments } from './experimentsContext';

/** Three experiments are over and follow a flag; in every other one the guest is in no variant. */
export function ExperimentsProvider({ children }: PropsWithChildren) {
  const answers: Partial<Record<RunningExperiments, boolean | undefined>> = {
    [RunningExperiments.NativeNavigation]: useFlag(LaunchDarklyFlag.ENABLE_NATIVE_NAVIGATION),
    [RunningExperiments.ServiceMode]: useFlag(LaunchDarklyFlag.ENABLE_TOP_SERVICE_MODE),
    [RunningExperiments.StaticMenu]: useFlag(LaunchDarklyFlag.ENABLE_STATIC_MENU),
  };
  const value: ExperimentsContextValue = {
    // `in` separates two cases: a listed experiment whose flag isn't known yet gives undefined, an
    // unlisted one gives false. The variant asked for plays no part.
    variant: (experiment) => (experiment in answers ? answers[experiment] : false),
    logExposure: noop,
  };
  return <ExperimentsContext value={value}>{children}</ExperimentsContext>;
}
