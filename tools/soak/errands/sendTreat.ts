/*
 * Sends a drink to a friend's email address and pays with points. The server's outbox shows
 * whether the gift went out, and the loyalty card what it cost, so a gift without payment and a
 * payment without a gift both stand out in the books.
 */
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { type Errand, TRY_AGAIN } from '../errand.ts';
import { button, byId } from '../screen.ts';
import { orInFrench, says } from '../words.ts';

const POINTS = 200;
const SAM = 'sam@example.com';

const isSent = says(/^Your gift is on its way$|^\{gift\} was sent/m);
const isInDoubt = says(/^We couldn’t confirm that \{gift\}/m);

/** A cold brew for a friend, paid with points. */
export const sendTreat: Errand = {
  keyRequests: ['SendGift', 'SendGift', 'GetLoyaltyCardDetails'],
  length: 4,
  async prepare({ page, backend }) {
    const { loyaltyCard } = await signIn(page, backend);
    // Keeps the number from before the gift, while loyaltyCard.points goes on changing.
    const { points } = loyaltyCard;
    const treats = () => backend.world.outbox.messages.filter(({ to }) => to === SAM).length;
    return {
      entry: '/gift',
      moves: [
        TRY_AGAIN,
        { on: { selector: '[role="radio"][aria-checked="false"]', name: /cold brew|infusé à froid/ } },
        { on: byId('gift-email', '[value=""]'), act: (field) => field.fill(SAM) },
        { on: button('Okay') },
        { on: byId('send-gift') },
        { on: button('Send a treat') },
      ],
      // A screen that voices doubt about the gift doesn't count, even if it also says that a gift
      // was sent.
      showsSuccess: (text) => isSent(text) && !isInDoubt(text),
      failure: orInFrench(/couldn’t send \{gift\}/),
      isBooked: () => treats() > 0,
      // Two gifts would give 2 against 1, and 400 points against 200.
      books: () => ({ treats: [treats(), 1], points: [points - loyaltyCard.points, POINTS] }),
    };
  },
};
