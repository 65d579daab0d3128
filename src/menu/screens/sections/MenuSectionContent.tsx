/*
 * Shows the tiles of one menu section. The section is looked up by id and passed through the day
 * part hook, and the result feeds both the log and the grid. Its options are then split into the
 * section's own tiles and inner sections, which become further groups of the same grid.
 */
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useServiceModeContext } from '@/restaurants/serviceModeContext';
import { Box } from '@/vq-design-system/src';
import { MainMenuLink } from '../../components/MainMenuLink';
import { MenuItemUnavailable } from '../../components/MenuItemUnavailable';
import { MenuTileGrid, type TileGroup } from '../../components/tiles/MenuTileGrid';
import useMenuByDayPart from '../../hooks/useMenuByDayPart';
import { useMainMenuContext } from '../../mainMenuContext';
import { isSection } from '../../model/menuObject';
import { reduceMenuSectionOptions } from '../../model/sections';
import { toLoggedValues, useLogMenuContent } from '../useLogMenuContent';

/** A section's tiles, then those of the sections that it shows inline, each under its name. */
export function MenuSectionContent({ id, pathname }: { id: string; pathname: string }) {
  const { data, getMenuObject, isStaticMenu, isOffer } = useMainMenuContext();
  const { serviceMode } = useServiceModeContext();
  const backToFullMenu = useFlag(LaunchDarklyFlag.ENABLE_TABBED_MENU_BAR);
  const { data: section } = useMenuByDayPart(getMenuObject(id));
  // An id that finds nothing gives empty strings here, for which the log hook does nothing. The
  // hook can thus be called on each render, as React requires.
  useLogMenuContent(toLoggedValues(section), pathname);

  // Anything but a section passes null, since only a section's options are wanted here.
  const { standardSections, inlineTileSections } = reduceMenuSectionOptions({
    menuSectionOptions: isSection(section) ? section.options : null,
    serviceMode,
    isStaticMenu,
  });
  // An inner section has no tab with its name, so the name stands above its tiles.
  const hasTab = data?.Menu?.options.some(({ _id }) => _id === section?._id);
  // The section's own tiles come first. For a section with a tab and two inline sections, the grid
  // gets three groups, the first without a title and the others with their names. An inline
  // section without options still gets a group, with an empty list.
  const groups: TileGroup[] = [
    { key: id, gridTitle: hasTab ? null : section?.name?.locale, data: standardSections },
    ...inlineTileSections
      .filter(isSection)
      .map(({ _id, name, options }) => ({ key: _id, gridTitle: name?.locale, data: options ?? [] })),
  ];
  return (
    <Box flex={1}>
      <MainMenuLink backToFullMenu={backToFullMenu} />
      <MenuTileGrid
        groups={groups}
        pathname={pathname}
        objectFitContain
        empty={<MenuItemUnavailable isOffer={isOffer} />}
      />
    </Box>
  );
}
