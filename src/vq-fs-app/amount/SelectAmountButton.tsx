/*
 * Draws one choice of a radio group as a button and leaves the selection to the parent, which sets
 * `checked` and handles the press. A text other than "Custom" has to be an amount, because it is
 * parsed and then shown in the guest's language without cents.
 */
import { Button, Text } from '@/vq-design-system/src';
import { getTestID } from '../components/getTestID';
import { getCopy, getLanguage } from '../copy/copy';
import { formatBalance, monetaryValueFromString } from '../format/money';

interface SelectAmountButtonProps {
  /** Whole dollars, or "Custom". */
  text: string;
  checked: boolean;
  onPress: () => void;
}

export function SelectAmountButton({ text, checked, onPress }: SelectAmountButtonProps) {
  // This compares a fixed key and not the label, so the caller mustn't translate it.
  const isCustom = text === 'Custom';
  return (
    <Button
      variant="secondary"
      flexGrow={1}
      flexShrink={1}
      flexBasis={isCustom ? 97 : 74}
      px="1"
      borderColor={checked ? 'base.coffeeBrown' : 'interface.coffeeBrown.24'}
      backgroundColor={checked ? 'base.coffeeBrown' : 'transparent'}
      accessibilityRole="radio"
      accessibilityState={{ checked }}
      testID={getTestID('amountButton')}
      onPress={onPress}
    >
      <Text
        variant="labelMd"
        color={checked ? 'base.freshWhite' : 'base.coffeeBrown'}
        testID={getTestID('amountButtonLabel')}
      >
        {isCustom
          ? getCopy().amountInput.custom
          : formatBalance(monetaryValueFromString(text), getLanguage(), { showCents: false })}
      </Text>
    </Button>
  );
}
