/*
 * Draws the tip choices as a horizontal group of radio options and writes the pick to the order
 * context. Whether the numbers mean percent or dollars decides the list of values, their labels
 * and the way a pick is stored. A percentage goes straight to updateTipAmount, while a dollar
 * value goes through the parent's onTipAmountChange. The parent also owns the typed text and its
 * error, which each pick clears.
 */
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import Styles from '@/ui/legacy-styles/styles';
import { Currency } from '@/ui/money/Currency';
import { Pressable, ScrollView, Text } from '@/universal-components';
import { TipAmounts } from '../../model/tips';
import { DEFAULT_TIP_AMOUNT } from '../../model/typedTip';
import { useOrderContext } from '../../orderContext';
import { cartTotalsTheme } from '../totals/rows';

/**
 * Taps get through while the keyboard is up, so a guest who is typing a tip can switch with one
 * press. The content may grow to the full width, which lets the options share the space when they
 * are narrower than the strip.
 */
const Strip = ScrollView.withConfig({
  horizontal: true,
  keyboardShouldPersistTaps: 'always',
  showsHorizontalScrollIndicator: false,
  contentContainerStyle: { flexGrow: 1 },
  width: 'full',
  flexGrow: 0,
  borderWidth: 2,
  borderColor: Styles.color.grey.three,
  borderRadius: Styles.borderRadius,
  bg: 'token.background-default',
});

const labelColor = (isSelected: boolean) =>
  isSelected ? Styles.color.white : cartTotalsTheme.tipSelectorLabelColor;

const Label = ({ isSelected, children }: { isSelected: boolean; children: string }) => (
  <Text fontWeight="bold" textAlign="center" color={labelColor(isSelected)}>
    {children}
  </Text>
);

interface OptionProps {
  /**
   * Read out by a screen reader in place of the children.
   */
  label: string;
  isSelected: boolean;
  isDisabled?: boolean;
  isLast?: boolean;
  onPress: () => void;
  children: ReactNode;
}

const Option = ({ label, isSelected, isDisabled, isLast, onPress, children }: OptionProps) => (
  <Pressable
    role="radio"
    accessibilityLabel={label}
    aria-checked={isSelected}
    disabled={isDisabled}
    onPress={onPress}
    flexGrow={1}
    minHeight={44}
    px="1"
    py="$2.5"
    alignItems="center"
    justifyContent="center"
    borderRightWidth={isLast ? 0 : 1}
    borderColor={Styles.color.grey.three}
    bg={isSelected ? cartTotalsTheme.tipSelectionBackground : 'token.background-default'}
  >
    {children}
  </Pressable>
);

interface TipOptionsProps {
  subTotalCents: number;
  otherDiscountAmount: number;
  /** If left out, the order's subtotal decides. */
  showTipPercentage?: boolean;
  isDisabled?: boolean;
  /** Sets a fixed tip, in dollars. */
  onTipAmountChange: (dollars: string) => void;
  setErrorString: (message: string) => void;
  setCustomTipString: (text: string) => void;
}

/** Three usual tips, and "Other". */
export function TipOptions({
  subTotalCents,
  otherDiscountAmount,
  showTipPercentage,
  isDisabled,
  onTipAmountChange,
  setErrorString,
  setCustomTipString,
}: TipOptionsProps) {
  const { formatMessage, formatNumber } = useIntl();
  const { tipSelection, setTipSelection, updateTipAmount, shouldShowTipPercentage } = useOrderContext();
  // The two amounts are added, so a subtotal of 900 with a discount of 100 is judged as 1000. An
  // explicit false from the parent is kept, as ?? replaces just null and undefined.
  const isPercent = showTipPercentage ?? shouldShowTipPercentage(subTotalCents + otherDiscountAmount);
  const values = isPercent ? TipAmounts.PERCENT_AMOUNTS : TipAmounts.DOLLAR_AMOUNTS;
  const { isOtherSelected, percentAmount, dollarAmount } = tipSelection;
  const current = isPercent ? percentAmount : dollarAmount;

  // The updates start from the last selection, so the percent and dollar picks both survive while
  // the other kind or "Other" is in use.
  function choose(value: number | 'other') {
    if (value === 'other') {
      setTipSelection((last) => ({ ...last, isOtherSelected: true, otherAmount: 0 }));
      onTipAmountChange(DEFAULT_TIP_AMOUNT);
    } else if (isPercent) {
      setTipSelection((last) => ({ ...last, isOtherSelected: false, percentAmount: value }));
      updateTipAmount({ subTotalCents, otherDiscountAmount, newTipOption: 'percent', newTipAmount: value });
    } else {
      setTipSelection((last) => ({ ...last, isOtherSelected: false, dollarAmount: value }));
      onTipAmountChange(String(value));
    }
    // This empties the text, currency prefix included, and drops an error left by an earlier typed
    // amount.
    setCustomTipString('');
    setErrorString('');
  }

  return (
    <Strip role="radiogroup" accessibilityLabel={formatMessage({ id: 'selectTipLabel' })}>
      {values.map((value) => {
        // The last percent or dollar pick stays stored while "Other" is selected, so the value
        // alone can't tell which option is on.
        const isSelected = !isOtherSelected && value === current;
        // In percent, a value of 20 is formatted from 0.2 and reads 20%. In dollars, a value of 2
        // becomes 200, as Currency takes cents.
        return (
          <Option
            key={value}
            label={formatMessage({ id: 'tipOptionLabel' }, { value })}
            isSelected={isSelected}
            isDisabled={isDisabled}
            onPress={() => choose(value)}
          >
            {isPercent ? (
              <Label isSelected={isSelected}>{formatNumber(value / 100, { style: 'percent' })}</Label>
            ) : (
              <Currency amount={value * 100} textProps={{ color: labelColor(isSelected) }} />
            )}
          </Option>
        );
      })}
      <Option
        label={formatMessage({ id: 'otherTipLabel' })}
        isSelected={isOtherSelected}
        isDisabled={isDisabled}
        isLast
        onPress={() => choose('other')}
      >
        <Label isSelected={isOtherSelected}>{formatMessage({ id: 'other' })}</Label>
      </Option>
    </Strip>
  );
}
