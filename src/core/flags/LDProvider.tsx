import { type PropsWithChildren, useEffect, useState } from 'react';
import { isProduction } from '@/core/config/environment';
import { haveSameValues } from '@/core/utils/general';
import type { FlagUser } from './client/flagUser';
import { initLaunchDarkly, LaunchDarklyHelper } from './client/launchDarklyHelper';
import {
  describeAttributes,
  describeLocale,
  describeLocation,
  describeSignedInUser,
  describeStore,
} from './client/userUpdates';
import { LDContext, type LDContextValue } from './flagContext';
import { applyFlagDependencies } from './flagDependencies';
import { getFeatureFlagOverridesFromQueryParameters } from './flagOverrides';
import type { FlagRecord } from './flagValues';
import { useReadyQueue } from './useReadyQueue';

const FLAG_WAIT_MS = 2000;

const flagOverrides = isProduction ? {} : getFeatureFlagOverridesFromQueryParameters();

const attemptGetUpdatedLdFlag: LDContextValue['attemptGetUpdatedLdFlag'] = (flag, attributes = {}) =>
  new Promise((resolve) => {
    const giveUp = () => resolve(false);
    const timer = setTimeout(giveUp, FLAG_WAIT_MS);
    const helper = LaunchDarklyHelper.getInstance();
    helper
      .updateCurrentUser(attributes)
      .then(() => resolve((helper.allFlagsSync?.[flag] as never) ?? false), giveUp)
      .finally(() => clearTimeout(timer));
  });

/** Stands outermost: every other provider may read flags. */
export function LDProvider({ children }: PropsWithChildren) {
  const [flags, setFlags] = useState<FlagRecord>({});
  const [ldUser, setLdUser] = useState<FlagUser | null>(null);
  const [signedInKey, setSignedInKey] = useState<string | null>(null);
  const { enqueueIfNotDrained, drainQueue } = useReadyQueue();

  useEffect(() => {
    const helper = LaunchDarklyHelper.getInstance();
    const publish = (record: FlagRecord) => {
      const next = applyFlagDependencies(record);
      setFlags((current) => (haveSameValues(current, next) ? current : next));
      setLdUser(helper.userAttributes);
    };
    const stopListening = helper.addChangeListener(publish);
    initLaunchDarkly().then((record) => {
      publish(record);
      drainQueue();
    });
    return stopListening;
  }, [drainQueue]);

  const update = enqueueIfNotDrained((attributes: object) =>
    LaunchDarklyHelper.getInstance().updateCurrentUser(attributes),
  );
  const clear = enqueueIfNotDrained(() => LaunchDarklyHelper.getInstance().clearCurrentUser());

  const value: LDContextValue = {
    attemptGetUpdatedLdFlag,
    flags,
    flagOverrides,
    ldUser,
    ldUserIsAuthenticated: signedInKey !== null && ldUser?.key === signedInKey,
    login(user) {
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
  };

  return <LDContext value={value}>{children}</LDContext>;
}
