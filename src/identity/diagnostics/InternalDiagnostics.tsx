/*
 * Gathers the diagnostic sections: configuration, flags, experiments, stored values and the
 * service modes of the selected store. Most sections are collapsed and draw their content only
 * when opened. Configuration and stored values pass through `hiddenJson`, which masks secrets and
 * keeps each value behind a button of its own.
 */
import { useEffect, useState } from 'react';
import { Alert } from 'react-native';
import { RunningExperiments } from '@/core/experiments/experimentsContext';
import { LaunchDarklyFlag, useFlag, useLDContext } from '@/core/flags/flagContext';
import { maskSecrets } from '@/core/logging/secretMasking';
import WebLocalStorage, { StorageKeys } from '@/core/storage/webLocalStorage';
import { updateService } from '@/platform/updates/updateService';
import { useStoreContext } from '@/restaurants/storeContext';
import { Button } from '@/universal-components';
import {
  EnvDescription,
  EnvItem,
  EnvItemBoolean,
  EnvList,
  EnvListContainer,
  HiddenEnvItem,
  HiddenSection,
  SectionTitle,
  ServiceModeItem,
} from './rows';
import { clearLocaleStorage, hasAuthToken, readStoredValues } from './storedValues';

/**
 * Masking has to come before `JSON.stringify`, while the value still has its structure. A result
 * of undefined isn't turned into text, and the row then reads `unknown`.
 */
const hiddenJson = (key: string, value: unknown) => (
  <HiddenEnvItem envKey={key} value={JSON.stringify(maskSecrets(value))} />
);

/**
 * `Diagnostics` draws this section too, whether or not the internal tools are switched on.
 */
export const ConfigSettings = () => (
  <HiddenSection
    title="Config Settings"
    content={<EnvList data={updateService.getConfigValues()} renderItem={hiddenJson} />}
  />
);

/**
 * Each flag is drawn as a checkbox, so a flag holding text or a number shows only whether it is
 * truthy.
 */
export function LDFlags() {
  const { flags } = useLDContext();
  return (
    <HiddenSection
      title="LaunchDarkly Flags"
      content={
        <EnvList data={flags} renderItem={(key, value) => <EnvItemBoolean envKey={key} value={value} />} />
      }
    />
  );
}

export function ExperimentFlags() {
  const variants = WebLocalStorage.getItem<Record<string, { value?: string } | undefined>>(
    StorageKeys.AMPLITUDE_VARIANTS,
  );
  // Lists the running experiments, not whatever is stored, so an experiment without a stored
  // variant still appears. A stored `{ value: 'B' }` shows `B`; a missing entry or an empty value
  // shows `OFF`.
  const values = Object.values(RunningExperiments).map((name) => [name, variants?.[name]?.value || 'OFF']);
  return <HiddenSection title="Experiments" content={<EnvList data={Object.fromEntries(values)} />} />;
}

/**
 * Mounted only while its section is open, so the values are read on opening and again on each
 * reopening. The list is a snapshot: the clear buttons change the storage, not the rows already
 * shown.
 */
function StoredItems() {
  const [stored, setStored] = useState({});
  useEffect(() => {
    readStoredValues().then(setStored, () => Alert.alert('failed to get local storage data'));
  }, []);
  return (
    <EnvListContainer>
      <Button onPress={clearLocaleStorage}>Clear Has Shown Locale Selector Storage</Button>
      <Button onPress={() => WebLocalStorage.removeItem(StorageKeys.HAS_DONE_FIRST_APP_LOAD_ONBOARDING)}>
        Clear Onboarding Feature Data
      </Button>
      <EnvList data={stored} renderItem={hiddenJson} />
    </EnvListContainer>
  );
}

export const LocalStorageItems = () => (
  <HiddenSection title="Local Storage Items" content={<StoredItems />} />
);

/**
 * The service modes are drawn only with a store selected; otherwise one line of text takes their
 * place.
 */
function StoreInfo() {
  const { noStoreSelected, serviceModeStatus } = useStoreContext();
  if (noStoreSelected) return <EnvDescription>No store selected</EnvDescription>;
  return (
    <EnvListContainer>
      <SectionTitle>Store Service Modes Availability</SectionTitle>
      <EnvList<object>
        data={serviceModeStatus}
        renderItem={(mode, status) => <ServiceModeItem envKey={mode} value={status} />}
      />
    </EnvListContainer>
  );
}

/**
 * The token row gets the boolean from `hasAuthToken`, so it tells whether there is a token without
 * showing it.
 */
export function InternalDiagnostics() {
  if (!useFlag(LaunchDarklyFlag.ENABLE_INTERNAL_DIAGNOSTIC_TOOLS)) return null;
  return (
    <EnvListContainer>
      <SectionTitle>User Auth Info</SectionTitle>
      <EnvItem envKey="Auth Token" value={hasAuthToken()} />
      <ExperimentFlags />
      <ConfigSettings />
      <LDFlags />
      <LocalStorageItems />
      <SectionTitle>Store Info</SectionTitle>
      <StoreInfo />
    </EnvListContainer>
  );
}
