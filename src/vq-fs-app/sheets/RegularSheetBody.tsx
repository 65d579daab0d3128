/*
 * Pads a regular sheet's content so that the header and footer lying over it hide nothing. The
 * flags from the parent and the body props decide how much space is needed. The content then goes
 * into the design system's scrolling body or, if it scrolls by itself, into a plain view that ends
 * above the footer.
 */
import type { PropsWithChildren } from 'react';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useInsets } from '@/kit/device/useInsets';
import { Box, Sheet, spaces } from '@/vq-design-system/src';
import {
  HEADER_HEIGHT,
  useSheetMeasures,
} from '@/vq-design-system/src/components/composites/sheet/sheetMeasures';
import type { RegularSheetProps } from './sheetOptions';

interface RegularSheetBodyProps extends PropsWithChildren, Pick<RegularSheetProps, 'bodyProps'> {
  isUnderHeader: boolean;
  isOverFooter: boolean;
}

function AboveFooter({ maxHeight, children }: PropsWithChildren<{ maxHeight?: number }>) {
  const { footerHeight } = useSheetMeasures();
  const room = useAnimatedStyle(() => ({ marginBottom: footerHeight.get() }));
  return (
    <Animated.View style={[{ flexShrink: 1, paddingHorizontal: spaces[4], maxHeight }, room]}>
      {children}
    </Animated.View>
  );
}

/** Header and footer lie over the sheet's content. Whatever the caller asks for, the body keeps clear of both. */
export function RegularSheetBody({
  bodyProps = {},
  isUnderHeader,
  isOverFooter,
  children,
}: RegularSheetBodyProps) {
  const { bottom } = useInsets();
  const { withoutMargin, removeParentScrollView, ...scrollProps } = bodyProps;
  const margin = withoutMargin ? 0 : spaces[5];
  // Space the content gets without extra padding. With `hasHeader` it is `HEADER_HEIGHT + margin`,
  // so the padding below comes to `spaces[2] - margin`, or 0 if that is negative. Without it,
  // padding and margin add up to at least `HEADER_HEIGHT + spaces[2]`.
  const roomAbove = margin + (scrollProps.hasHeader && !removeParentScrollView ? HEADER_HEIGHT : 0);
  const content = (
    <Box
      flexShrink={removeParentScrollView ? 1 : 0}
      mt={margin}
      pt={isUnderHeader ? Math.max(0, HEADER_HEIGHT + spaces[2] - roomAbove) : 0}
      pb={spaces['4.5'] + (isOverFooter ? 0 : bottom)}
    >
      {children}
    </Box>
  );
  if (removeParentScrollView) return <AboveFooter maxHeight={scrollProps.maxHeight}>{content}</AboveFooter>;
  return <Sheet.Body {...scrollProps}>{content}</Sheet.Body>;
}
