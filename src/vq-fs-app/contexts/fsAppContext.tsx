/*
 * Shares the start-up state of the mini-app and one `SessionSteps` object. The two flags are set
 * separately, so code that retries after a failure has to reset `hasStartUpFailed` itself.
 */
import { createContext, type PropsWithChildren, use, useEffect, useState } from 'react';
import noop from '@/core/utils/noop';
import { SessionSteps } from '../session/sessionSteps';

interface FSAppValue {
  isFSAppInitialized: boolean;
  setIsFSAppInitialized: (isInitialized: boolean) => void;
  /** The splash screen then offers to try again. */
  hasStartUpFailed: boolean;
  setHasStartUpFailed: (hasFailed: boolean) => void;
  steps: SessionSteps;
}

const FSAppContext = createContext<FSAppValue>({
  isFSAppInitialized: false,
  setIsFSAppInitialized: noop,
  hasStartUpFailed: false,
  setHasStartUpFailed: noop,
  steps: new SessionSteps(),
});

export const useFSAppContext = () => use(FSAppContext);

/** What lasts for one visit to the mini-app, through any logout. */
export function FSAppProvider({ children }: PropsWithChildren) {
  const [isFSAppInitialized, setIsFSAppInitialized] = useState(false);
  const [hasStartUpFailed, setHasStartUpFailed] = useState(false);
  // The initializer function makes one object on mount and keeps it; a plain `new` in the body
  // would make another on each render.
  const [steps] = useState(() => new SessionSteps());
  // `steps` keeps its identity, so the clean-up waits until the provider unmounts and then cancels
  // them.
  useEffect(() => () => steps.cancel(), [steps]);

  const value = { isFSAppInitialized, setIsFSAppInitialized, hasStartUpFailed, setHasStartUpFailed, steps };
  return <FSAppContext value={value}>{children}</FSAppContext>;
}
