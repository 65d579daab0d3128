/*
 * Builds the header of a sheet step, with a back arrow, a title and a close icon.
 * `createStepHeader` is free of hooks, so a sheet can take its result while it is being opened.
 */
import { useStableCallback } from '@/core/utils/useStableCallback';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { useSheetHeader } from '../../sheets/sheetContext';

const BackArrow = ({ navigateFunction }: { navigateFunction: () => void }) => (
  <PressableIcon variant="ArrowLeft" onPress={navigateFunction} />
);

interface StepHeader {
  title: string;
  onBack: () => void;
  onClose: () => void;
}

export const createStepHeader = ({ title, onBack, onClose }: StepHeader) => ({
  title,
  leftSlot: <BackArrow navigateFunction={onBack} />,
  rightSlot: <PressableIcon variant="Close" onPress={onClose} />,
});

/**
 * For content already inside a sheet: wraps both handlers with `useStableCallback` before it sets
 * the header from within.
 */
export function useStepHeader({ title, onBack, onClose }: StepHeader) {
  const handleBack = useStableCallback(onBack);
  const handleClose = useStableCallback(onClose);
  useSheetHeader(createStepHeader({ title, onBack: handleBack, onClose: handleClose }));
}
