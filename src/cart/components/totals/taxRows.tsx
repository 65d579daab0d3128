/*
 * Shows the tax line of the totals, either as an amount or as a text that puts it off to the next
 * step. Both rows render nothing in the GB region. They share the test ID totalTax, so a test
 * finds whichever one is on screen.
 */
import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { REGIONS } from '@/core/locale/localeTables';
import { Text } from '@/universal-components';
import { AmountRow, Total, TotalLabel, TotalsRow } from './rows';

/** British prices hold their tax. */
const useShowsTax = () => useLocale().region !== REGIONS.GB;

export function TaxesRow({ taxCents, isLoading }: { taxCents?: number | null; isLoading?: boolean }) {
  const { formatMessage } = useIntl();
  if (!useShowsTax()) return null;
  return (
    <AmountRow
      amount={taxCents}
      isLoading={isLoading}
      label={formatMessage({ id: 'tax' })}
      testID="totalTax"
    />
  );
}

export function TaxesAndFeesNextStep() {
  const { formatMessage } = useIntl();
  if (!useShowsTax()) return null;
  return (
    <TotalsRow>
      <TotalLabel>{formatMessage({ id: 'taxesAndFees' })}</TotalLabel>
      <Total testID="totalTax">
        <Text variant="copyOne">{formatMessage({ id: 'taxesAndFeesNextStep' })}</Text>
      </Total>
    </TotalsRow>
  );
}
