/*
 * Shows the card's picture with a field for the limit between a minus and a plus button, and a
 * hint or error below. The parent owns the amount. Typing and stepping both end in `change`, which
 * tells CutEnd what the field will show before it passes the number up.
 */
import { useState } from 'react';
import { Card, HStack, Image, Text, TextInput } from '@/vq-design-system/src';
import { CutEnd } from '../../amount/amountEntry';
import { dollarSignSide, readDollarField } from '../../amount/dollarField';
import { cardPictures } from '../../cards/cardPictures';
import { getCopy } from '../../copy/copy';
import { HIGHEST_LIMIT, stepLimit } from '../model/creditLimit';
import { IconButton, Minus, Plus } from './IconButton';

interface LimitStepperProps {
  /** In whole dollars, as is `lowest`. Absent while the field is empty. */
  amount?: number;
  lowest: number;
  error: string;
  isDisabled: boolean;
  onChange: (amount?: number) => void;
}

export function LimitStepper({ amount, lowest, error, isDisabled, onChange }: LimitStepperProps) {
  const copy = getCopy().CreditLimitFunding;
  const shown = String(amount ?? '');
  // The initializer makes one CutEnd for the life of the component, so it remembers the last text
  // from one keystroke to the next.
  const [cutEnd] = useState(() => new CutEnd());
  const change = (next?: number, mark?: string) => {
    cutEnd.note(String(next ?? ''), mark);
    onChange(next);
  };
  // An empty field steps as if it held 0, with `lowest` as the floor.
  const step = (direction: 1 | -1) => change(stepLimit(amount ?? 0, direction, lowest));
  // Just whole dollars are kept. Typing a point after 500 gives "500" and empty cents, so the
  // amount stays 500 and the typed character is noted as the mark. The next 0 arrives as "5000",
  // and `restore` uses the note so that it isn't read as five thousand.
  const type = (text: string) => {
    const [dollars, cents] = readDollarField(cutEnd.restore(text, shown)).split('.');
    // `Number('')` would be 0, so an emptied field is passed up as undefined instead.
    change(dollars === '' ? undefined : Number(dollars), cents === '' ? text.at(-1) : undefined);
  };

  return (
    <Card p="4" alignItems="center" rowGap="3">
      <Image source={cardPictures.credit} alt="" width={142} height={90} resizeMode="contain" />
      <HStack space="4" alignItems="center">
        <IconButton
          accessibilityLabel={copy.lower}
          disabled={isDisabled || (amount ?? 0) <= lowest}
          onPress={() => step(-1)}
        >
          <Minus />
        </IconButton>
        <TextInput
          width={132}
          accessibilityLabel={copy.limitLabel}
          {...dollarSignSide()}
          keyboardType="number-pad"
          maxLength={5}
          textAlign="center"
          isInvalid={error !== ''}
          editable={!isDisabled}
          value={shown}
          onChangeText={type}
        />
        <IconButton
          accessibilityLabel={copy.raise}
          disabled={isDisabled || (amount ?? 0) >= HIGHEST_LIMIT}
          onPress={() => step(1)}
        >
          <Plus />
        </IconButton>
      </HStack>
      <Text
        variant="bodyS"
        color={error ? 'error' : 'secondary_2'}
        textAlign="center"
        accessibilityLiveRegion="polite"
      >
        {error || copy.hint}
      </Text>
    </Card>
  );
}
