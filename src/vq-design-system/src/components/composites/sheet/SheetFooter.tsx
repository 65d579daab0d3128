import { BottomSheetFooter, type BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { type ComponentProps, use } from 'react';
import Animated, { useSharedValue } from 'react-native-reanimated';
import { Box } from '../../primitives/layout/Box';
import { useHiddenWhileClosed } from './sheetMeasures';
import { SheetPartsContext } from './sheetPartsContext';

type SheetFooterProps = Partial<ComponentProps<typeof BottomSheetFooter>> & {
  testID?: string;
  _container?: ComponentProps<typeof Box>;
  /** Given by the sheet. */
  animatedFooterPosition?: BottomSheetFooterProps['animatedFooterPosition'];
};

/** Stays at the bottom of the visible panel while the body scrolls. */
export function SheetFooter({
  children,
  testID = 'sheet',
  _container,
  animatedFooterPosition,
  ...props
}: SheetFooterProps) {
  const ownPosition = useSharedValue(0);
  const readerProps = useHiddenWhileClosed();
  // In a browser only `inert` keeps the focus out of a closed sheet.
  const browserProps = { inert: !use(SheetPartsContext).isOpen };
  return (
    <BottomSheetFooter animatedFooterPosition={animatedFooterPosition ?? ownPosition} {...props}>
      <Animated.View animatedProps={readerProps} {...browserProps}>
        <Box
          testID={`${testID}-footer`}
          px="4"
          py="4.5"
          shadow="stickyCTA"
          backgroundColor="surface_2"
          {..._container}
        >
          {children}
        </Box>
      </Animated.View>
    </BottomSheetFooter>
  );
}
