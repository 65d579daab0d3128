/*
 * Opens the amount keypad in a sheet. The sheet works on its own copy of the amount, and passes
 * each change to the caller at once, so what was typed is kept there even without pressing the
 * button. Continuing closes the sheet first and then reports the keyboard step as finished.
 */
import { useState } from 'react';
import { useToast } from '../../components/controls/useToast';
import { getCopy } from '../../copy/copy';
import { useSheet } from '../../sheets/sheetContext';
import { useFooterButton } from '../../sheets/useFooterButton';
import { TransactionModalType } from '../model/composer/composerStore';
import { isSendableAmount } from '../model/composer/typedAmount';
import { AmountKeypad } from './AmountKeypad';

interface CustomKeyboardProps {
  language: string;
  /** The amount when the sheet opens. */
  amount: string;
  setAmount: (amount: string) => void;
  onContinue: () => void;
}

function CustomKeyboard({ language, amount, setAmount, onContinue }: CustomKeyboardProps) {
  // The element is created when the sheet is opened, with the amount of that moment as its prop.
  // This state is what redraws the keypad as keys are pressed.
  const [typed, setTyped] = useState(amount);
  const toast = useToast();

  useFooterButton({
    label: getCopy().p2pKeypad.translatedText.actionTitleText,
    isDisabled: typed === '',
    // Only an empty amount disables the button, so "0" or "." still gets here; it brings up a
    // warning and the sheet stays open.
    onPress() {
      if (isSendableAmount(typed)) onContinue();
      else toast.warning({ message: getCopy().p2pKeypad.notEnough });
    },
  });

  const handleChange = (next: string) => {
    setTyped(next);
    setAmount(next);
  };
  return (
    <AmountKeypad language={language} amount={typed} setAmount={handleChange} screenType="sendOrReceive" />
  );
}

export function useKeypad(
  amount: string,
  setAmount: (amount: string) => void,
  language: string,
  onDone: (finished: TransactionModalType) => void,
) {
  const { openSheet, closeSheet } = useSheet();
  const handleContinue = () => {
    closeSheet();
    onDone(TransactionModalType.Keyboard);
  };
  const open = () =>
    openSheet({
      sheetProps: {
        headerProps: { title: getCopy().p2pKeypad.translatedText.HeaderTitleText, closeOnX: true },
      },
      sheetContent: {
        bodyContent: (
          <CustomKeyboard
            language={language}
            amount={amount}
            setAmount={setAmount}
            onContinue={handleContinue}
          />
        ),
      },
    });
  return { open };
}
