/*
 * Shows an amount given in cents as one formatted text, or a placeholder line while it loads. The
 * formatter comes from the UI context, and the finished text doubles as the default accessibility
 * label.
 */
import type { ComponentProps } from 'react';
import { centsToDollarString } from '@/core/money/money';
import { Skeleton, Text } from '@/universal-components';
import { useUIContext } from '../ui-helpers/uiHelperContext';

interface CurrencyProps {
  /** Cents. */
  amount?: number | null;
  prefix?: string;
  suffix?: string;
  hideCurrencySymbol?: boolean;
  isLoading?: boolean;
  /** Decides the weight, whatever `textProps` say. */
  isBold?: boolean;
  textProps?: ComponentProps<typeof Text>;
  testID?: string;
}

/** An amount of money in the currency of the app's region. */
export function Currency({
  amount,
  prefix = '',
  suffix = '',
  hideCurrencySymbol = false,
  isLoading = false,
  isBold = false,
  textProps,
  testID,
}: CurrencyProps) {
  const { formatCurrencyForLocale } = useUIContext();
  if (isLoading) return <Skeleton.Text lines={1} width="10" />;
  const format = hideCurrencySymbol ? centsToDollarString : formatCurrencyForLocale;
  // A missing or null amount is shown as zero, not left blank. The prefix goes before the whole
  // formatted amount, including a currency symbol at its start.
  const text = `${prefix}${format(amount ?? 0)}${suffix}`;
  return (
    <Text
      testID={testID}
      accessibilityLabel={text}
      variant="copyOne"
      {...textProps}
      fontWeight={isBold ? 'bold' : 'normal'}
    >
      {text}
    </Text>
  );
}
export default Currency;
