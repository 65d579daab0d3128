import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { defaultPaymentFieldVariation } from '@/core/flags/flagVariations';
import type { PaymentFieldVariations } from '../model/cards/cardForm';

/** Which fields the card form asks for. */
export const usePaymentFieldVariations = (): PaymentFieldVariations =>
  useFlag(LaunchDarklyFlag.PAYMENT_FIELD_VARIATIONS) || defaultPaymentFieldVariation;
