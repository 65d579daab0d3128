import { createContext, use } from 'react';
import noop from '@/core/utils/noop';
import { useIsMounted } from '@/core/utils/useIsMounted';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { PressableIcon } from '../components/controls/PressableIcon';
import { useSheet, useSheetHeader } from '../sheets/sheetContext';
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
export function useFundingHeader(title: string, onClose?: () => void) {
  const { closeSheet } = useSheet();
  const close = useStableCallback(onClose ?? closeSheet);
  useSheetHeader(fundingHeader(title, close));
}
