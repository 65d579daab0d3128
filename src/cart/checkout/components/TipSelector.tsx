/*
 * Lets the guest pick a preset tip or type one. The selection lives in the order context, with
 * only the raw text of the field kept here. Each choice does three things: it records the
 * selection, passes the new tip on with the order's base amounts, and tells the parent whether the
 * entry is valid. Presets are percentages or whole dollars, depending on a prop, while a typed tip
 * is in dollars either way.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { TextInput } from '@/ui/inputs/TextInput';
import Styles from '@/ui/legacy-styles/styles';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Box, HStack, Pressable, Text } from '@/universal-components';
import { cartTotalsTheme } from '../../components/totals/rows';
import { TipAmounts } from '../../model/tips';
import { useOrderContext } from '../../orderContext';
import { parseTip } from '../model/tipEntry';

const Strip = HStack.withConfig({
  width: 'full',
  borderWidth: 2,
  borderColor: Styles.color.grey.three,
  borderRadius: Styles.borderRadius,
  bg: 'token.background-default',
  overflow: 'hidden',
});

interface TipOptionProps {
  label: string;
  isSelected: boolean;
  isLast?: boolean;
  isDisabled?: boolean;
  onPress: () => void;
}

/**
 * One segment of the strip, announced as a radio button. Each draws the divider on its right, so
 * the last must leave it out or it would double the strip's border.
 */
const TipOption = ({ label, isSelected, isLast, isDisabled, onPress }: TipOptionProps) => (
  <Pressable
    role="radio"
    aria-checked={isSelected}
    disabled={isDisabled}
    onPress={onPress}
    flex={1}
    minHeight={44}
    p="$2.5"
    justifyContent="center"
    borderRightWidth={isLast ? 0 : 1}
    borderRightColor={isLast ? 'transparent' : Styles.color.grey.three}
    bg={isSelected ? cartTotalsTheme.tipSelectionBackground : 'token.background-default'}
  >
    <Text
      fontWeight="bold"
      textAlign="center"
      color={isSelected ? Styles.color.white : cartTotalsTheme.tipSelectorLabelColor}
    >
      {label}
    </Text>
  </Pressable>
);

interface TipSelectorProps {
  subTotalCents: number;
  otherDiscountAmount: number;
  showTipPercentage: boolean;
  isDisabled?: boolean;
  /** Says whether the field holds something that is no tip. */
  onInvalidChange?: (isInvalid: boolean) => void;
}

/**
 * What remains in base is the subtotal and the discount, which are spread into each tip update. A
 * prop added to the interface ends up there too unless it is taken out here.
 */
export function TipSelector({ showTipPercentage, isDisabled, onInvalidChange, ...base }: TipSelectorProps) {
  const { formatMessage, formatNumber } = useIntl();
  const { formatCurrencyForLocale } = useUIContext();
  const { tipSelection, setTipSelection, updateTipAmount } = useOrderContext();
  const { isOtherSelected, otherAmount } = tipSelection;
  // Starts from the stored amount, so a typed tip survives leaving the page: 5 becomes "5", while
  // 0 gives an empty field instead of a zero. From then on it holds the text exactly as typed,
  // which a number couldn't do for an entry like "2.".
  const [typed, setTyped] = useState(otherAmount ? String(otherAmount) : '');

  // Percent and dollar presets are stored under separate keys, so a number chosen in one mode
  // isn't taken for a choice in the other.
  const kind = showTipPercentage ? 'percentAmount' : 'dollarAmount';
  const amounts: readonly number[] = showTipPercentage
    ? TipAmounts.PERCENT_AMOUNTS
    : TipAmounts.DOLLAR_AMOUNTS;
  // The percent style multiplies by 100, so the amount is divided first: 15 becomes 0.15 and reads
  // as 15%.
  const describe = (amount: number) =>
    showTipPercentage
      ? formatNumber(amount / 100, { style: 'percent' })
      : formatMessage({ id: 'wholeDollars' }, { dollars: amount });

  function choose(amount: number) {
    // The spread keeps otherAmount, so choosing a preset doesn't discard the typed tip.
    setTipSelection({ ...tipSelection, [kind]: amount, isOtherSelected: false });
    updateTipAmount({
      ...base,
      newTipOption: showTipPercentage ? 'percent' : 'dollar',
      newTipAmount: amount,
    });
    // A preset is valid by definition, so this clears a complaint left by the text field, which is
    // now hidden.
    onInvalidChange?.(false);
  }

  // Runs on each keystroke, and also when the last option is pressed. That press passes the text
  // already held, so an earlier entry takes effect again without being retyped.
  function type(text: string) {
    const dollars = parseTip(text);
    setTyped(text);
    // Text that isn't a tip counts as 0 here and in the update below, so the total never keeps a
    // previous tip beside a rejected entry. The invalid flag is what tells this 0 from a real one.
    setTipSelection({ ...tipSelection, otherAmount: dollars ?? 0, isOtherSelected: true });
    updateTipAmount({ ...base, newTipOption: 'dollar', newTipAmount: dollars ?? 0 });
    onInvalidChange?.(dollars === undefined);
  }

  // Only used in the error message, so that the guest sees the limit in their own currency format.
  const max = formatCurrencyForLocale(TipAmounts.MAX_AMOUNT);
  // A preset is marked only while the other option is off, because its stored amount stays behind
  // when the guest switches to typing. The error is worked out from the text on each render, so it
  // is also there when the field opens with an entry that doesn't parse.
  return (
    <Box gap="3">
      <Strip role="radiogroup" accessibilityLabel={formatMessage({ id: 'tip' })}>
        {amounts.map((amount) => (
          <TipOption
            key={amount}
            label={describe(amount)}
            isSelected={!isOtherSelected && tipSelection[kind] === amount}
            isDisabled={isDisabled}
            onPress={() => choose(amount)}
          />
        ))}
        <TipOption
          isLast
          label={formatMessage({ id: 'tipOther' })}
          isSelected={isOtherSelected}
          isDisabled={isDisabled}
          onPress={() => type(typed)}
        />
      </Strip>
      {isOtherSelected && (
        <TextInput
          label={formatMessage({ id: 'tipOtherLabel' })}
          value={typed}
          onChangeText={type}
          isDisabled={isDisabled}
          keyboardType="decimal-pad"
          errorMessage={
            parseTip(typed) === undefined ? formatMessage({ id: 'tipOutOfRange' }, { max }) : undefined
          }
          testID="tip-other-amount"
        />
      )}
    </Box>
  );
}
