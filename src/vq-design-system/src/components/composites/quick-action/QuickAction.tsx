/*
 * Draws a pressable card as a row: an optional left section, a middle that takes the remaining
 * width, and an icon at the right end. The remaining props go to the outer Pressable, while
 * height, ratio and cardProps shape the card inside it. cardProps may replace the card's row,
 * padding and alignment, but not its height or ratio, which are set after it.
 */
import type { ComponentProps, ReactNode } from 'react';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { type IconKey, Icons } from '../../icons/icons';
import { Card, type CardProps } from '../../primitives/card/Card';
import { Box } from '../../primitives/layout/Box';
import { Pressable, type PressableProps } from '../../primitives/pressable/Pressable';

type BoxProps = ComponentProps<typeof Box>;

export type QuickActionProps = Omit<PressableProps, 'children'> & {
  /** Drawn at the right end. */
  icon?: IconKey;
  /**
   * Left out, it takes no room: its box is not drawn either.
   */
  leftSection?: ReactNode;
  /** The middle section. */
  children?: ReactNode;
  /** Width by height; counts only together with a height. */
  ratio?: number;
  /** Its colour is the icon's too. */
  cardProps?: CardProps & { color?: string };
  /**
   * Spread last onto the left box, so it can replace the padding and the test ID.
   */
  _leftSectionContainer?: BoxProps;
  /**
   * Spread last onto the middle box, so an alignItems given here also replaces the stretching
   * while loading.
   */
  _middleSectionContainer?: BoxProps;
};

/** A card that leads on to something. */
export function QuickAction({
  icon = 'ChevronRight',
  leftSection,
  children,
  height,
  ratio,
  cardProps,
  _leftSectionContainer,
  _middleSectionContainer,
  disableSkeleton = false,
  testID = 'quickAction',
  ...props
}: QuickActionProps) {
  // Needed for the alignment of the middle alone: stretched, the children can take the full width
  // while loading, where centred ones would keep to their own.
  const isLoading = useIsSkeletonLoading() && !disableSkeleton;
  const Icon = Icons[icon];
  return (
    <Pressable {...props} disableSkeleton={disableSkeleton} testID={testID}>
      <Card
        flexDirection="row"
        px="20"
        py="4"
        flexGrow={1}
        alignItems="center"
        {...cardProps}
        _container={{ flexGrow: 1, ...cardProps?._container }}
        height={height}
        ratio={height ? ratio : undefined}
      >
        {leftSection && (
          <Box justifyContent="center" pr="2" testID="quick-action-left-box" {..._leftSectionContainer}>
            {leftSection}
          </Box>
        )}
        <Box
          flex={1}
          justifyContent="center"
          alignItems={isLoading ? 'stretch' : 'center'}
          {..._middleSectionContainer}
        >
          {children}
        </Box>
        <Box justifyContent="center" alignItems="flex-end" pl="2">
          <Icon color={cardProps?.color ?? 'secondary'} disableSkeleton={disableSkeleton} />
        </Box>
      </Card>
    </Pressable>
  );
}
