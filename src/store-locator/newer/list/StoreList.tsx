/*
 * Draws the store cards as a scrolling list, and the tabs that choose which stores it holds. Both
 * are controlled from outside: the owner passes the stores, the loading flag and the current tab,
 * and hears of a tab press through setListTab. While loading, placeholder records go through the
 * same FlatList as skeletons; afterwards the real records do, or StoreListEmpty when there are
 * none.
 */
import { FlatList } from 'react-native';
import type { FilterRestaurantType } from '@/api/main/generated/schema';
import { useLocalization } from '@/core/locale/localizationContext';
import { Box, HStack, Pressable, Text, useSkeleton } from '@/vq-design-system/src';
import { StoreCard, StoreCardHeader } from './StoreCard';
import { type EmptyListType, StoreListEmpty } from './StoreListEmpty';
import type { StoreCardRecord } from './useCreateCards';

/**
 * FlatList falls back on an item's id for its key, so the ids have to differ. The texts give the
 * skeleton rows the shape of real ones.
 */
const placeholders = ['1', '2', '3', '4'].map(
  (id): StoreCardRecord => ({
    id,
    name: '000 Placeholder Street',
    distance: '0 km',
    open: true,
    openSoon: null,
    serviceTypes: ['Take Out'],
    favourite: false,
    noMobile: false,
    noMobileTime: false,
  }),
);

const Line = () => <Box height={1} bg="secondary_5" />;

interface StoreListProps {
  listType: EmptyListType;
  showList: boolean;
  stores: readonly StoreCardRecord[] | null | undefined;
  loading: boolean;
}

export function StoreList({ listType, showList, stores, loading }: StoreListProps) {
  // Null and undefined stores count as an empty list, so a search without an answer ends in the
  // empty state once loading is over.
  const { data, SkeletonArea, connector } = useSkeleton<readonly StoreCardRecord[]>({
    realData: stores ?? [],
    placeHolderData: placeholders,
    isLoadingPredicate: () => loading,
  });
  // Placeholder rows get the header alone, without the accordion and its order button, because
  // their ids belong to no store.
  const Row = loading ? StoreCardHeader : StoreCard;
  // Hiding by display keeps the list mounted, so it isn't built anew each time it is shown.
  return (
    <Box flex={1} display={showList ? 'flex' : 'none'}>
      <SkeletonArea connect={connector}>
        <FlatList
          data={data}
          renderItem={({ item }) => <Row store={item} />}
          ItemSeparatorComponent={Line}
          ListEmptyComponent={<StoreListEmpty listType={listType} />}
        />
      </SkeletonArea>
    </Box>
  );
}

/**
 * Each pair holds the API's filter value and the id of the tab's wording. The id also makes the
 * testID, as in favourites-button for FAVORITE.
 */
const tabs = [
  ['NEARBY', 'nearby'],
  ['FAVORITE', 'favourites'],
  ['RECENT', 'recents'],
] as const;

/** The empty states name two of the tabs differently. */
export const listTypeOfTab: Record<FilterRestaurantType, EmptyListType> = {
  NEARBY: 'NEARBY',
  FAVORITE: 'FAVOURITES',
  RECENT: 'RECENTS',
};

interface StoreListTabsProps {
  listTab: FilterRestaurantType;
  setListTab: (tab: FilterRestaurantType) => void;
  showTabs: boolean;
}

export function StoreListTabs({ listTab, setListTab, showTabs }: StoreListTabsProps) {
  const { getLocalizedStringById: text } = useLocalization();
  return (
    <HStack role="tablist" display={showTabs ? 'flex' : 'none'}>
      {tabs.map(([tab, id]) => (
        <Pressable
          key={tab}
          role="tab"
          aria-selected={tab === listTab}
          flex={1}
          minHeight={48}
          alignItems="center"
          justifyContent="center"
          borderBottomWidth={2}
          borderColor={tab === listTab ? 'primaryAccent_1' : 'surface_1'}
          onPress={() => setListTab(tab)}
          testID={`${id}-button`}
        >
          <Text variant="bodyMd">{text(id)}</Text>
        </Pressable>
      ))}
    </HStack>
  );
}
