/*
 * Summarises an order on the confirmation page: its products with quantity, modifiers and price,
 * then any donation note, the total and a link to the receipt. Longer orders start shortened and
 * can be expanded. The currency formatter is taken from context once and passed to each line,
 * while the receipt link goes through the same details flow as the order history.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useComposeDescription } from '@/cart/components/lines/useComposeDescription';
import { MODAL_TYPE } from '@/cart/components/totals/orderDetailsConstants';
import type { DescribedLine } from '@/cart/model/lines/describeEntry';
import { priceForCartEntry } from '@/menu/model/pricing/prices';
import Styles from '@/ui/legacy-styles/styles';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Box, HStack, Pressable, Text } from '@/universal-components';
import { useAccountOrdersFlow } from '../../accessors/useAccountOrdersFlow';
import { Card, CardHeading, CardText, Divider } from '../../components/cardParts';
import { DonationNote } from '../../components/DonationNote';
import { getProducts } from '../../model/orderLines';

const FIRST_LINES = 2;

/**
 * At least 44 by 44, so a single short word is still easy to hit with a finger.
 */
const TextButton = Pressable.withConfig({
  role: 'button',
  minHeight: 44,
  minWidth: 44,
  justifyContent: 'center',
});

interface CartEntryProps {
  cartEntry: DescribedLine;
  formatCurrencyForLocale: (cents: number) => string;
}

export function CartEntry({ cartEntry, formatCurrencyForLocale }: CartEntryProps) {
  const { formatMessage } = useIntl();
  // Asked for as an array, since the parts are spread and joined with line breaks below the
  // quantity.
  const description = useComposeDescription(cartEntry, { includeModifiers: true, returnTypeArray: true });
  // The colon is a message of its own, which lets a locale decide on its spacing.
  const quantity = `${formatMessage({ id: 'quantity' })}${formatMessage({ id: 'colon' })} ${cartEntry.quantity}`;
  return (
    <HStack alignItems="flex-start" mt="3" space="3" testID="order-line">
      <Box flex={1}>
        <CardText bold>{cartEntry.name}</CardText>
        <Text variant="copyTwo">{[quantity, ...description].join('\n')}</Text>
      </Box>
      <CardText>{formatCurrencyForLocale(priceForCartEntry(cartEntry))}</CardText>
    </HStack>
  );
}

interface CartConfirmationProps {
  entries: readonly (DescribedLine & { lineId: string })[];
  /**
   * Null or undefined hides the total, whereas 0 is a number and is shown.
   */
  totalPrice?: number | null;
  orxOrderId: string;
}

/** A short summary of the order, with the way to its receipt. */
export function CartConfirmation({ entries, totalPrice, orxOrderId }: CartConfirmationProps) {
  const { formatMessage } = useIntl();
  const { formatCurrencyForLocale } = useUIContext();
  const { goToDetailsModal } = useAccountOrdersFlow();
  // Products alone count towards the shortening; the donation note further down gets the full
  // entries.
  const lines = getProducts(entries);
  // Evaluated on the first render only. Two products show at once without a button; three show two
  // and the button for more. Expanding is one-way, as nothing sets this back to false.
  const [showsAll, setShowsAll] = useState(lines.length <= FIRST_LINES);
  return (
    <Card pb="3">
      <CardHeading>{formatMessage({ id: 'yourOrder' })}</CardHeading>
      {(showsAll ? lines : lines.slice(0, FIRST_LINES)).map((entry) => (
        <CartEntry cartEntry={entry} formatCurrencyForLocale={formatCurrencyForLocale} key={entry.lineId} />
      ))}
      {!showsAll && (
        <TextButton alignSelf="flex-start" mb="-3" onPress={() => setShowsAll(true)}>
          <CardText underline>{formatMessage({ id: 'more' })}</CardText>
        </TextButton>
      )}
      <DonationNote lines={entries} />
      <Divider />
      {typeof totalPrice === 'number' && (
        <CardText bold testID="order-total" textAlign="right">
          {`${formatMessage({ id: 'total' })}${formatMessage({ id: 'colon' })} ${formatCurrencyForLocale(totalPrice)}`}
        </CardText>
      )}
      <TextButton alignSelf="flex-end" onPress={() => goToDetailsModal(orxOrderId, MODAL_TYPE.SHOW_DETAILS)}>
        <CardText color={Styles.color.red} underline>
          {formatMessage({ id: 'viewReceipt' })}
        </CardText>
      </TextButton>
    </Card>
  );
}
