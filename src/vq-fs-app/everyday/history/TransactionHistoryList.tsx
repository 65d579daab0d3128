/*
 * Draws activity that is grouped by day as one flat, recycling list. The groups are unfolded into
 * title lines and transaction lines, which share one render function. The transaction rows get the
 * same measured width and the same swipe offset, so a swipe on one moves them together.
 * Placeholder groups take the same path while the first page loads.
 */
import { FlashList } from '@shopify/flash-list';
import { type ReactElement, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Box, Text, useSkeleton } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import type { ActivityGroup, TransferWithProfiles } from '../../p2p/model/transfers/activityService';
import { dummyActivityGroups } from '../model/placeholders';
import { TransactionItem } from './TransactionItem';

interface TransactionHistoryListProps {
  transactions: ActivityGroup[];
  isLoading: boolean;
  header: ReactElement;
  footer: ReactElement;
  onEndReached: () => void;
  onScroll?: (offset: number) => void;
}

/**
 * `row?: never` lets a plain check of `row` tell the two kinds apart, so `title` can be read
 * without a cast where there is no row.
 */
type Line = { key: string; title: string; row?: never } | { key: string; row: TransferWithProfiles };

/**
 * Two groups of two rows give six lines. The group index is part of the keys because the
 * placeholder groups repeat the ids 0 and 1: their rows become "0 0", "0 1", "1 0" and "1 1".
 */
const toLines = (groups: ActivityGroup[]): Line[] =>
  groups.flatMap(({ title, data }, index) => [
    { key: `day ${index}`, title },
    ...data.map((row) => ({ key: `${index} ${row.transactionId}`, row })),
  ]);

const keyOf = ({ key }: Line) => key;
/**
 * FlashList reuses views within one type, so a day title isn't rebuilt from a transaction row.
 */
const kindOf = ({ row }: Line) => (row ? 'row' : 'day');

/** Rows are only ever added at the end. */
const NO_ANCHOR = { disabled: true };

const SectionListHeader = ({ title }: { title: string }) => (
  <Box px="4" pt="4" pb="1" alignItems="flex-start">
    <Text
      variant="labelS"
      color="secondary_2"
      accessibilityRole={title ? 'header' : undefined}
      loadingText="January 10, 2000"
    >
      {title}
    </Text>
  </Box>
);

export function TransactionHistoryList(props: TransactionHistoryListProps) {
  const { transactions, isLoading, header, footer, onEndReached, onScroll } = props;
  const [width, setWidth] = useState(useWindowDimensions().width);
  const swipeOffset = useSharedValue(0);
  // Placeholders stand in only while there are no real rows. A refresh or a further page leaves
  // the list as it is.
  const { data, SkeletonArea, connector } = useSkeleton({
    realData: transactions,
    placeHolderData: dummyActivityGroups,
    isLoadingPredicate: () => isLoading && transactions.length === 0,
  });

  const renderItem = ({ item }: { item: Line }) => (
    <SkeletonArea connect={connector}>
      {item.row ? (
        <TransactionItem data={item.row} width={width} swipeOffset={swipeOffset} />
      ) : (
        <SectionListHeader title={item.title} />
      )}
    </SkeletonArea>
  );

  // A layout of width 0 is ignored, since the rows compute their columns from this width and would
  // collapse.
  return (
    <FlashList
      testID="transaction-history"
      data={toLines(data)}
      keyExtractor={keyOf}
      getItemType={kindOf}
      renderItem={renderItem}
      maintainVisibleContentPosition={NO_ANCHOR}
      ListHeaderComponent={
        <>
          {header}
          {data.length > 0 && (
            <Text variant="headingXs" px="4" accessibilityRole="header">
              {getCopy().everydayHistory.completed}
            </Text>
          )}
        </>
      }
      ListFooterComponent={footer}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.01}
      onScroll={({ nativeEvent }) => onScroll?.(nativeEvent.contentOffset.y)}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => nativeEvent.layout.width > 0 && setWidth(nativeEvent.layout.width)}
    />
  );
}
