/*
 * Derives the guest's language and region from the browser's preferred language.
 */
import type { DeviceLocale } from './deviceLocale';

export const getDeviceLocale = (): DeviceLocale => {
  const languageTag = navigator.language;
  // 'fr-CA' gives 'CA'; 'fr' names no region and gives null.
  return { languageTag, regionCode: /-([A-Z]{2})\b/.exec(languageTag)?.[1] ?? null };
};
