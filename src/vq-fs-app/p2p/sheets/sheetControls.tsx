import { useEffect } from 'react';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { CTAButton } from '../../components/controls/CTAButton';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { useSheet } from '../../sheets/sheetContext';

// A sheet doesn't redraw its footer and header by itself. With these hooks its body can update them.

interface FooterButton {
  label: string;
  isDisabled: boolean;
  onPress: () => void;
}

export function useFooterButton({ label, isDisabled, onPress }: FooterButton) {
  const { setSheetFooter } = useSheet();
  const handlePress = useStableCallback(onPress);
  useEffect(() => {
    setSheetFooter(<CTAButton label={label} isDisabled={isDisabled} onPress={() => handlePress()} />);
  }, [label, isDisabled, handlePress, setSheetFooter]);
}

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

export function useStepHeader({ title, onBack, onClose }: StepHeader) {
  const { setSheetProps } = useSheet();
  const handleBack = useStableCallback(onBack);
  const handleClose = useStableCallback(onClose);
  useEffect(() => {
    setSheetProps({ headerProps: createStepHeader({ title, onBack: handleBack, onClose: handleClose }) });
  }, [title, handleBack, handleClose, setSheetProps]);
}
