import { useLocale } from '../locale/intlContext';
import { getApiKey } from './environment';

interface KeyRequest {
  key: string;
  defaultValue?: string;
  /** Whether the guest's region selects the key. */
  isRegionalized?: boolean;
}

/** The key for an outside service. */
export function useApiKey({ key, defaultValue = '', isRegionalized = true }: KeyRequest): string {
  const { region } = useLocale();
  return getApiKey({ key, defaultValue, ...(isRegionalized && { region }) }) ?? defaultValue;
}
