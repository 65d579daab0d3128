/*
 * Checks which payment methods count as valid, which one is the default and how the chosen one is
 * set apart from the rest.
 */
import { applePayCardDetails, type PaymentMethod } from '@/payments/model/paymentMethod';
import { getDefaultPaymentMethodId, getSortedValidPaymentMethods } from './scanAndPayMethods';

describe('the methods of scan and pay', () => {
  const kelmCard: PaymentMethod = { accountIdentifier: 'kelm', prepaid: { currentBalance: 0 } };
  const unvaulted: PaymentMethod = { accountIdentifier: 'old', credit: { cardType: 'VISA' } };
  const vaulted = { ...unvaulted, accountIdentifier: 'visa', chaseProfileId: 'profile' };
  // Only kelmCard and vaulted are valid here: a phone wallet fails even with a profile id, and
  // unvaulted has no profile id.
  const paymentMethods = [
    { ...applePayCardDetails, chaseProfileId: 'profile' },
    kelmCard,
    vaulted,
    unvaulted,
  ];

  // The vaulted card wins although the KelmCard stands before it, and a balance of 0 doesn't rule
  // the KelmCard out.
  it.each([
    [paymentMethods, 'visa'],
    [[unvaulted, kelmCard], 'kelm'],
    [[unvaulted], ''],
  ])('prefers a vaulted card to the KelmCard (%#)', (methods, id) => {
    expect(getDefaultPaymentMethodId(methods)).toBe(id);
  });

  // A chosen method is returned even if it isn't valid, but an id that matches nothing gives
  // undefined.
  it.each([
    ['visa', vaulted, [kelmCard]],
    ['old', unvaulted, [kelmCard, vaulted]],
    ['deleted', undefined, [kelmCard, vaulted]],
  ])('sets %s apart from the valid others', (id, selectedPaymentMethod, nonSelectedPaymentMethods) => {
    expect(getSortedValidPaymentMethods({ paymentMethods, selectedPaymentMethodId: id })).toEqual({
      selectedPaymentMethod,
      nonSelectedPaymentMethods,
    });
  });
});
