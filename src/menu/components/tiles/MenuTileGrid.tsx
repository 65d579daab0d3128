/*
 * Draws several groups of menu entries as one scrolling list. On the static menu the groups pass
 * through whole; otherwise each is first cut down to what the store sells. The groups are then
 * flattened into title rows and tile rows, which one renderer tells apart by their shape. While
 * the grid is mounted it also follows the clock, so that a menu whose hours have run out gets
 * reloaded.
 */
import { type ReactElement, useEffect, useEffectEvent } from 'react';
import { FlatList } from 'react-native';
import { useNow } from '@/core/time/clock';
import { Box, Text } from '@/vq-design-system/src';
import { useHasConnectorHours } from '../../hooks/menuSwitches';
import { useIsMenuDataAvailableByDayPart } from '../../hooks/useIsMenuDataAvailableByDayPart';
import { useStoreMenuReader } from '../../hooks/useStoreMenuReader';
import { useMenuContext } from '../../menuContext';
import type { MenuObject } from '../../model/menuObject';
import { MenuTile } from './MenuTile';
import { useCalories } from './tileFacts';
import { Separator } from './tileParts';

export interface TileGroup {
  key: string;
  gridTitle?: string | null;
  data: readonly MenuObject[];
}

/**
 * `renderRow` recognises a title row by the mere presence of `title`, so a tile row must not gain
 * a field of that name.
 */
type ListRow = { key: string; title: string } | { key: string; entry: MenuObject };

function toRows({ key, gridTitle, data }: TileGroup): ListRow[] {
  // The group's key is part of the row's key, so an entry with id 7 in groups a and b gives `a/7`
  // and `b/7`, not a duplicate.
  const tiles = data.map((entry) => ({ key: `${key}/${entry._id}`, entry }));
  // A group left without tiles gives no title either. If that holds for all groups, the list has
  // no rows and shows `empty`.
  return gridTitle && tiles.length > 0 ? [{ key, title: gridTitle }, ...tiles] : tiles;
}

/** Checks each minute whether the till's hours have changed the menu, and then reloads it. */
function useMenuRefresh() {
  const hasConnectorHours = useHasConnectorHours();
  const { checkAndRefreshMenu } = useIsMenuDataAvailableByDayPart();
  const minute = useNow();
  // As an effect event this reads the latest switch and check without being a dependency, so the
  // effect runs again only when the minute changes.
  const check = useEffectEvent((_: Date) => hasConnectorHours && checkAndRefreshMenu());
  useEffect(() => void check(minute), [minute]);
}

export const MenuTileGridContainer = ({ children }: { children: ReactElement }) => (
  <Box flex={1} justifyContent="space-between" my={{ md: '3' }} testID="menu-tile-grid">
    {children}
  </Box>
);

interface MenuTileGridProps {
  /** One after another in one list, so that all of them scroll together. */
  groups: readonly TileGroup[];
  pathname: string;
  objectFitContain?: boolean;
  /** Scrolls with the tiles, above the first. */
  header?: ReactElement;
  /** Shown when the store sells none of the entries. */
  empty: ReactElement;
}

/** The tiles of the entries that the store sells; on the static menu, of all. */
export function MenuTileGrid({
  groups,
  pathname,
  objectFitContain = false,
  header,
  empty,
}: MenuTileGridProps) {
  const { showStaticMenu } = useMenuContext(pathname);
  const { isAvailable } = useStoreMenuReader();
  const calorieFunction = useCalories();
  useMenuRefresh();
  const rows = groups.flatMap((group) =>
    toRows(showStaticMenu ? group : { ...group, data: group.data.filter(isAvailable) }),
  );

  const renderRow = ({ item: row }: { item: ListRow }) =>
    'title' in row ? (
      <Text variant="headingS" accessibilityRole="header" px="4" pt="4.5" pb="2">
        {row.title}
      </Text>
    ) : (
      <MenuTile
        item={row.entry}
        pathname={pathname}
        calorieFunction={calorieFunction}
        showStaticMenu={showStaticMenu}
        objectFitContain={objectFitContain}
      />
    );
  return (
    <MenuTileGridContainer>
      <FlatList
        data={rows}
        renderItem={renderRow}
        ListHeaderComponent={header}
        ListEmptyComponent={empty}
        ItemSeparatorComponent={Separator}
        windowSize={5}
        showsVerticalScrollIndicator={false}
      />
    </MenuTileGridContainer>
  );
}
