import { useEffect, useState } from 'react';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { EnablePremiumComboSlotsVariations } from '@/core/flags/flagVariations';
import { logFailure } from '@/core/logging/logFailure';
import { useOffersContext } from '@/loyalty/offers/offersContext';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import { maybeMapCartEntryToMenuObjectIdentifier } from '@/menu/model/identifiers';
import type { MenuObject } from '@/menu/model/menuObject';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { type DescribedLine, type DescriptionOptions, describeEntry } from '../../model/lines/describeEntry';

export function useCartEntryMenuObject({ entry }: { entry: DescribedLine }) {
  const { isSelectedOfferCartEntry } = useOffersContext();
  const { asyncGetMenuObject } = useMenuOptionsContext();
  const isOfferLine = entry.cartId !== undefined && isSelectedOfferCartEntry({ cartId: entry.cartId });
  const id = isOfferLine ? null : maybeMapCartEntryToMenuObjectIdentifier(entry);
  const [loaded, setLoaded] = useState<{ id: string; data: MenuObject }>();

  useEffect(() => {
    if (!id) return;
    asyncGetMenuObject(id).then(
      ({ data }) => data && setLoaded({ id, data }),
      logFailure('A cart line’s menu object could not be loaded', 'warn'),
    );
  }, [id, asyncGetMenuObject]);

  return loaded?.id === id ? loaded.data : null;
}

/** What a line holds, as one text or as a list. The line's own name is no part of it. */
export function useComposeDescription(
  entry: DescribedLine,
  options: DescriptionOptions & { returnTypeArray: true },
): string[];
export function useComposeDescription(entry: DescribedLine, options?: DescriptionOptions): string;
export function useComposeDescription(
  entry: DescribedLine,
  { returnTypeArray, ...options }: DescriptionOptions & { returnTypeArray?: boolean } = {},
) {
  const { formatCurrencyForLocale } = useUIContext();
  const premiumSlots = useFlag(LaunchDarklyFlag.ENABLE_PREMIUM_COMBO_SLOTS);
  const texts = describeEntry(entry, {
    ...options,
    menuObject: useCartEntryMenuObject({ entry }),
    showsItemSurcharges: premiumSlots !== EnablePremiumComboSlotsVariations.NONE,
    formatCurrency: formatCurrencyForLocale,
  });
  return returnTypeArray ? texts : texts.join(', ');
}
