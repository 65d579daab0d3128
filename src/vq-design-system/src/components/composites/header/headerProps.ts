import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import type { ScrollHandlerProcessed } from 'react-native-reanimated';

export type ScrollMemory = { prevY?: number };

/** What a header hands to its screen. */
export interface HeaderHandle {
  /** For `onScroll` of the screen's animated scroll view. */
  scrollHandler: ScrollHandlerProcessed<ScrollMemory>;
}

export interface HeaderSlots {
  leftSlot?: ReactNode;
  primaryRightSlot?: ReactNode;
  secondaryRightSlot?: ReactNode;
}

export interface HeaderProps extends HeaderSlots, Omit<ViewProps, 'style' | 'children'> {
  ref?: Ref<HeaderHandle>;
  title?: ReactNode;
  disableSkeleton?: boolean;
  style?: StyleProp<ViewStyle>;
}

export interface HeaderBarProps extends HeaderProps {
  /** Leaves the background to the caller. */
  transparent?: boolean;
}
