import { isKiosk } from '@/core/config/environment';
import { ServiceMode } from '@/core/constants/ordering';
import { isPickup } from '@/restaurants/model/serviceModes';
import { DAY_PART_SELECTIONS, getNextMatchingDayPart } from './availability/dayParts';
import { type ChannelExclusions, isSection, type MenuObject, SectionUiPattern } from './menuObject';

const { ALL_KEY, BREAKFAST_KEY, DAWN_STACK } = DAY_PART_SELECTIONS;

type Entries = readonly MenuObject[] | null | undefined;
type MaybeMode = ServiceMode | null | undefined;

/** Only the first exclusion that is set counts. */
export function filterWithChannelExclusions(
  exclusions: ChannelExclusions | null | undefined,
  serviceMode: MaybeMode,
): boolean {
  if (exclusions?.kiosk) return !isKiosk;
  if (exclusions?.pickup) return !isPickup(serviceMode);
  return !(exclusions?.delivery && serviceMode === ServiceMode.DELIVERY);
}

interface Showing {
  activeDayParts?: readonly { key: string }[] | null;
  showStaticMenu?: boolean;
  showDawnStack?: boolean;
  serviceMode?: MaybeMode;
}

function isInDayPart(entry: MenuObject, { activeDayParts, showStaticMenu, showDawnStack }: Showing) {
  if (!isSection(entry) || !entry.daypart?.length || !activeDayParts?.length) return true;
  if (entry.daypart.includes(DAWN_STACK) && getNextMatchingDayPart([DAWN_STACK], activeDayParts)) {
    return !showStaticMenu && Boolean(showDawnStack);
  }
  return getNextMatchingDayPart(entry.daypart, activeDayParts) !== undefined;
}

/** The entries that can be shown now. If no day part is active, all of them can. */
export const excludeDisabledMenuSections = ({ menuData, ...showing }: Showing & { menuData: Entries }) =>
  (menuData ?? []).filter(
    (entry) =>
      (!showing.showStaticMenu || entry.showInStaticMenu) &&
      !entry.hiddenFromMainMenu &&
      filterWithChannelExclusions(entry.channelExclusions, showing.serviceMode) &&
      isInDayPart(entry, showing),
  );

export function separateBreakfastMenu(entries: Entries) {
  const sections = (entries ?? []).filter(isSection);
  const breakfastMenuData = sections.filter(({ daypart }) => daypart?.includes(BREAKFAST_KEY));
  return { menuData: sections.filter((section) => !breakfastMenuData.includes(section)), breakfastMenuData };
}

/** The entries in a day part's tab. If there are none for breakfast, its tab shows the others. */
export function getTabbedMenuData({
  dayPartMenu,
  mainMenuItems,
  ...showing
}: Showing & { dayPartMenu?: string | null; mainMenuItems: Entries }): MenuObject[] {
  const entries = excludeDisabledMenuSections({ ...showing, menuData: mainMenuItems });
  if (!dayPartMenu || dayPartMenu === ALL_KEY) return entries;
  const { menuData, breakfastMenuData } = separateBreakfastMenu(entries);
  return dayPartMenu === BREAKFAST_KEY && breakfastMenuData.length > 0 ? breakfastMenuData : menuData;
}

/** A section page's entries, split by layout. */
export function reduceMenuSectionOptions({
  menuSectionOptions,
  serviceMode,
  isStaticMenu,
}: {
  menuSectionOptions: Entries;
  serviceMode?: MaybeMode;
  isStaticMenu?: boolean;
}) {
  const shown = (menuSectionOptions ?? []).filter(
    (entry) =>
      (!isStaticMenu || entry.showInStaticMenu) &&
      filterWithChannelExclusions(entry.channelExclusions, serviceMode),
  );
  return {
    inlineTileSections: shown.filter(({ uiPattern }) => uiPattern === SectionUiPattern.INLINE_TILE),
    standardSections: shown.filter(({ uiPattern }) => uiPattern !== SectionUiPattern.INLINE_TILE),
    totalSectionsLength: shown.length,
  };
}

/** Every section of a menu, at any depth, by its id. */
export function indexSections(entries: Entries, index = new Map<string, MenuObject>()) {
  for (const section of (entries ?? []).filter(isSection)) {
    // At the deepest level the answer has sections without their options, which mustn't replace complete ones.
    if (section.options || !index.has(section._id)) index.set(section._id, section);
    indexSections(section.options, index);
  }
  return index;
}
