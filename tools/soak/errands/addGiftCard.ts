import { signIn } from '../../../tests/browser/support/signIn.ts';
import { type Errand, TRY_AGAIN } from '../errand.ts';
import { button, byId } from '../screen.ts';
import { amount, orInFrench, says } from '../words.ts';

/** It holds $25. */
const GIFT_CARD = '6006000000000013';

const isPreview = says('New balance');
const isEmpty = says(/no money left on this card/);
/** It was added, although the guest wasn't told. */
const isOwnCard = says(/number of your own KelmCard/);

/** The guest was given a KelmCard. Camille has none yet, and makes it hers. Robin moves its money onto her own. */
export const addGiftCard: Errand = {
  keyRequests: ['PrepaidsMerge', 'PrepaidsMerge', 'UserAccounts'],
  length: 4,
  async prepare({ page, backend, random }) {
    const email = random.pick(['camille@example.com', 'robin@example.com']);
    const { wallet } = await signIn(page, backend, email);
    const cents = () => wallet.kelmCards.map(({ balance }) => balance);
    const expected = [2500 + (cents()[0] ?? 0)];
    // The picture of the card writes the cents apart.
    const isOnCard = new RegExp(`^${expected[0] / 100}\\n+00$`, 'm');
    return {
      entry: '/account/payments',
      moves: [
        TRY_AGAIN,
        // An unanswered try may have emptied it. Then the KelmCard tells.
        { on: byId('back-button'), when: isEmpty },
        { on: byId('add-giftcard-input', '[value=""]'), act: (field) => field.fill(GIFT_CARD) },
        { on: byId('add-giftcard') },
        { on: button('Add a gift card') },
        { on: byId('add-new-kelm-card') },
        { on: byId('transfer-confirm') },
        { on: byId('transfer-card-number', '[value=""]'), act: (field) => field.fill(GIFT_CARD) },
        { on: byId('transfer-card-pin', '[value=""]'), act: (field) => field.fill('1234') },
        { on: byId('transfer-review') },
        { on: byId('transfer-balance') },
        { on: byId('manage-kelm-card') },
      ],
      showsSuccess: (text) =>
        isOwnCard(text) || isOnCard.test(text) || (amount(expected[0]).test(text) && !isPreview(text)),
      failure: orInFrench(/couldn’t use this gift card/),
      isBooked: () => cents()[0] === expected[0],
      books: () => ({ KelmCards: [cents(), expected] }),
      secrets: [GIFT_CARD],
    };
  },
};
