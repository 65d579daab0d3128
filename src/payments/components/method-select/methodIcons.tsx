/*
 * Turns a payment method into its picture. Prepaid and cash have icons of their own, while cards,
 * wallets and PayPal share a table keyed by card type. A type that the table lacks gets a plain
 * grey box, so the text beside it stays aligned.
 */
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import Styles from '@/ui/legacy-styles/styles';
import { Box, Center, Icon } from '@/universal-components';
import type { IconVariant } from '@/universal-components/theme/looks/iconLook';
import type { PaymentMethod } from '../../model/paymentMethod';

/**
 * Keys must match exactly: 'VISA' finds its icon and 'visa' doesn't. `Partial` makes the result of
 * a lookup possibly undefined, so the type checker insists on the fallback below.
 */
const CARD_ICONS: Partial<Record<string, { variant: IconVariant; title: string }>> = {
  VISA: { variant: 'visa', title: 'Visa' },
  MASTERCARD: { variant: 'mastercard', title: 'Mastercard' },
  AMEX: { variant: 'amex', title: 'Amex' },
  DISCOVER: { variant: 'discover', title: 'Discover' },
  APPLE_PAY: { variant: 'applepay', title: 'Apple Pay' },
  GOOGLE_PAY: { variant: 'googlePay', title: 'Google Pay' },
  PAYPAL: { variant: 'paypal', title: 'PayPal' },
};

export function cardIconRenderer(cardType: string) {
  const icon = CARD_ICONS[cardType];
  return icon ? <Icon {...icon} size="9" /> : <Box width="6" height="5" bg={Styles.color.grey.four} />;
}

export const PrepaidMethodIcon = () => <Icon variant="vqKelmsCard" color={Styles.color.primary} size="9" />;

/**
 * The first kind that matches decides, in the order prepaid, cash, PayPal, card.
 */
function pickIcon({ prepaid, cash, paypal, credit }: PaymentMethod) {
  if (prepaid) return <PrepaidMethodIcon />;
  if (cash) return <Icon variant="cash" size="7" />;
  // PayPal is an account and not a card type, so it is given a key of the table here.
  return cardIconRenderer(paypal ? 'PAYPAL' : (credit?.cardType ?? ''));
}

/** Decoration: the row's text names the method. */
export const MethodIcon = ({ method }: { method: PaymentMethod }) => (
  <Center width="9" {...hiddenAccessibilityPlatformProps}>
    {pickIcon(method)}
  </Center>
);
