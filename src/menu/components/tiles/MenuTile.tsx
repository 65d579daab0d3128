/*
 * Turns a menu object into a linked tile. The data is flattened into plain props for
 * `MenuTileView`, and the link depends on whether the page's path is a browse path. A press also
 * emits an event with the tile's id.
 */
import { memo } from 'react';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { routes } from '@/core/navigation/routes';
import { BonusPoints } from '@/ui/product-list/promotions';
import { isBrowseMenuPath, optionToUrl } from '../../model/identifiers';
import type { MenuObject } from '../../model/menuObject';
import { findPromotion } from '../../model/pickers';
import { MenuTileView } from './MenuTileView';
import { type CalorieFunction, getCaloriesAndPrice } from './tileFacts';
import { TileLink } from './tileParts';

/**
 * `isOnMainMenu` needs an exact match, so a path below `routes.menu` counts as another page.
 */
export const emitTileClickedEvent = ({ sanityId, pathname }: { sanityId: string; pathname: string }) =>
  emitEvent(AppEventName.MENU_TILE_CLICKED, { sanityId, isOnMainMenu: pathname === routes.menu });

interface MenuTileProps {
  item: MenuObject;
  /** Of the page that the tile stands on. */
  pathname: string;
  /** From `useCalories`, which the list calls once for all its tiles. */
  calorieFunction: CalorieFunction;
  /**
   * This and `objectFitContain` pass through to the view untouched, by way of the rest props.
   */
  showStaticMenu: boolean;
  objectFitContain?: boolean;
}

/**
 * For `memo` to save a render, `item` and `calorieFunction` must keep their identity between the
 * list's renders, as props are compared shallowly.
 */
function Tile({ item, pathname, calorieFunction, ...view }: MenuTileProps) {
  const promotion = findPromotion(item);
  return (
    <TileLink
      to={optionToUrl(item, isBrowseMenuPath(pathname))}
      onPress={() => emitTileClickedEvent({ sanityId: item._id, pathname })}
      testID={`menu-tile-${item._id}`}
    >
      <MenuTileView
        {...view}
        {...getCaloriesAndPrice(item, calorieFunction)}
        id={item._id}
        type={item._type}
        name={item.name?.locale ?? ''}
        description={item.description?.localeRaw}
        image={item.image}
        imageDescription={item.imageDescription?.locale}
        hideCalories={item.hideCalories}
        pathname={pathname}
        mark={promotion && <BonusPoints promotion={promotion} hidePoints />}
      />
    </TileLink>
  );
}

/** Memoised, because the list renders all its rows again whenever it adds some. */
export const MenuTile = memo(Tile);
