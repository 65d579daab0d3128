import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { type ComponentProps, use } from 'react';
import { useIntl } from 'react-intl';
import { kit } from '../../../kit';
import { SheetPartsContext } from './sheetPartsContext';

function Overlay(props: ComponentProps<typeof BottomSheetBackdrop>) {
  const backgroundColor = kit.useColor('kit.backdrop');
  const { isOpen } = use(SheetPartsContext);
  if (!isOpen) return null;
  return (
    <BottomSheetBackdrop
      {...props}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={1}
      style={[props.style, { backgroundColor }]}
    />
  );
}

/** Dims the screen behind a sheet. A press closes the sheet. */
export function ClosingOverlay(props: BottomSheetBackdropProps) {
  const { formatMessage } = useIntl();
  return (
    <Overlay
      {...props}
      pressBehavior="close"
      accessibilityLabel={formatMessage({ id: 'dismiss' })}
      accessibilityHint=""
    />
  );
}

/** Dims the screen behind a sheet that stays. */
export const StayingOverlay = (props: BottomSheetBackdropProps) => (
  <Overlay
    {...props}
    pressBehavior="none"
    accessible={false}
    accessibilityRole="none"
    accessibilityLabel=""
  />
);
