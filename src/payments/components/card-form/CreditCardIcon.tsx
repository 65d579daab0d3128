/*
 * Shows the icon of a card's brand, hidden from accessibility tools, or nothing when the brand has
 * none here.
 */
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import { Icon } from '@/universal-components';
import type { IconVariant } from '@/universal-components/theme/looks/iconLook';

const VARIANTS: Partial<Record<string, IconVariant>> = {
  AMEX: 'amex',
  DISCOVER: 'discover',
  DINERS_CLUB: 'diners',
  JCB: 'jcb',
  MASTERCARD: 'mastercard',
  VISA: 'visa',
};

export function CreditCardIcon({ cardType }: { cardType: string }) {
  // The keys must match `cardType` exactly, capitals included: 'VISA' gives `card-icon-visa`,
  // while 'visa' finds no entry.
  const variant = VARIANTS[cardType];
  return variant ? (
    <Icon variant={variant} size="8" testID={`card-icon-${variant}`} {...hiddenAccessibilityPlatformProps} />
  ) : null;
}
