import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import { Currency } from '@/ui/money/Currency';
import { Box, HStack, Text } from '@/universal-components';
import { formatExpirationDate } from '../../model/cards/cardRules';
import { mapPaymentMethodCardTypes } from '../../model/cards/processorTables';
import {
  CARD_ALIAS_TRANSLATION_ID,
  getBalanceFromPaymentMethods,
  isApplePay,
  isGooglePay,
  type PaymentMethod,
} from '../../model/paymentMethod';

interface Look {
  isDisabled?: boolean;
  /** All on one line; otherwise the expiry or the balance stands on a second one. */
  fullWidthDescription?: boolean;
}
type MethodProps = Look & { method: PaymentMethod };

const colorOf = (isDisabled?: boolean) => (isDisabled ? 'token.text-disabled' : 'token.text-default');

export const MethodType = Text.withConfig({ variant: 'copyOne', m: '0' });
const MethodTypeInnerWrapper = HStack.withConfig({ flexWrap: 'wrap', alignItems: 'center', columnGap: '2' });

function Name({ id, isDisabled }: Look & { id: MessageId }) {
  return <MethodType color={colorOf(isDisabled)}>{useIntl().formatMessage({ id })}</MethodType>;
}

export const CashMethod = (look: Look) => <Name {...look} id="payWithCash" />;
export const PayPalMethod = (look: Look) => <Name {...look} id="payWithPayPal" />;

export function PrepaidMethodBalance({ method, isDisabled, fullWidthDescription = true }: MethodProps) {
  const { formatMessage } = useIntl();
  const cardAlias = formatMessage({ id: CARD_ALIAS_TRANSLATION_ID });
  const label = formatMessage({ id: 'payWithMyPrepaidCard' }, { cardAlias });
  const color = colorOf(isDisabled);
  return (
    <Box flexDirection={fullWidthDescription ? 'row' : 'column'} flexWrap="wrap">
      <MethodType color={color}>{fullWidthDescription ? `${label} - ` : label}</MethodType>
      <Currency
        amount={getBalanceFromPaymentMethods(method)}
        textProps={{ m: '0', color, ...(!fullWidthDescription && { fontSize: 'xs' }) }}
      />
    </Box>
  );
}

/** The words of a method's row. */
export function RenderMethodType({ method, ...look }: MethodProps) {
  const { formatMessage } = useIntl();
  const { credit, prepaid, cash, paypal } = method;
  if (!credit) {
    if (prepaid) return <PrepaidMethodBalance method={method} {...look} />;
    if (cash) return <CashMethod {...look} />;
    return paypal ? <PayPalMethod {...look} /> : null;
  }
  if (isApplePay(credit.cardType)) return <Name {...look} id="applePay" />;
  if (isGooglePay(credit.cardType)) return <Name {...look} id="googlePay" />;

  const color = colorOf(look.isDisabled);
  const expiryText = formatExpirationDate(credit, formatMessage);
  const expiry = expiryText && (
    <MethodType
      color={color}
      textTransform="capitalize"
      testID="payment-method-expirationDate"
      {...(!look.fullWidthDescription && { fontSize: 'xs' })}
    >
      {expiryText}
    </MethodType>
  );
  return (
    <Box>
      <MethodTypeInnerWrapper>
        <MethodType color={color} testID="payment-method-card">
          {mapPaymentMethodCardTypes(credit.cardType) ?? 'CARD'}
        </MethodType>
        <MethodType color={color} textTransform="capitalize">
          {`${formatMessage({ id: 'endsIn' }).toLowerCase()} ${credit.alias ?? ''}`}
        </MethodType>
        {look.fullWidthDescription && expiry}
      </MethodTypeInnerWrapper>
      {!look.fullWidthDescription && expiry}
    </Box>
  );
}
