import { BottomSheetFooter, type BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { Box } from '../../primitives/layout/Box';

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
  return (
    <BottomSheetFooter animatedFooterPosition={animatedFooterPosition ?? ownPosition} {...props}>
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
    </BottomSheetFooter>
  );
}
