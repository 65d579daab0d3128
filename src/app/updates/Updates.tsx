/*
 * Chooses what lies over the screens: the over-the-air progress while a download runs, otherwise
 * the store's update sheet if the version flag asks for one. Both depend on outside state, the
 * update service for the first and the flag plus a cached refusal for the second.
 */
import { Suspense, useState } from 'react';
import { useAppDependencies } from '@/core/container/appContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { getAppVersion } from '@/platform/device/deviceInfo';
import { updateService } from '@/platform/updates/updateService';
import { LazyScreens } from '../navigation/lazyScreens';
import { getUpdateVariation, VersionUpdateVariations } from './appVersions';
import { UpdateStatus } from './updateFlow';
import { useOTAUpdateStatus } from './useOTAUpdateStatus';

const DECLINED = 'declinedAppVersion';

function StoreUpdate() {
  const { cache } = useAppDependencies();
  const versions = useFlag(LaunchDarklyFlag.APP_VERSIONS);
  // Read from the cache once, at mounting. `decline` writes both the cache and this state: the
  // state hides the sheet now, the cache after the next start.
  const [declined, setDeclined] = useState(() => cache.get(DECLINED, 'string'));
  const variation = getUpdateVariation(getAppVersion(), versions);
  if (variation === VersionUpdateVariations.NONE) return null;
  // A refusal counts for one version only. After declining 1.9.1 the guest is asked again when
  // `latest` becomes 1.9.2, and a required update ignores the refusal.
  if (variation === VersionUpdateVariations.OPTIONAL && declined === versions?.latest) return null;

  const decline = () => {
    cache.set(DECLINED, versions?.latest);
    setDeclined(versions?.latest);
  };
  return (
    <Suspense fallback={null}>
      <LazyScreens.AppUpdateSheet key={variation} variation={variation} onDecline={decline} />
    </Suspense>
  );
}

/** Lies over the screens while an update downloads, or when the stores have a newer app. */
export function Updates() {
  const { updateStatus, OTAScreen } = useOTAUpdateStatus(updateService.isEnabled());
  return updateStatus === UpdateStatus.FETCHING ? <OTAScreen /> : <StoreUpdate />;
}
