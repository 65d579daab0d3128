import { useConfigValue } from '@/core/config/useConfigValue';
import { useLocale } from '@/core/locale/intlContext';
import { TWELVE_HOUR_TIME_PARSE_FORMAT } from './model/timeFormats';

const FRENCH_TIME_FORMAT = "H 'h' mm";

/** How a store's hours are written. The region's format says "a.m.", which French doesn't. */
export function useTimeFormat() {
  const regional = useConfigValue<string>({ key: 'timeFormat', defaultValue: TWELVE_HOUR_TIME_PARSE_FORMAT });
  return useLocale().language === 'fr' ? FRENCH_TIME_FORMAT : regional;
}
