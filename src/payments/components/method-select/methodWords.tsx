/*
 * Writes the text of a payment method's row: a bare name, a prepaid balance, or a card's brand,
 * last digits and expiry. `isDisabled` sets the colour of all three, and `fullWidthDescription`
 * arranges the balance and the card, while a bare name has nothing to arrange. Callers pass
 * message ids and amounts in cents, and translation and currency formatting happen here.
 */
import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Box, HStack, Text } from '@/universal-components';
import { type Expiry, formatExpirationDate } from '../../model/cards/cardRules';

// What the row of a method says, in both layers.

export interface Look {
  isDisabled?: boolean;
  /** All on one line; otherwise the expiry or the balance stands on a second one. */
  fullWidthDescription?: boolean;
}

/**
 * An `isDisabled` that is left out counts as enabled.
 */
const colorOf = (isDisabled?: boolean) => (isDisabled ? 'token.text-disabled' : 'token.text-default');

export const MethodType = Text.withConfig({ variant: 'copyOne', m: '0' });
const MethodTypeInnerWrapper = HStack.withConfig({ flexWrap: 'wrap', alignItems: 'center', columnGap: '1' });

export function MethodName({ id, isDisabled }: Look & { id: MessageId }) {
  return <MethodType color={colorOf(isDisabled)}>{useIntl().formatMessage({ id })}</MethodType>;
}

/** `alias` names the kind of card; `balance` is in cents. */
export function BalanceWords({
  alias,
  balance,
  isDisabled,
  fullWidthDescription,
}: Look & { alias: MessageId; balance: number }) {
  const { formatMessage } = useIntl();
  const { formatCurrencyForUser } = useUIContext();
  // One message goes inside another: the card's name is translated first, then placed in the
  // sentence around it.
  const label = formatMessage({ id: 'payWithMyPrepaidCard' }, { cardAlias: formatMessage({ id: alias }) });
  const color = colorOf(isDisabled);
  // On one line the label ends in ' - ' to part it from the amount. Stacked, the dash is dropped
  // and the amount is set in smaller type.
  return (
    <Box flexDirection={fullWidthDescription ? 'row' : 'column'} flexWrap="wrap">
      <MethodType color={color}>{fullWidthDescription ? `${label} - ` : label}</MethodType>
      <MethodType color={color} {...(!fullWidthDescription && { fontSize: 'xs' })}>
        {formatCurrencyForUser(balance)}
      </MethodType>
    </Box>
  );
}

interface CardWordsProps extends Look {
  /**
   * Undefined for a card type without a known brand; the word CARD is shown then.
   */
  brand: string | undefined;
  lastDigits: string;
  expiry: Expiry;
}

export function CardWords({
  brand = 'CARD',
  lastDigits,
  expiry,
  isDisabled,
  fullWidthDescription,
}: CardWordsProps) {
  const { formatMessage } = useIntl();
  const color = colorOf(isDisabled);
  const expiryText = formatExpirationDate(expiry, formatMessage);
  // Built once and placed in one of two spots below: in the wrapping line with the brand and the
  // digits, or beneath that line in smaller type.
  const date = expiryText && (
    <MethodType
      color={color}
      textTransform="capitalize"
      testID="payment-method-expirationDate"
      {...(!fullWidthDescription && { fontSize: 'xs' })}
    >
      {expiryText}
    </MethodType>
  );
  // The words before the digits are lower-cased because they follow the brand in the same phrase.
  return (
    <Box>
      <MethodTypeInnerWrapper>
        <MethodType color={color} testID="payment-method-card">
          {brand.replace('_', ' ')}
        </MethodType>
        <MethodType color={color}>
          {`${formatMessage({ id: 'endsIn' }).toLowerCase()} ${lastDigits}`}
        </MethodType>
        {fullWidthDescription && date}
      </MethodTypeInnerWrapper>
      {!fullWidthDescription && date}
    </Box>
  );
}
