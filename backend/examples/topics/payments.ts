/*
 * Gives the variables for adding, deleting, merging and reloading payment methods. New cards come
 * from `vaultedCard` and `vaultedMethod`, which first record the card's nonce in the world's
 * vault; the other examples use ids of seeded cards.
 */
import { type Examples, giftCard, usualValues, type Values, visa } from '../town.ts';
import { vaultedCard, vaultedMethod } from '../vaultedCard.ts';

const kelmCard = 'robin-kelm-card';
const billing = { expiryMonth: '01', expiryYear: '40' };

export const examples: Examples = {
  api: {
    AddCreditAccount: ({ world }) => ({
      input: { ...billing, cardType: 'VISA', ...vaultedCard(world), fullName: 'Robin Ames' },
    }),
    AddGiftAccount: () => ({ input: { fundValue: 1000, fdAccountId: visa } }),
    // Must be built for each test: the nonce is random and known only to the vault of the world it
    // was made in.
    addPaymentMethod: ({ world }) => ({ input: vaultedMethod(world) }),
    DeleteAccount: () => ({ input: { accountIdentifier: visa } }),
    DeletePaymentMethod: () => ({ input: { storedPaymentMethodId: visa } }),
    MergePrepaid: () => ({ input: { sourceCardNumber: giftCard } }),
    PrepaidsMerge: () => ({ input: { destinationFdAccountId: kelmCard, sourceCardNumber: giftCard } }),
    // The visa card pays and the prepaid card receives; mixing up the two ids would reverse the
    // reload.
    PrepaidsReload: () => ({ input: { fdAccountId: visa, prepaidFdAccountId: kelmCard, fundValue: 1000 } }),
    ReloadPrepaid: () => ({
      input: {
        amount: 1000,
        currency: 'CAD',
        destinationPaymentMethodId: kelmCard,
        paymentMethod: JSON.stringify({ type: 'scheme', subtype: 'vaulted', storedPaymentMethodId: visa }),
      },
    }),
    async resumeAddPaymentMethod(town) {
      // Starts adding a card that ends in 0051 instead of the default 1111. The `transactionId` in
      // that answer ties the challenge response to it.
      const { addPaymentMethod } = await town.ask('gateway', 'addPaymentMethod', {
        input: vaultedMethod(town.world, '0051'),
      });
      const { transactionId } = addPaymentMethod as Values;
      return { input: { transactionId, challengeResponse: 'yes' } };
    },
    SendGift: ({ world }) => ({
      input: {
        requestId: 'treat',
        cardId: usualValues(world).cardId,
        giftId: 'cold-brew',
        email: 'sam@example.com',
      },
    }),
    UpdateDefaultPaymentMethod: () => ({ input: { storedPaymentMethodId: visa } }),
  },
};
