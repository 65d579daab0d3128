/*
 * Draws the typed amount followed by the digits still missing in another colour, so "12." in
 * English reads $12. with a paler 00 behind it. The dollar sign comes first, except in French,
 * where it follows after a space.
 */
import { Box, Text } from '@/vq-design-system/src';
import { Line } from '../../components/controls/Line';
import { Language } from '../../copy/copy';
import { formatAmountInput, missingDigits } from '../model/composer/typedAmount';
import { type ScreenType, screenTypes } from './screenTypes';

interface AmountInputProps {
  language: string;
  amount: string;
  screenType: ScreenType;
}

/** The amount above the keypad. */
export function AmountInput({ language, amount, screenType }: AmountInputProps) {
  const { amountSize } = screenTypes[screenType];
  // Shared by the outer and the nested text, so typed and missing digits have one height; a size
  // of 52 gives lines of 64.
  const size = { fontSize: amountSize, lineHeight: amountSize + 12 };
  const isFrench = language === Language.Fr;
  return (
    <Box pt="2">
      <Text
        variant="display"
        textAlign="center"
        style={size}
        maxFontSizeMultiplier={1.2}
        accessibilityLiveRegion="polite"
        testID="typed-amount"
      >
        {!isFrench && '$'}
        {formatAmountInput(amount, language)}
        <Text variant="display" color="secondary_2" style={size}>
          {missingDigits(amount)}
        </Text>
        {isFrench && ' $'}
      </Text>
      <Line marginY="4" />
    </Box>
  );
}
