/*
 * Draws one transaction with its names on the left and its balance beside or below them, and lets
 * a horizontal swipe narrow the names. The pan gesture writes to the offset that the list hands to
 * its rows, and the animated style reads it, so rows follow the finger without a React render.
 * With a large font the balance moves under the name and the width stays fixed.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Box, Pressable, spaces, Text } from '@/vq-design-system/src';
import { AvatarInitials } from '../../components/avatars/AvatarInitials';
import { useUser } from '../../contexts/userContext';
import { getUserNameAndType, translateDescription } from '../../format/counterpart';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import type { TransferWithProfiles } from '../../p2p/model/transfers/activityService';
import { getStatusLabel } from '../../p2p/model/transfers/transferStatus';
import { BalanceItem, LARGEST_IN_COLUMNS } from './BalanceItem';

interface TransactionItemProps {
  data: TransferWithProfiles;
  /** The list's. */
  width: number;
  /** How far the rows are swiped to the left. All rows share this value. */
  swipeOffset: SharedValue<number>;
}

/** After a flick, the row moves on by the distance that it would cover in this time. */
const GLIDE_SECONDS = 0.15;

/**
 * The offset stays between 0 and `furthest`. The pan starts after 10 points sideways and gives up
 * after 10 points up or down, which leaves vertical drags to the list.
 */
function useSwipe(offset: SharedValue<number>, furthest: number) {
  return usePanGesture({
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    // A move to the left has a negative `changeX` and so raises the offset: from 30, a change of
    // -20 gives 50.
    onUpdate: ({ changeX }) => {
      'worklet';
      offset.set(Math.min(furthest, Math.max(0, offset.get() - changeX)));
    },
    // Settles at one of the two ends, whichever is nearer to the projected place. With `furthest`
    // 100, an offset of 40 and a velocity of -200, that is 40 + 30 = 70, which is over 50, so the
    // row opens.
    onDeactivate: ({ velocityX }) => {
      'worklet';
      const isOpen = offset.get() - velocityX * GLIDE_SECONDS > furthest / 2;
      offset.set(withTiming(isOpen ? furthest : 0, { duration: 150 }));
    },
  });
}

function useSecondLine(row: TransferWithProfiles) {
  // Must stay above the early return, because React needs the same hooks in the same order on each
  // render.
  const user = useUser();
  if (row.type === 'activity' || row.type === 'spend') return undefined;
  return row.type === 'fund' ? translateDescription(row.description ?? '') : getStatusLabel(row, { user });
}

export const TransactionItem = memo(function TransactionItem({
  data,
  width,
  swipeOffset,
}: TransactionItemProps) {
  const navigation = useFsNavigation();
  const { userName, userNameType } = getUserNameAndType(data);
  const secondLine = useSecondLine(data);
  const swipe = useSwipe(swipeOffset, width / 4);
  const isTextLarge = useWindowDimensions().fontScale > LARGEST_IN_COLUMNS;
  // For a width of 400 the names take 300 at rest and 200 when fully swiped, as the furthest
  // offset is a quarter of the width.
  const narrowing = useAnimatedStyle(() => ({
    width: isTextLarge ? width : Math.ceil(0.75 * width - swipeOffset.get()),
  }));

  const { transactionId, type } = data;
  const columns = (
    <>
      <Animated.View style={[styles.names, narrowing]}>
        <AvatarInitials size="md" userName={userName} type={userNameType} aria-hidden />
        <Box flex={1} alignItems="flex-start">
          <Text variant="labelMd" numberOfLines={1} maxWidth="100%" loadingText="A name of some length">
            {userName}
          </Text>
          {secondLine ? (
            <Text variant="bodyS" color="secondary_1" numberOfLines={1} maxWidth="100%">
              {secondLine}
            </Text>
          ) : null}
          {isTextLarge && <BalanceItem data={data} />}
        </Box>
      </Animated.View>
      {!isTextLarge && <BalanceItem data={data} width={width} />}
    </>
  );

  // Only p2p rows with an `updatedAt` open the details. Placeholders are p2p too, but theirs is
  // blank, so they can't be pressed.
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={styles.frame} testID="transaction-item">
        {type === 'p2p' && data.updatedAt ? (
          <Pressable
            style={styles.row}
            accessibilityRole="button"
            onPress={() => navigation.navigate('transactionDetails', { transactionId, type })}
          >
            {columns}
          </Pressable>
        ) : (
          <View style={styles.row} accessible>
            {columns}
          </View>
        )}
      </View>
    </GestureDetector>
  );
});

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 64 },
  names: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: spaces[3],
    paddingLeft: spaces[4],
    paddingRight: spaces[3],
    paddingVertical: spaces[2],
  },
});
