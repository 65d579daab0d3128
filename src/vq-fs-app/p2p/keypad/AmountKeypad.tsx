import { type ComponentProps, useLayoutEffect, useRef } from 'react';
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
  // A second key may come before the first is drawn. After each drawing the caller's amount counts.
  const latest = useRef(amount);
  useLayoutEffect(() => {
    latest.current = amount;
  });
  const handleKey = (key: string) => {
    const next = pressKey(latest.current, key);
    if (next === latest.current) return;
    latest.current = next;
    setAmount(next);
  };
  return (
    <Box {...containerProps}>
      <AmountInput language={language} amount={amount} screenType={screenType} />
      <Keypad language={language} keyPress={handleKey} screenType={screenType} />
    </Box>
  );
}
