import type { BottomSheetBackgroundProps, BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import BottomSheet, { type BottomSheetProps } from '@gorhom/bottom-sheet';
import {
  Children,
  type ComponentProps,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  use,
  useState,
} from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Easing, useSharedValue } from 'react-native-reanimated';
import noop from '@/core/utils/noop';
import { useCoverGround } from '@/kit/device/ground';
import { zOrder } from '@/kit/zOrder';
import { kit } from '../../../kit';
import { useIsSkeletonLoading } from '../../../skeleton/skeletonContext';
import { type Detent, DropdownSheetContext } from './dropdownSheetContext';
import { InSheetContext } from './inSheetContext';
import { SheetBody } from './SheetBody';
import { SheetContent } from './SheetContent';
import { SheetFooter } from './SheetFooter';
import { BareHandle, SheetHandle } from './SheetHandle';
import { SheetHeader } from './SheetHeader';
import { ClosingOverlay, StayingOverlay } from './sheetOverlays';
import { SheetPartsContext } from './sheetPartsContext';

/** One component for as long as the sheet lives, so that a footer that changes is not mounted anew. */
function SheetFooterSlot({ animatedFooterPosition }: BottomSheetFooterProps) {
  const { footer } = use(SheetPartsContext);
  return footer && cloneElement(footer, { animatedFooterPosition });
}

/** The library's own background announces itself as a slider named "Bottom Sheet". */
const SheetBackground = ({ style }: BottomSheetBackgroundProps) => (
  <View pointerEvents="none" style={style} />
);

/** The sheet's operations: `expand`, `snapToIndex`, `close` and the like. */
export type SheetRef = BottomSheet;

export interface SheetProps {
  ref?: Ref<SheetRef>;
  /** Where the sheet rests, in rising order. Without them it is as high as its content. */
  detents?: Detent[];
  /** The index of the first resting height; -1 starts the sheet closed. */
  defaultDetent?: number;
  /** Told the index of each new resting height, -1 when the sheet has closed. */
  onChange?: (index: number) => void;
  onClose?: () => void;
  disableDragIndicator?: boolean;
  closeOnOverlayClick?: boolean;
  overlayVisible?: boolean;
  /** True while another screen lies over the sheet. Then the sheet ignores the phone's back button. */
  isCovered?: boolean;
  topInset?: number;
  bottomInset?: number;
  disableSkeleton?: boolean;
  children?: ReactNode;
}

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, zIndex: zOrder.sheet } });

/** Every move ends at once. */
const MOTION = { duration: 0, easing: Easing.ease };

const isFooter = (child: ReactElement): child is ReactElement<ComponentProps<typeof SheetFooter>> =>
  child.type === SheetFooter;

/** A panel that rises from the bottom of the screen. Its owner opens and closes it through its ref. */
export function Sheet({
  ref,
  detents,
  defaultDetent = -1,
  onChange = noop,
  onClose = noop,
  disableDragIndicator = false,
  closeOnOverlayClick = true,
  overlayVisible = true,
  isCovered = false,
  topInset = 24,
  bottomInset,
  disableSkeleton = false,
  children,
}: SheetProps) {
  const { colors, radii } = kit.useTheme();
  const isFrozen = useIsSkeletonLoading() && !disableSkeleton;
  const fittedDetent = useSharedValue<Detent[]>([1]);
  const [isOpen, setIsOpen] = useState(defaultDetent >= 0);
  const [hasRisen, setHasRisen] = useState(false);
  const [selectedOption, setSelectedOption] = useState<unknown>();
  useCoverGround(isOpen);

  const elements = Children.toArray(children).filter((child) => isValidElement(child));
  const footer = elements.findLast(isFooter);
  const Overlay = closeOnOverlayClick ? ClosingOverlay : StayingOverlay;

  const handleAnimate: BottomSheetProps['onAnimate'] = (_from, to) => setIsOpen(to !== -1);
  const handleChange = (index: number) => {
    setIsOpen(index >= 0);
    setHasRisen(index >= 0);
    if (index < 0) {
      Keyboard.dismiss();
      setSelectedOption(undefined);
    }
    onChange(index);
  };

  return (
    <DropdownSheetContext value={{ detents, selectedOption, setSelectedOption }}>
      <SheetPartsContext value={{ isOpen, footer }}>
        <InSheetContext value>
          <View pointerEvents="box-none" style={styles.layer}>
            <BottomSheet
              ref={ref}
              index={defaultDetent}
              snapPoints={detents ?? fittedDetent}
              enableDynamicSizing={false}
              enablePanDownToClose={!disableDragIndicator}
              enableOverDrag={false}
              enableContentPanningGesture={!isFrozen}
              enableHandlePanningGesture={!isFrozen && !disableDragIndicator}
              keyboardBehavior="interactive"
              keyboardBlurBehavior="restore"
              // Android doesn't resize an edge-to-edge window for the keyboard, so the sheet moves up instead.
              android_keyboardInputMode="adjustPan"
              topInset={topInset}
              bottomInset={bottomInset}
              animationConfigs={MOTION}
              onAnimate={handleAnimate}
              onChange={handleChange}
              onClose={onClose}
              handleComponent={disableDragIndicator ? BareHandle : SheetHandle}
              backdropComponent={overlayVisible ? Overlay : undefined}
              footerComponent={footer && SheetFooterSlot}
              backgroundComponent={SheetBackground}
              backgroundStyle={{
                backgroundColor: colors.surface_2,
                borderTopLeftRadius: radii.md,
                borderTopRightRadius: radii.md,
              }}
              accessible={false}
              accessibilityLabel={null}
              accessibilityRole={null}
            >
              <SheetContent
                isOpen={isOpen}
                hasRisen={isOpen && hasRisen}
                hasFooter={footer !== undefined}
                fittedDetent={detents ? undefined : fittedDetent}
                canBeClosed={closeOnOverlayClick || !disableDragIndicator}
                isCovered={isCovered}
              >
                {elements.filter((element) => !isFooter(element))}
              </SheetContent>
            </BottomSheet>
          </View>
        </InSheetContext>
      </SheetPartsContext>
    </DropdownSheetContext>
  );
}

Sheet.Header = SheetHeader;
Sheet.Body = SheetBody;
Sheet.Footer = SheetFooter;
