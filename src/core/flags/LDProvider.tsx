/*
 * Keeps the current flags and the flag user in React state and hands them, with the actions that
 * change the user, to the tree through LDContext. The state starts from storage; on mount the
 * provider subscribes to the LaunchDarklyHelper singleton, starts the service and then drains the
 * queue of user updates. Apart from attemptGetUpdatedLdFlag, the actions give their callers no
 * flags: the helper fetches them after an update, and the listener puts them into the state.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { isProduction } from '../config/environment';
import WebLocalStorage, { StorageKeys } from '../storage/webLocalStorage';
import { haveSameValues, withTimeLimit } from '../utils/general';
import type { FlagUser } from './client/flagUser';
import { initLaunchDarkly, LaunchDarklyHelper } from './client/launchDarklyHelper';
import {
  describeAttributes,
  describeLocale,
  describeLocation,
  describeSignedInUser,
  describeStore,
} from './client/userUpdates';
import { type LaunchDarklyFlag, LDContext, type LDContextValue } from './flagContext';
import { applyFlagDependencies } from './flagDependencies';
import { getFeatureFlagOverridesFromQueryParameters } from './flagOverrides';
import type { FlagRecord, FlagValue } from './flagValues';
import { type ReadyQueue, useReadyQueue } from './useReadyQueue';

/**
 * Covers the wait for the service's start too, which can itself take 3000 ms, so a question asked
 * early in a slow start gets false.
 */
const FLAG_WAIT_MS = 2000;

const flagOverrides = isProduction ? {} : getFeatureFlagOverridesFromQueryParameters();

const attemptGetUpdatedLdFlag = <Flag extends LaunchDarklyFlag>(
  flag: Flag,
  attributes: Partial<FlagUser> = {},
): Promise<FlagValue<Flag> | false> => {
  const helper = LaunchDarklyHelper.getInstance();
  const update = helper.updateCurrentUser(attributes);
  // The helper fills allFlagsSync before the update resolves, so the value read afterwards belongs
  // to the new attributes. Running out of time doesn't stop the update; its flags can still arrive
  // through the listener.
  return withTimeLimit(update, FLAG_WAIT_MS, 'The flag service took too long').then(
    () => (helper.allFlagsSync?.[flag] as FlagValue<Flag> | undefined) ?? false,
    () => false,
  );
};

/**
 * Starts with the flags of the last run until the service answers. Otherwise the first screens would be drawn and
 * loaded twice.
 */
const readLastFlags = () =>
  applyFlagDependencies(WebLocalStorage.getItem<FlagRecord>(StorageKeys.LAUNCH_DARKLY_FLAGS) ?? {});

/** Keeps the identity of records whose content hasn't changed, so that their readers aren't redrawn. */
function keepUnchanged(current: FlagRecord, next: FlagRecord): FlagRecord {
  if (haveSameValues(current, next)) return current;
  // Keys missing from the new record disappear. If only `b` goes from 1 to 2, an unchanged object
  // under `a` stays the very same object.
  return Object.fromEntries(
    Object.entries(next).map(([key, value]) => [
      key,
      haveSameValues([current[key]], [value]) ? current[key] : value,
    ]),
  );
}

function createActions({ enqueueIfNotDrained }: ReadyQueue, setSignedInKey: (key: string | null) => void) {
  const update = enqueueIfNotDrained((attributes: object) =>
    LaunchDarklyHelper.getInstance().updateCurrentUser(attributes),
  );
  const clear = enqueueIfNotDrained(() => LaunchDarklyHelper.getInstance().clearCurrentUser());
  return {
    attemptGetUpdatedLdFlag,
    login(user) {
      // Set at once, while the update goes through the queue; ldUserIsAuthenticated stays false
      // until the published user has this key.
      setSignedInKey(user.cognitoId ?? null);
      update(describeSignedInUser(user));
    },
    logout() {
      setSignedInKey(null);
      clear();
    },
    updateCheckoutSelections: (selections) => update({ custom: selections }),
    updateServiceMode: (serviceMode) => update({ custom: { serviceMode } }),
    updateUser: update,
    updateUserAttributes: (attributes) => update(describeAttributes(attributes)),
    updateUserDeviceId: (deviceId) => update({ custom: { device_id: deviceId } }),
    updateUserLiveLocation: (position) => update(describeLocation(position)),
    updateUserLocale: (locale) => update(describeLocale(locale)),
    updateUserStore: (store) => update(describeStore(store)),
  } satisfies Partial<LDContextValue>;
}

/** Stands outermost: every other provider may read flags. */
export function LDProvider({ children }: PropsWithChildren) {
  const [flags, setFlags] = useState(readLastFlags);
  const [ldUser, setLdUser] = useState<FlagUser | null>(null);
  const [signedInKey, setSignedInKey] = useState<string | null>(null);
  const queue = useReadyQueue();
  // Built once, so the actions keep their identity across redraws.
  const [actions] = useState(() => createActions(queue, setSignedInKey));

  useEffect(() => {
    const helper = LaunchDarklyHelper.getInstance();
    const publish = (record: FlagRecord) => {
      const next = applyFlagDependencies(record);
      setFlags((current) => keepUnchanged(current, next));
      setLdUser(helper.userAttributes);
    };
    // Subscribed before the start, so that flags published during it are heard.
    const stopListening = helper.addChangeListener(publish);
    // Publishing here also sets ldUser when the start failed with nothing stored, a case in which
    // the listener isn't called.
    initLaunchDarkly().then((record) => {
      publish(record);
      queue.drainQueue();
    });
    return stopListening;
  }, [queue]);

  const ldUserIsAuthenticated = signedInKey !== null && ldUser?.key === signedInKey;
  return (
    <LDContext value={{ ...actions, flags, flagOverrides, ldUser, ldUserIsAuthenticated }}>
      {children}
    </LDContext>
  );
}
