/*
 * Maps card brands and wallet types to icons and names for the method rows and the card form.
 * CreditBrandIcon picks from the two icon maps and falls back to a plain card.
 */
import type { CardBrand } from '@/api/gateway/enums';
import { Icon } from '@/universal-components';
import type { IconVariant } from '@/universal-components/theme/looks/iconLook';
import {
  StyledAddNewCreditCardIcon,
  StyledAddPaymentMethodIcon,
} from '../../components/method-select/selectParts';

interface Picture {
  variant: IconVariant;
  title?: string;
}

/**
 * A full Record: a brand added to CardBrand fails to compile until it has a picture.
 */
export const cardBrandToIcon: Record<CardBrand, Picture> = {
  AMEX: { variant: 'amex', title: 'Amex' },
  DINERS_CLUB: { variant: 'diners', title: 'Diners Club' },
  DISCOVER: { variant: 'discover', title: 'Discover' },
  JCB: { variant: 'jcb', title: 'JCB' },
  MC: { variant: 'mastercard', title: 'Mastercard' },
  VISA: { variant: 'visa', title: 'Visa' },
};

export const cardBrandToNameMapping: Record<CardBrand, string> = {
  AMEX: 'AMEX',
  DINERS_CLUB: 'DINERS CLUB',
  DISCOVER: 'DISCOVER',
  JCB: 'JCB',
  MC: 'MASTERCARD',
  VISA: 'VISA',
};

/**
 * Keyed by any string, so a lookup can miss, and callers must handle undefined.
 */
export const nativeTypeToIcon: Partial<Record<string, Picture>> = {
  APPLE_PAY: { variant: 'applepay', title: 'Apple Pay' },
  GOOGLE_PAY: { variant: 'googlePay', title: 'Google Pay' },
};

export const StyledAddCreditCardIcon = StyledAddNewCreditCardIcon;
export const StyledGenericPaymentMethodIcon = StyledAddPaymentMethodIcon;
export const PrepaidIcon = () => <Icon variant="zmrGiftCard" size="8" />;

/**
 * The brand wins over the type. VISA gives the Visa icon, no brand with APPLE_PAY gives Apple Pay,
 * and neither gives the plain card.
 */
export function CreditBrandIcon({ brand, type = '' }: { brand?: CardBrand; type?: string }) {
  const picture = brand ? cardBrandToIcon[brand] : nativeTypeToIcon[type];
  return picture ? <Icon {...picture} size="9" /> : <StyledAddCreditCardIcon />;
}
