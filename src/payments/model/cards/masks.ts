import { LOYALTY_PHYSICAL_CARD_NUMBER_LENGTH } from '@/core/constants/appConstants';
import type { MaskEntry } from '@/ui/inputs/mask';

const EN_QUAD = '\u2000';

const digits = (count: number): MaskEntry[] => Array.from({ length: count }, () => /\d/);
const groups = (separator: string, ...sizes: number[]) =>
  sizes.flatMap((size, index) => (index === 0 ? digits(size) : [separator, ...digits(size)]));

const amexNumber = groups(EN_QUAD, 4, 6, 5);
const usualNumber = groups(EN_QUAD, 4, 4, 4, 4);

export const creditCardNumberMask = (text = '') => (/^3[47]/.test(text) ? amexNumber : usualNumber);
export const giftCardNumberMask = groups(' ', 4, 4, 4, 4);

export const phoneNumberMask = ['+', /\d/, ' ', ...groups('-', 3, 3, 4)];
export const loyaltyPhysicalCardNumberMask = digits(LOYALTY_PHYSICAL_CARD_NUMBER_LENGTH);
