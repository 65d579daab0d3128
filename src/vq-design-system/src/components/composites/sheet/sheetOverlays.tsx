/*
 * Dims the screen behind a sheet, with one backdrop shared by two overlays. The staying one
 * ignores presses; the closing one lays a pressable across the same backdrop and closes the sheet
 * from there. Whether anything is drawn depends on the open state in SheetPartsContext.
 */
import { BottomSheetBackdrop, type BottomSheetBackdropProps, useBottomSheet } from '@gorhom/bottom-sheet';
import { type PropsWithChildren, use } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet } from 'react-native';
import { kit } from '../../../kit';
import { SheetPartsContext } from './sheetPartsContext';

/** Dims the screen behind a sheet that stays. */
export function StayingOverlay(props: PropsWithChildren<BottomSheetBackdropProps>) {
  const backgroundColor = kit.useColor('kit.backdrop');
  const { isOpen } = use(SheetPartsContext);
  // Comes after the hooks, so that their order is the same whether the sheet is open or not.
  if (!isOpen) return null;
  return (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={1}
      pressBehavior="none"
      accessible={false}
      accessibilityRole="none"
      accessibilityLabel=""
      style={[props.style, { backgroundColor }]}
    />
  );
}

/** Dims the screen behind a sheet. A press closes the sheet. */
export function ClosingOverlay(props: BottomSheetBackdropProps) {
  const { formatMessage } = useIntl();
  // Works only within a sheet, whose context this hook reads.
  const { close } = useBottomSheet();
  return (
    <StayingOverlay {...props}>
      <kit.Pressable
        style={StyleSheet.absoluteFill}
        accessibilityLabel={formatMessage({ id: 'dismiss' })}
        tabIndex={-1}
        onPress={() => close()}
      />
    </StayingOverlay>
  );
}
