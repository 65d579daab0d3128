import { useMemo } from 'react';
import { useLocale } from '../locale/intlContext';
import { getConfigValue } from './environment';

interface ConfigRequest<T> {
  key: string;
  defaultValue?: T;
  /** Whether the guest's region selects the value. */
  isRegionalized?: boolean;
}

/** A configured value for the guest's region. A record stays the same one until what decides it changes. */
export function useConfigValue<T = string>({
  key,
  defaultValue = '' as T,
  isRegionalized = true,
}: ConfigRequest<T>): T {
  const { region } = useLocale();
  return useMemo(
    () => getConfigValue({ key, defaultValue, ...(isRegionalized && { region }) }),
    [key, defaultValue, isRegionalized, region],
  );
}
