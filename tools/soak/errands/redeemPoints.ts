/*
 * Trades loyalty points for a credit on the card's statement. The points live on the loyalty card
 * and the debt in the bank's ledger, so the books check the two separately, each against its value
 * before the first move.
 */
import { bankOf } from '../../../backend/financial/frame/bank.ts';
import { SEEDED_PASSWORD } from '../../../backend/financial/members/seededGuests.ts';
import { signIn } from '../../../tests/browser/support/signIn.ts';
import { ENTER_PASSWORD, type Errand, TRY_AGAIN } from '../errand.ts';
import { button } from '../screen.ts';
import { orInFrench, says } from '../words.ts';

/**
 * Points and cents happen to be the same number here, but they measure different things and are
 * compared with different stores.
 */
const POINTS = 1000;
const CENTS = 1000;

const isCredited = says(/has been credited to your card/);

/** 1,000 of Robin's 2,240 points, for $10 off what is owed on the credit card. */
export const redeemPoints: Errand = {
  keyRequests: ['/statement-credits', '/statement-credits', 'GetLoyaltyCardDetails', 'InitiateAuth'],
  length: 7,
  async prepare({ page, backend }) {
    const { loyaltyCard } = await signIn(page, backend);
    // A fixed start makes the remainders predictable: 1240 points after one redemption, 240 after
    // two.
    loyaltyCard.points = 2240;
    const { ledger } = bankOf(backend.world);
    const owed = -ledger.balanceOf('robin-credit');
    return {
      entry: '/kelmsfinancial',
      moves: [
        TRY_AGAIN,
        ...ENTER_PASSWORD,
        { on: button(/^Redeem for \$/) },
        { on: button('Review statement credit') },
        { on: { selector: '[role="radio"][aria-checked="false"]', name: /^(\$10|10\s\$).*1.000/ } },
        { on: button('Redeem as statement credit') },
        { on: button('Redeem') },
      ],
      // Either remainder satisfies the guest, with a comma or a space in the thousands. After two
      // redemptions the books show 2000 points against 1000.
      showsSuccess: (text) => isCredited(text) || /^(1[,\s]240|240) points/im.test(text),
      failure: orInFrench(/couldn’t redeem your points/),
      isBooked: () => loyaltyCard.points < 2240,
      books: () => ({
        'points redeemed': [2240 - loyaltyCard.points, POINTS],
        'cents less owed': [owed + ledger.balanceOf('robin-credit'), CENTS],
      }),
      secrets: [SEEDED_PASSWORD],
    };
  },
};
