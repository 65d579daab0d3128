import { useIntl } from 'react-intl';
import { centsToDollarString } from '@/core/money/money';
import { PREPAID_RELOAD_AMOUNTS } from '@/payments/model/reload';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { ToggleButtonGroup } from '@/universal-components';

/** Amounts are cents. */
interface ReloadAmountButtonGroupProps {
  currentValue: number;
  onChangeValue?: (amount: number) => void;
  amounts?: readonly number[];
}

export function ReloadAmountButtonGroup({
  currentValue,
  onChangeValue,
  amounts = PREPAID_RELOAD_AMOUNTS,
}: ReloadAmountButtonGroupProps) {
  const { formatMessage } = useIntl();
  const { currencyIsSuffix, formatCurrencyForUser } = useUIContext();
  const options = amounts.map((amount) => {
    const dollars = centsToDollarString(amount, 0);
    return {
      value: String(amount),
      label: currencyIsSuffix ? `${dollars}\u00a0$` : `$${dollars}`,
      accessibilityLabel: formatMessage(
        { id: 'reloadCardWithAmount' },
        { amount: formatCurrencyForUser(amount) },
      ),
    };
  });
  return (
    <ToggleButtonGroup
      options={options}
      value={String(currentValue)}
      onChangeValue={(value) => onChangeValue?.(Number.parseInt(value, 10))}
      accessibilityHint={formatMessage({ id: 'loadKelmCard' })}
      accessibilityLabel={formatMessage({ id: 'reloadAmountChoice' })}
    />
  );
}
