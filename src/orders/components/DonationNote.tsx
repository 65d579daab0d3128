/*
 * Adds up the donations among an order's lines and writes the sum as one labelled amount in the
 * current currency format.
 */
import { useIntl } from 'react-intl';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Text } from '@/universal-components';
import { sumDonations } from '../model/orderLines';

/** A donation stands apart from the products whose total it raises. */
export function DonationNote({ lines }: { lines: Parameters<typeof sumDonations>[0] }) {
  const { formatMessage } = useIntl();
  const { formatCurrencyForLocale } = useUIContext();
  const donated = sumDonations(lines);
  // Without donations the note disappears, rather than showing a zero amount.
  if (donated === 0) return null;
  return (
    <Text variant="copyTwo">
      {`${formatMessage({ id: 'donation' })}${formatMessage({ id: 'colon' })} ${formatCurrencyForLocale(donated)}`}
    </Text>
  );
}
