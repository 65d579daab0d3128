/*
 * Opens the sheet for the bill's total, which is either typed on a keypad or taken from a
 * purchase. The pills switch between the two, and both write through `useBillTotal`, so the store
 * holds a single total whichever way it was set. The Next button reads that total and moves on to
 * the step that the store still calls for.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Box, HStack } from '@/vq-design-system/src';
import { getCopy, getLanguage } from '../../../copy/copy';
import { decimalSeparator } from '../../../format/money';
import { useSheet } from '../../../sheets/sheetContext';
import { useFooterButton } from '../../../sheets/useFooterButton';
import { ChoicePill } from '../../components/ChoicePill';
import { AmountKeypad } from '../../keypad/AmountKeypad';
import { ModalEnum } from '../../model/composer/composerStore';
import { withPoint } from '../../model/composer/typedAmount';
import { SplitType, splitTransactionPill } from '../../model/split/billTotal';
import { hasTotal, nextStepOf } from '../../model/split/shares';
import { createStepHeader } from '../../sheets/sheetControls';
import { useTransactionHook } from '../../transactionContext';
import { useSplitStep } from '../useSplitStep';
import { EverdayAccount } from './EverdayAccount';
import { useBillTotal } from './useBillTotal';

interface SplitTransactionPillsProps {
  selectedPillType: SplitType;
  setSelectedPillType: (type: SplitType) => void;
}

const SplitTransactionPills = ({ selectedPillType, setSelectedPillType }: SplitTransactionPillsProps) => (
  <HStack accessibilityRole="tablist" columnGap="2" mb="2">
    {splitTransactionPill.map(({ title, width }) => (
      <ChoicePill
        key={title}
        label={getCopy().p2pSplit[title]}
        width={width}
        isSelected={title === selectedPillType}
        onPress={() => setSelectedPillType(title)}
      />
    ))}
  </HStack>
);

/**
 * The store keeps the amount with a point, while the keypad works with the language's separator.
 * Where that is a comma, "12.50" is shown as "12,50", and the typed text goes through `withPoint`
 * before it is stored.
 */
function CustomAmount() {
  const { amount } = useTransactionHook().store;
  const { typeTotal } = useBillTotal();
  const language = getLanguage();
  return (
    <AmountKeypad
      language={language}
      amount={amount.replace('.', decimalSeparator[language])}
      setAmount={(typed) => typeTotal(withPoint(typed))}
      screenType="splitTheBillScreenStyles"
    />
  );
}

/** Of the screen's height: about that of the keypad, so that the pills stay where they are. */
const BODY_HEIGHT = 0.39;
/**
 * A floor for small screens. A height of 800 gives 312, but 640 would give 250 and so gets 274.
 */
const LEAST_BODY_HEIGHT = 274;

function AmountSheetBody() {
  const { height } = useWindowDimensions();
  const { store } = useTransactionHook();
  const { moveTo } = useSplitStep(ModalEnum.totalBill);
  // Reopening the sheet starts on the list if the bill came from a purchase. The store is read for
  // this at mount only, so a later change of the total doesn't switch the pill under the guest's
  // finger.
  const [type, setType] = useState<SplitType>(
    store.everydayTransactions.length > 0 ? SplitType.EverydayAccount : SplitType.CustomAmount,
  );
  useFooterButton({
    label: getCopy().Global.Button.Next,
    isDisabled: !hasTotal(store.amount),
    // The next step is worked out at the press from the current store, not fixed when the sheet
    // opens.
    onPress: () => moveTo(nextStepOf(store)),
  });

  const bodyHeight = Math.max(LEAST_BODY_HEIGHT, Math.round(height * BODY_HEIGHT));
  // The keypad may grow beyond this height. The list gets it as a fixed height, because it scrolls
  // within its own box.
  return (
    <>
      <SplitTransactionPills selectedPillType={type} setSelectedPillType={setType} />
      {type === SplitType.CustomAmount ? (
        <Box minHeight={bodyHeight}>
          <CustomAmount />
        </Box>
      ) : (
        <Box height={bodyHeight} flexShrink={1} overflow="hidden">
          <EverdayAccount />
        </Box>
      )}
    </>
  );
}

export function useAmountSheet() {
  const { openSheet, closeSheet } = useSheet();
  // This is the first step, so back and close both just close the sheet. The parent scroll view is
  // removed because the purchase list scrolls itself.
  const openAmountKeypad = () =>
    openSheet({
      sheetProps: {
        headerProps: createStepHeader({
          title: getCopy().p2pSplit.enterAmount,
          onBack: closeSheet,
          onClose: closeSheet,
        }),
        bodyProps: { removeParentScrollView: true },
      },
      sheetContent: { bodyContent: <AmountSheetBody /> },
    });
  return { openAmountKeypad };
}
