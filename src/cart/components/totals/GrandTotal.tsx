/*
 * Shows the order's total with the tip that is chosen now, even if the order was priced with
 * another one.
 */
import { useIntl } from 'react-intl';
import { Currency } from '@/ui/money/Currency';
import { CurrencyLineSkeleton, GrandTotalLabel, TotalsRow } from './rows';

interface GrandTotalProps {
  cart?: { totalCents?: number | null } | null;
  /** The tip that the order was priced with, which its total holds already. */
  serverOrderTip: number;
  tipAmount?: number | null;
  isLoading?: boolean;
}

export function GrandTotal({ cart, serverOrderTip, tipAmount, isLoading }: GrandTotalProps) {
  const { formatMessage } = useIntl();
  // The old tip is taken out before the new one goes in: 1500 with a server tip of 200 and a
  // chosen tip of 300 gives 1600. A missing total or chosen tip counts as 0.
  return (
    <TotalsRow mt="$4">
      {isLoading ? (
        <CurrencyLineSkeleton />
      ) : (
        <>
          <GrandTotalLabel>{`${formatMessage({ id: 'total' })}* `}</GrandTotalLabel>
          <Currency
            amount={(cart?.totalCents ?? 0) - serverOrderTip + (tipAmount ?? 0)}
            isBold
            testID="grand-total"
            textProps={{ color: 'token.text-default', fontSize: 'lg' }}
          />
        </>
      )}
    </TotalsRow>
  );
}
