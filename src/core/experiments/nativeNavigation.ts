/*
 * Reads the native navigation variant from storage, without React or a provider. On the web the
 * answer is false before storage is read.
 */
import { isWebPlatform } from '../config/environment';
import WebLocalStorage, { StorageKeys } from '../storage/webLocalStorage';
import { RunningExperiments } from './experimentsContext';

type StoredVariants = Partial<Record<string, { value: string }>>;

/**
 * A missing store, experiment or value ends in undefined, which equals no variant text, so the
 * result is false.
 */
const isStoredVariant = (experiment: RunningExperiments, value: string) =>
  WebLocalStorage.getItem<StoredVariants>(StorageKeys.AMPLITUDE_VARIANTS)?.[experiment]?.value === value;

/** For monitoring: what the experiment said, whatever the app does. */
export const isNativeNavigationEnabled = (isInVariant = isStoredVariant) =>
  !isWebPlatform() && isInVariant(RunningExperiments.NativeNavigation, 'treatment');

export const useNativeNavigationFlag = () => true;
