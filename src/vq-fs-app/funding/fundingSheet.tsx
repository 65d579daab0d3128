import { createContext, use, useEffect } from 'react';
import noop from '@/core/utils/noop';
import { useIsMounted } from '@/core/utils/useIsMounted';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { Box } from '@/vq-design-system/src';
import { CTAButton } from '../components/controls/CTAButton';
import { PressableIcon } from '../components/controls/PressableIcon';
import { useSheet } from '../sheets/sheetContext';
import type { FundingScreenRequest } from './model/fundingScreens';

export const ShowFundingScreenContext = createContext<(request: FundingScreenRequest) => void>(noop);

/**
 * Returns the function that shows the next funding screen in the sheet. It does nothing if the guest has closed the
 * sheet, so a late answer can't reopen it.
 */
export function useShowFundingScreen() {
  const show = use(ShowFundingScreenContext);
  const isShown = useIsMounted();
  return (request: FundingScreenRequest) => {
    if (isShown()) show(request);
  };
}

export const fundingHeader = (title: string, onClose: () => void) => ({
  title,
  rightSlot: <PressableIcon variant="Close" onPress={() => onClose()} />,
});

/** Gives the sheet a title of the screen's own. Its cross closes the sheet, unless `onClose` is given. */
export function useSheetHeader(title: string, onClose?: () => void) {
  const { setSheetProps, closeSheet } = useSheet();
  const close = useStableCallback(onClose ?? closeSheet);
  useEffect(() => setSheetProps({ headerProps: fundingHeader(title, close) }), [title, close, setSheetProps]);
}

export function useNoSheetFooter() {
  const { setSheetProps, setSheetFooter } = useSheet();
  useEffect(() => {
    setSheetProps({ footerProps: { _container: { display: 'none' } } });
    setSheetFooter(<Box />);
  }, [setSheetProps, setSheetFooter]);
}

interface SheetButton {
  label: string;
  onPress: () => void;
  isDisabled?: boolean;
  isLoading?: boolean;
}

export function useSheetButton({ label, onPress, isDisabled, isLoading }: SheetButton) {
  const { setSheetProps, setSheetFooter } = useSheet();
  const press = useStableCallback(onPress);
  useEffect(() => {
    setSheetProps({ footerProps: { _container: { display: 'flex', shadow: 'none' } } });
    setSheetFooter(
      <CTAButton label={label} isDisabled={isDisabled} isLoading={isLoading} onPress={() => press()} />,
    );
  }, [label, isDisabled, isLoading, press, setSheetProps, setSheetFooter]);
}
