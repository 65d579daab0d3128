import { type PropsWithChildren, type ReactNode, useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useUIContext } from '@/core/ui-state/uiContext';
import { Box, Button, Icons, Pressable } from '@/vq-design-system/src';
import { BaseScreen } from '../screens/BaseScreen';
import { useAppSheet } from './useAppSheet';

interface ModalSheetProps extends PropsWithChildren {
  title?: string;
  /** How high the sheet rises. */
  detents?: string;
  /** The one beside the title. */
  showCloseButton?: boolean;
  /** Stands in for the close button at the bottom. */
  FooterElement?: ReactNode;
}

/** Puts its children into the app's sheet, under a title. Opening the sheet is the caller's step. */
export function ModalSheet({
  children,
  title,
  detents = '100%',
  showCloseButton = true,
  FooterElement,
}: ModalSheetProps) {
  const { formatMessage } = useIntl();
  const { sheetOpen } = useUIContext();
  const { fillSheet, closeSheet } = useAppSheet();
  const close = formatMessage({ id: 'close' });

  const closeControl = showCloseButton ? (
    <Pressable accessibilityRole="button" accessibilityLabel={close} onPress={closeSheet}>
      <Icons.Close variant="regular" color="secondary" />
    </Pressable>
  ) : (
    <Box width="10%" />
  );
  const fill = useEffectEvent(() =>
    fillSheet({
      bodyContent: (
        <BaseScreen
          title={title}
          variant="standard"
          noBackButton
          noSafeArea
          primaryRightSlot={null}
          secondaryRightSlot={closeControl}
          innerContentProps={{ backgroundColor: 'surface_2' }}
        >
          {children}
        </BaseScreen>
      ),
      footerContent: FooterElement ?? (
        <Button variant="primary" onPress={closeSheet}>
          {close}
        </Button>
      ),
      containerProps: { detents: [detents], defaultDetent: -1 },
    }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: closing empties the sheet, so it is filled anew
  useEffect(() => fill(), [sheetOpen]);
  return null;
}
