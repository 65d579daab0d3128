import type { ComponentProps } from 'react';
import { Box } from '@/vq-design-system/src';
import { pressKey } from '../model/composer/typedAmount';
import { AmountInput } from './AmountInput';
import { Keypad } from './Keypad';
import type { ScreenType } from './screenTypes';

interface AmountKeypadProps {
  amount: string;
  setAmount: (amount: string) => void;
  language: string;
  screenType: ScreenType;
  containerProps?: ComponentProps<typeof Box>;
}

/** Edits an amount that its caller holds. */
export function AmountKeypad({ amount, setAmount, language, screenType, containerProps }: AmountKeypadProps) {
  const handleKey = (key: string) => {
    const next = pressKey(amount, key);
    if (next !== amount) setAmount(next);
  };
  return (
    <Box {...containerProps}>
      <AmountInput language={language} amount={amount} screenType={screenType} />
      <Keypad language={language} keyPress={handleKey} screenType={screenType} />
    </Box>
  );
}
