/*
 * Draws the design system's sheet from the UI state and keeps the two in step. Changes of
 * sheetOpen and snapIndex go down through effects that call the sheet's ref; a closing that the
 * sheet reports comes back through onChange.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useUIContext } from '@/core/ui-state/uiContext';
import { useInsets } from '@/kit/device/useInsets';
import { Box, Sheet as DesignSystemSheet } from '@/vq-design-system/src';
import type { SheetRef } from '@/vq-design-system/src/components/composites/sheet/Sheet';
import { fitToDevice } from './sheetParts';

const CLOSED = -1;

/** The app's one bottom sheet. It shows what the UI state holds, and stands above the screens. */
export function Sheet() {
  const { sheetOpen } = useUIContext();
  const [wasOpened, setWasOpened] = useState(sheetOpen);
  // Setting state while rendering makes React render again at once; the check on wasOpened stops a
  // loop. It is never set back, so a closed sheet stays mounted.
  if (sheetOpen && !wasOpened) setWasOpened(true);
  // Mounted when it is first opened. A sheet that isn't mounted yet would ignore the call to open.
  return wasOpened ? <OpenedSheet /> : null;
}

function OpenedSheet() {
  const { sheetOptions, sheetOpen, setSheetOpen, snapIndex, resetSheetContents } = useUIContext();
  const insets = useInsets();
  const sheet = useRef<SheetRef>(null);
  const { sheetContent = {}, sheetProps = {}, resetContentsOnClose = true } = sheetOptions;
  const { bodyContent, footerContent } = sheetContent;
  const { headerProps, bodyProps } = sheetProps;
  const { containerProps, footerProps } = fitToDevice(sheetProps, insets);

  useEffect(() => {
    if (sheetOpen) sheet.current?.snapToIndex(0);
    else sheet.current?.close();
  }, [sheetOpen]);

  // Reads sheetOpen without depending on it: opening alone doesn't replay an old snapIndex, and a
  // new snapIndex can't open a closed sheet.
  const moveTo = useEffectEvent((index: number) => {
    if (sheetOpen) sheet.current?.snapToIndex(index);
  });
  useEffect(() => moveTo(snapIndex), [snapIndex]);

  const handleChange = (index: number) => {
    if (index !== CLOSED) return;
    // Needed when the guest closes the sheet: if the state stayed true, the next opening would be
    // no change and the effect wouldn't run.
    setSheetOpen(false);
    if (resetContentsOnClose) resetSheetContents();
  };

  // defaultDetent comes after the container's settings and so overrides theirs, such as the -1
  // from ModalSheet.
  return (
    <DesignSystemSheet ref={sheet} {...containerProps} defaultDetent={0} onChange={handleChange}>
      {headerProps && <DesignSystemSheet.Header {...headerProps} />}
      {bodyContent && (
        <DesignSystemSheet.Body hasHeader={headerProps !== undefined} {...bodyProps}>
          <Box flexGrow={1} pb={footerContent ? 0 : insets.bottom} bg="surface_2">
            {bodyContent}
          </Box>
        </DesignSystemSheet.Body>
      )}
      {footerContent && <DesignSystemSheet.Footer {...footerProps}>{footerContent}</DesignSystemSheet.Footer>}
    </DesignSystemSheet>
  );
}
