import { useBottomSheet } from '@gorhom/bottom-sheet';
import { type PropsWithChildren, useEffect, useRef } from 'react';
import type { HostInstance, LayoutChangeEvent } from 'react-native';
import Animated, { type SharedValue, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import noop from '@/core/utils/noop';
import { useLayer } from '@/kit/device/useLayer';
import type { Detent } from './dropdownSheetContext';
import { changeLayout, useHiddenWhileClosed, useSheetMeasures } from './sheetMeasures';

interface SheetContentProps extends PropsWithChildren {
  isOpen: boolean;
  /** Open, and no longer on its way up. */
  hasRisen: boolean;
  hasFooter: boolean;
  /** Given when the sheet is to be as high as its content: the one height at which it rests. */
  fittedDetent?: SharedValue<Detent[]>;
  /** Whether the guest has any way to close the sheet. */
  canBeClosed: boolean;
  /** Another screen lies over the sheet. */
  isCovered: boolean;
}

/**
 * Either fills the panel, or gives the panel the content's height. In the second case nothing here may depend on the
 * panel's height, or both would change for ever.
 */
export function SheetContent({
  isOpen,
  hasRisen,
  hasFooter,
  fittedDetent,
  canBeClosed,
  isCovered,
  children,
}: SheetContentProps) {
  const element = useRef<HostInstance>(null);
  const { animatedLayoutState, roomForContent } = useSheetMeasures();
  const fits = fittedDetent !== undefined;
  const { close } = useBottomSheet();
  // On a sheet that stays, the back button does nothing. Else it would leave the screen under the sheet.
  const goBack = canBeClosed ? () => close() : noop;
  useLayer(element, isOpen, isCovered ? undefined : goBack, hasRisen);

  useEffect(() => {
    // The sheet library keeps the height of a footer that has been removed.
    if (!hasFooter) changeLayout(animatedLayoutState, { footerHeight: 0 });
  }, [hasFooter, animatedLayoutState]);

  useAnimatedReaction(
    () => {
      const { handleHeight, contentHeight } = animatedLayoutState.get();
      return Math.max(1, handleHeight + contentHeight);
    },
    (height, before) => {
      if (height !== before) fittedDetent?.set([height]);
    },
  );

  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    changeLayout(animatedLayoutState, { contentHeight: nativeEvent.layout.height });
  };
  const sizeStyle = useAnimatedStyle(() => (fits ? { maxHeight: roomForContent.get() } : {}));
  const readerProps = useHiddenWhileClosed();

  return (
    <Animated.View
      ref={element}
      onLayout={handleLayout}
      onAccessibilityEscape={goBack}
      animatedProps={readerProps}
      // `flex` is set here because an animated style can't remove a property again.
      style={[sizeStyle, !fits && { flex: 1 }]}
    >
      {children}
    </Animated.View>
  );
}
