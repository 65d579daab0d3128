/*
 * Checks the card form's rules on three points: the brand of a typed number against the accepted
 * brands, an address with gaps, and digits in a name.
 */
import { defaultSupportedCardTypes } from '@/core/flags/flagVariations';
import {
  excludeNumeric,
  getSupportedBrands,
  initialCreditCardFormValues,
  mapDeliveryAddressToCreditCardForm,
  onCreditCardFormChange,
} from './cardForm';

// The lower-case 'mc' shows that case doesn't matter. In the last row the brand is still
// recognised as MC, but the number isn't valid.
it.each([
  [defaultSupportedCardTypes, true],
  [['mc'], true],
  [['visa', 'UNIONPAY'], false],
])('with the brands %j, a Mastercard is accepted: %s', (names, isCardNumberValid) => {
  // Starts with an old error, to show that an edit clears it even when the brand isn't accepted.
  const form = [
    initialCreditCardFormValues(),
    { cardNumber: 'wrong' },
    ({ id }: { id: string }) => id,
  ] as const;
  const edited = onCreditCardFormChange(
    'cardNumber',
    '5105 1051 0510 5100',
    ...form,
    getSupportedBrands(names),
  );
  expect(edited.state).toMatchObject({ cardBrand: 'MC', cardNumber: '5105105105105100', isCardNumberValid });
  expect(edited.formErrors.cardNumber).toBe('');
});

it('takes a delivery address with gaps', () => {
  const address = mapDeliveryAddressToCreditCardForm({ addressLine1: '1 Main', addressLine2: null });
  expect(Object.values(address)).toEqual(['1 Main', '', '', '', '']);
});

it('takes the digits out of a name', () => expect(excludeNumeric('Zoë 4 O’Neil2')).toBe('Zoë  O’Neil'));
