/*
 * Turns a cart or order line into readable text with the help of its menu object.
 * useCartEntryMenuObject loads that object in the background and returns null until it arrives, so
 * callers render first without it and again with it. useLineInMenuWords and useComposeDescription
 * both build on it, the first with a filter of its own.
 */
import { useEffect, useState } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { EnablePremiumComboSlotsVariations } from '@/core/flags/flagVariations';
import { useLocale } from '@/core/locale/intlContext';
import { logFailure } from '@/core/logging/logFailure';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import type { MenuFilter } from '@/menu/model/availability/filters';
import { maybeMapCartEntryToMenuObjectIdentifier } from '@/menu/model/identifiers';
import type { MenuObject } from '@/menu/model/menuObject';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { type DescribedLine, type DescriptionOptions, describeEntry } from '../../model/lines/describeEntry';
import { inMenuWords } from '../../model/lines/menuWords';

export function useCartEntryMenuObject({ entry, filter }: { entry: DescribedLine; filter?: MenuFilter }) {
  const { isSelectedOfferCartEntry } = useOffersContext();
  const { asyncGetMenuObject } = useMenuOptionsContext();
  const isOfferLine = entry.cartId !== undefined && isSelectedOfferCartEntry({ cartId: entry.cartId });
  // A line of the selected offer gets no id, so nothing is requested and the hook returns null for
  // it.
  const id = isOfferLine ? null : maybeMapCartEntryToMenuObjectIdentifier(entry);
  const { locale } = useLocale();
  // The id is stored beside the data so that an answer can be matched to the line it was requested
  // for.
  const [loaded, setLoaded] = useState<{ id: string; data: MenuObject }>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the menu answers in the language of the moment
  useEffect(() => {
    if (!id) return;
    asyncGetMenuObject(id, filter).then(
      ({ data }) => data && setLoaded({ id, data }),
      logFailure('A cart line’s menu object could not be loaded', 'warn'),
    );
  }, [id, filter, locale, asyncGetMenuObject]);

  // When the entry changes, the object of the previous id is withheld until the new one has
  // loaded. After a change of language alone the id is the same, so the old words stay until the
  // new answer comes.
  return loaded?.id === id ? loaded.data : null;
}

/**
 * Lives outside the hooks because the filter is a dependency of the effect: a function created on
 * each render would start a new request each time.
 */
const atAnyHour: MenuFilter = (menuObject) => menuObject ?? null;

/** The line of a past order in the guest's present language, once the menu has answered. */
export const useLineInMenuWords = <Line extends DescribedLine>(entry: Line) =>
  inMenuWords(entry, useCartEntryMenuObject({ entry, filter: atAnyHour }));

/** What a line holds, as one text or as a list. The line's own name is no part of it. */
export function useComposeDescription(
  entry: DescribedLine,
  options: DescriptionOptions & { returnTypeArray: true },
): string[];
export function useComposeDescription(entry: DescribedLine, options?: DescriptionOptions): string;
/**
 * returnTypeArray is split off here and decides just the shape of the result, so describeEntry
 * doesn't receive it.
 */
export function useComposeDescription(
  entry: DescribedLine,
  { returnTypeArray, ...options }: DescriptionOptions & { returnTypeArray?: boolean } = {},
) {
  const { formatCurrencyForLocale } = useUIContext();
  const { language } = useLocale();
  const premiumSlots = useFlag(LaunchDarklyFlag.ENABLE_PREMIUM_COMBO_SLOTS);
  const texts = describeEntry(entry, {
    ...options,
    menuObject: useCartEntryMenuObject({ entry }),
    showsItemSurcharges: premiumSlots !== EnablePremiumComboSlotsVariations.NONE,
    keepsCase: language === 'fr',
    formatCurrency: formatCurrencyForLocale,
  });
  // Two texts such as 'Large' and 'No ice' become 'Large, No ice', and an empty list becomes an
  // empty string.
  return returnTypeArray ? texts : texts.join(', ');
}
