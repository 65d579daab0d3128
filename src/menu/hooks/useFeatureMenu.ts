/*
 * Loads the editors' menu content and derives from it the menu id and the extras for the cart. The
 * service mode picks the catering or the default variant of both. The extras start from the same
 * content, are turned into menu objects and then pass the store's prices, the day parts and the
 * modifier filter, in that order.
 */
import { FeatureMenuDocument } from '@/api/content/generated/menuFeatures';
import { useLargeContent } from '@/api/content-system/useLargeContent';
import { useFeaturesContext } from '@/content/featuresContext';
import { isCatering } from '@/restaurants/model/serviceModes';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { useStoreContext } from '@/restaurants/storeContext';
import { usePosVendor } from '@/restaurants/usePosVendor';
import { useDayPartContext } from '../dayPartContext';
import { useMenuOptionsContext } from '../menuOptionsContext';
import { isAvailableForActiveDayParts } from '../model/availability/dayParts';
import { itemIsAvailable } from '../model/availability/posAvailability';
import type { LocaleText, MenuObject } from '../model/menuObject';
import { toMenuObject } from '../model/normalize';
import { useAdaptableMenuCardsQuery } from './adaptableMenuCardsExperiment';

/** Which menu to show, and the editors' content around it. */
export function useFeatureMenu() {
  const { featureMenuId = '', featureIdsLoading, refetchFeatures } = useFeaturesContext();
  const { serviceMode } = useServiceModeContext();
  // Until the menu's id is known there are no variables, so there is nothing to ask for yet.
  const { data, loading, refetch } = useLargeContent(
    FeatureMenuDocument,
    featureMenuId ? { featureMenuId } : undefined,
  );
  // Starts loading the cards together with the menu.
  useAdaptableMenuCardsQuery(featureMenuId);
  const featureMenu = data?.FeatureMenu ?? undefined;
  const menu = isCatering(serviceMode) ? featureMenu?.cateringMenu : featureMenu?.defaultMenu;
  // `menuId` is an empty string while no menu is known, so callers can test it for truth. Loading
  // covers both steps, the feature ids and then the content. A retry repeats the step that is
  // missing: without an id it fetches the ids again, otherwise the content.
  return {
    menuId: menu?._id ?? '',
    featureMenu,
    featureMenuLoading: featureIdsLoading || loading,
    /** After another failure `featureMenu` stays undefined. */
    refetchFeatureMenu: () => (featureMenuId ? refetch() : refetchFeatures()),
  };
}

export interface AddOnSectionOption {
  _key: string;
  maxAmount?: number | null;
  option: MenuObject;
}

export interface AddOnSection {
  _id: string;
  name: LocaleText | null;
  /** The maximum for the whole section. */
  maxAmount?: number | null;
  options: AddOnSectionOption[];
}

/** The extras that the cart offers. Those that the store doesn't sell now are left out. */
export function useFeatureMenuAddOn() {
  const { featureMenu, featureMenuLoading } = useFeatureMenu();
  const { serviceMode } = useServiceModeContext();
  const { prices } = useStoreContext();
  const { vendor } = usePosVendor();
  const { activeDayParts } = useDayPartContext();
  const { filterForAvailability } = useMenuOptionsContext();
  // With no active day parts the second test is skipped and price availability alone decides. An
  // empty list therefore means no limit by time, not that nothing is served.
  const isSold = (option: MenuObject) =>
    itemIsAvailable(option, vendor, prices) &&
    (activeDayParts.length === 0 || isAvailableForActiveDayParts(activeDayParts, option));

  const listed = featureMenu?.[isCatering(serviceMode) ? 'cartAddOnSectionsCatering' : 'cartAddOnSections'];
  const sections: AddOnSection[] = (listed ?? []).map((section) => ({
    ...section,
    _id: section._key ?? '',
    options: (section.options ?? []).flatMap((each) => {
      // An option that can't be read as a menu object is dropped like an unsold one. Of three
      // options, one unreadable and one unsold, a single one remains.
      const option = toMenuObject(each.option);
      if (!option || !isSold(option)) return [];
      // Without the modifiers that the store doesn't sell.
      return { ...each, _key: each._key ?? option._id, option: filterForAvailability(option) ?? option };
    }),
  }));
  // Sections are filtered last, since only now is it known which of them have lost all their
  // options.
  return { sections: sections.filter(({ options }) => options.length > 0), loading: featureMenuLoading };
}
