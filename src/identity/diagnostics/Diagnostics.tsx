/*
 * Shows a page of device, update and sign-in facts once the `Diagnostics` feature flag has been
 * read as on. Until then, and also if the flag is off or can't be read, nothing is drawn. The
 * values are read during rendering, while the deeper tools come from `InternalDiagnostics`, which
 * checks a flag of its own.
 */
import { useEffect, useState } from 'react';
import { getConfigValue } from '@/core/config/environment';
import { useAppDependencies } from '@/core/container/appContext';
import { featureFlags } from '@/core/flags/featureFlags';
import { ERRORS } from '@/core/logging/catalogues/logMessages';
import { getRuntimeVersion } from '@/platform/build/buildInfo';
import { deviceId } from '@/platform/device/deviceInfo';
import { updateService } from '@/platform/updates/updateService';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Divider } from '@/universal-components';
import { ConfigSettings, InternalDiagnostics } from './InternalDiagnostics';
import { EnvItem, Inner, SectionTitle } from './rows';
import { hasAuthToken } from './storedValues';

/**
 * Keeps what stands before the first bracket and adds the update number unless it is 0. A runtime
 * version of `1.2.3(45)` with update 7 gives `1.2.3-ota-7`; with update 0 it gives `1.2.3`.
 * Without a runtime version only the suffix can remain.
 */
function describeRuntime() {
  const otaVersion = getConfigValue({ key: 'otaVersion', defaultValue: 0 });
  return (getRuntimeVersion()?.split('(')[0] ?? '') + (otaVersion ? `-ota-${otaVersion}` : '');
}

/** Facts for testers, in English only. */
export function Diagnostics() {
  const { logger, cache } = useAppDependencies();
  const [isVisible, setIsVisible] = useState(false);
  // A rejected read is logged and leaves `isVisible` false, so the page stays hidden.
  useEffect(() => {
    featureFlags.getFlag('Diagnostics').then(
      (isOn) => setIsVisible(Boolean(isOn)),
      (error) => logger.error({ message: ERRORS.FEATURE_FLAG_ERROR, error }),
    );
  }, [logger]);
  if (!isVisible) return null;

  return (
    <BaseScreen title="Diagnostics" primaryRightSlot={null}>
      <Inner>
        <SectionTitle>Device Information</SectionTitle>
        <EnvItem envKey="Device Id" value={deviceId} />
        <Divider />
        <SectionTitle>Expo (Over The Air Updates)</SectionTitle>
        <EnvItem envKey="Update Id" value={updateService.getRunningId()} />
        <EnvItem envKey="Update Channel" value={updateService.getChannel()} />
        <EnvItem envKey="Runtime Version" value={describeRuntime()} />
        <Divider />
        <SectionTitle>User Auth Info</SectionTitle>
        <EnvItem envKey="Auth User Exists" value={hasAuthToken()} />
        <Divider />
        <InternalDiagnostics />
        <ConfigSettings />
        <Divider />
        <EnvItem envKey="Ota Error" value={cache.get('otaError', 'string')} />
      </Inner>
    </BaseScreen>
  );
}
