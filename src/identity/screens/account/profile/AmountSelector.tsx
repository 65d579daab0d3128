/*
 * Shows amounts of cents as a row of radio buttons and reports the one pressed. `RadioSelect`
 * works with strings, so the cents go in through `String` and come back through `Number`. The
 * selection belongs to the caller, who passes it in again as `selectedValue`.
 */
import { memo, useMemo } from 'react';
import { useIntl } from 'react-intl';
import { getCountryAndCurrencyCodes, ISOs } from '@/core/locale/countryCodes';
import { centsToDollars } from '@/core/money/money';
import { debounce, getTestID } from '@/core/utils/general';
import noop from '@/core/utils/noop';
import { RadioSelect } from '@/vq-design-system/src';

export const DEFAULT_PREPAID_RELOAD_AMOUNTS = [500, 1000, 2500, 5000];
const DEFAULT_CURRENCY_PRECISION = 2;
const DEBOUNCE_MS = 200;

/** Amounts are cents. */
interface AmountSelectorProps {
  amounts?: readonly number[];
  selectedValue?: number;
  isoCountryCode?: string;
  precision?: number;
  onChange?: (amount: number) => void;
  shouldDebounce?: boolean;
}

export const AmountSelector = memo(function AmountSelector({
  amounts = DEFAULT_PREPAID_RELOAD_AMOUNTS,
  selectedValue,
  isoCountryCode,
  precision = DEFAULT_CURRENCY_PRECISION,
  onChange = noop,
  shouldDebounce = false,
}: AmountSelectorProps) {
  const { formatNumber } = useIntl();
  // The debounced function holds the timer, so it has to survive renders for quick presses to
  // merge into one report. A caller that debounces should therefore pass a stable `onChange`.
  const report = useMemo(
    () => (shouldDebounce ? debounce(onChange, DEBOUNCE_MS) : onChange),
    [onChange, shouldDebounce],
  );
  // Equal minimum and maximum digits fix the length: 2500 cents read as $25.00 with precision 2
  // and as $25 with precision 0.
  const format = {
    style: 'currency',
    currency: getCountryAndCurrencyCodes(isoCountryCode ?? ISOs.CAN).currencyCode,
    currencyDisplay: 'narrowSymbol',
    minimumFractionDigits: precision,
    maximumFractionDigits: precision,
  } as const;
  return (
    <RadioSelect
      size="large"
      itemsPerRow={4}
      selectedValue={String(selectedValue ?? DEFAULT_PREPAID_RELOAD_AMOUNTS[0])}
      onChange={(value) => report(Number(value))}
      testID={getTestID('profile-amount-selector')}
    >
      {amounts.map((amount) => (
        <RadioSelect.Item key={amount} value={String(amount)} testID={getTestID(String(amount))}>
          {formatNumber(centsToDollars(amount), format)}
        </RadioSelect.Item>
      ))}
    </RadioSelect>
  );
});
