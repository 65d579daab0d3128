import type { ReactNode } from 'react';
import { List } from '@/vq-design-system/src';

export interface RowCard {
  key: string;
  element: ReactNode;
}

export interface SeenCards {
  viewableItems: readonly { key: string }[];
}

const SEEN = { itemVisiblePercentThreshold: 75, minimumViewTime: 1000 };

/** The room above and below is for the cards' shadows. */
const content = { paddingHorizontal: 16, paddingVertical: 8, columnGap: 6 };

interface CardRowProps {
  cards: readonly RowCard[];
  testID: string;
  /** Must be a stable function: the list doesn't accept another one later. */
  onCardsSeen?: (change: SeenCards) => void;
}

export const CardRow = ({ cards, testID, onCardsSeen }: CardRowProps) => (
  <List
    horizontal
    variant="comfortable"
    data={cards}
    keyExtractor={({ key }) => key}
    renderItem={({ item }) => <>{item.element}</>}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={content}
    viewabilityConfig={SEEN}
    onViewableItemsChanged={onCardsSeen}
    testID={testID}
  />
);
