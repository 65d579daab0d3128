/*
 * Lets the guest choose a deposit from presets or type another amount. The parent holds the
 * amount, and both ways change it through `setValue`; only whether the custom field is open is
 * kept here. The amount above the buttons follows the parent's value, so it doesn't show an
 * unfinished entry.
 */
import { useState } from 'react';
import { HStack, Radio, Text, VStack } from '@/vq-design-system/src';
import { MAX_DEBIT_DEPOSIT_CENTS } from '../api/table/banking/funding';
import { getTestID } from '../components/getTestID';
import { getCopy, getLanguage } from '../copy/copy';
import { formatMonetaryValue, type MonetaryValue, monetaryValueFromString } from '../format/money';
import { AmountInput } from './AmountInput';
import { SelectAmountButton } from './SelectAmountButton';

export const ButtonValue = { $25: '25', $50: '50', $100: '100', Custom: '' } as const;

/**
 * Each text is parsed as dollars, so "25" becomes 2500 cents.
 */
const PRESETS = [ButtonValue.$25, ButtonValue.$50, ButtonValue.$100];

interface FundsAmountProps {
  value?: MonetaryValue;
  /**
   * Not called when the custom field is cleared, so the parent keeps the last complete amount.
   */
  setValue: (value: MonetaryValue) => void;
}

export function FundsAmount({ value, setValue }: FundsAmountProps) {
  // While this is true no preset is checked, even if the typed amount equals one, such as 50.
  // Choosing Custom leaves the amount as it is, and the field starts empty, since it isn't given
  // `firstRender`.
  const [isCustom, setIsCustom] = useState(false);
  const { funding, amountInput } = getCopy();
  // An amount equal to the limit is valid, and a missing one counts as 0.
  return (
    <VStack space="4">
      <HStack justifyContent="space-between" alignItems="center">
        <Text variant="headingS" testID={getTestID('heading')}>
          {funding.amount}
        </Text>
        {value && (
          <Text variant="headingS" testID={getTestID('AmountValue')}>
            {formatMonetaryValue(value, getLanguage(), { showCurrencySymbol: true })}
          </Text>
        )}
      </HStack>
      <Radio.Group flexDirection="row" columnGap="2" accessibilityLabel={funding.amount}>
        {PRESETS.map((text) => (
          <SelectAmountButton
            key={text}
            text={text}
            checked={!isCustom && value?.valueCents === monetaryValueFromString(text).valueCents}
            onPress={() => {
              setValue(monetaryValueFromString(text));
              // This also removes the custom field, so its text is gone when Custom is chosen
              // again.
              setIsCustom(false);
            }}
          />
        ))}
        <SelectAmountButton text="Custom" checked={isCustom} onPress={() => setIsCustom(true)} />
      </Radio.Group>
      {isCustom && (
        <VStack space="2">
          <Text variant="labelS" testID={getTestID('inputHeader')}>
            {funding.enterAmount}
          </Text>
          <AmountInput
            value={value}
            onChangeValue={setValue}
            isInvalid={(value?.valueCents ?? 0) > MAX_DEBIT_DEPOSIT_CENTS}
            helperText={amountInput.maximumHint}
            errorText={amountInput.maximumError}
            placeholder={amountInput.placeholder}
            placeholderTextColor="interface.coffeeBrown.56"
            autoFocus
            testID={getTestID('amountInput')}
          />
        </VStack>
      )}
      <HStack justifyContent="space-between" space="4">
        <Text color="secondary_1" testID={getTestID('depositTime')}>
          {funding.depositTime}
        </Text>
        <Text variant="labelMd" testID={getTestID('depositTimeValue')}>
          {funding.period}
        </Text>
      </HStack>
    </VStack>
  );
}
