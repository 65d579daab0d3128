import { fontFiles } from '@/brand/typography';
import { getMessagesForLanguage } from '@/core/locale/getMessagesForLanguage';
import { loadLanguage, loadRegion } from '@/core/locale/localeInference';
import WebLocalStorage from '@/core/storage/webLocalStorage';
import { shellAssets } from '../providers/shellAssets';
import { prepare } from './useAppBlockerInit';

let loading: Promise<unknown> | undefined;

/**
 * Loads together what the gates would ask for one after the other, so that the app is drawn in one go. It never
 * fails: the gate that misses something asks again and reports it.
 */
export function loadAhead() {
  loading ??= Promise.allSettled([
    WebLocalStorage.sync().then(() => getMessagesForLanguage(loadLanguage(), loadRegion())),
    prepare({ cachedFonts: fontFiles, sanityAssets: shellAssets }),
  ]);
  return loading;
}
