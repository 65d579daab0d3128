/*
 * Offers statement credits at fixed sizes and pays them out in exchange for loyalty points. The
 * same eligibility calculation serves both the listing and the redemption, so a credit shown as
 * disabled can't be redeemed. A redemption moves money from the rewards account to the card in the
 * ledger, then takes the points from the guest's loyalty card and records it there. The public
 * terms are served as a PDF in two languages.
 */
import { cad } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import {
  type StatementCreditEligibility,
  statementCreditsTable,
} from '../../../src/vq-fs-app/api/table/banking/statementCredits.ts';
import { BadRequest, type Route } from '../../servers/httpServer.ts';
import { serve, type Visit } from '../frame/flow.ts';
import { OUTSIDE } from '../frame/ledger.ts';
import { pdfResponse } from '../frame/pdf.ts';
import { defineSwitch } from '../frame/switches.ts';
import { ownOpenAccount, toTransaction } from './transactions.ts';

/**
 * Keep these ascending: the first is taken as the smallest when a reason is chosen below.
 */
const COUPON_CENTS = [500, 1000, 2500, 5000];
/**
 * The terms at the end of the file state this rate as one hundred points to a dollar, so both must
 * change together.
 */
const POINTS_PER_CENT = 1;
const BLACKOUT_MS = 2 * 24 * 60 * 60 * 1000;

export const redemptionSwitch = defineSwitch('statementCredits', 'Statement credits', [
  'offered',
  'BAD_STANDING',
  'BLACKOUT_PERIOD',
]);

function eligibilityOf(
  { world, bank, guest }: Pick<Visit, 'world' | 'bank' | 'guest'>,
  accountId: string,
): StatementCreditEligibility {
  const owedCents = -bank.ledger.balanceOf(accountId);
  const { points } = guest.loyaltyCard;
  const standing = redemptionSwitch.read(world);
  // A coupon must fit both the debt and the points. With 2000 cents owed and 1240 points, 500 and
  // 1000 are enabled; 2500 and 5000 are not.
  const couponMap = COUPON_CENTS.map((cents) => ({
    value: cad(cents),
    rewardPointsToBeDeducted: cents * POINTS_PER_CENT,
    enabled: standing === 'offered' && cents <= owedCents && cents * POINTS_PER_CENT <= points,
  }));

  // The switch outranks debt and points. The date is counted from the moment of asking, so it
  // moves on with the clock for as long as the switch stays here.
  if (standing === 'BLACKOUT_PERIOD') {
    const availableAt = new Date(world.clock.now().getTime() + BLACKOUT_MS).toISOString();
    return { couponMap, disabledReason: standing, availableAt };
  }
  if (standing === 'BAD_STANDING') return { couponMap, disabledReason: standing };
  if (couponMap.some(({ enabled }) => enabled)) return { couponMap };
  // Reached only when even the smallest coupon is disabled. With 300 cents owed the debt is too
  // small; with 2000 owed and 240 points, the points are what is lacking.
  return {
    couponMap,
    disabledReason: owedCents < COUPON_CENTS[0] ? 'NO_ELIGIBLE_TRANSACTIONS' : 'NOT_ENOUGH_POINTS',
  };
}

export const statementCreditEndpoints = serve(statementCreditsTable, {
  GetStatementCredits: (visit) =>
    eligibilityOf(visit, ownOpenAccount(visit.bank, visit.user, visit.params.accountId, 'credit').id),

  RedeemStatementCredits(visit) {
    const { bank, user, guest, params, body } = visit;
    const { id } = ownOpenAccount(bank, user, params.accountId, 'credit');
    // The request only selects a coupon by value and price together; the amounts used afterwards
    // come from the coupon itself. A wrong price therefore finds nothing and is refused like a
    // disabled one.
    const coupon = eligibilityOf(visit, id).couponMap.find(
      ({ value, rewardPointsToBeDeducted }) =>
        value.valueCents === body.value?.valueCents &&
        rewardPointsToBeDeducted === body.rewardPointsToBeDeducted,
    );
    if (!coupon?.enabled) throw new BadRequest('That credit is not on offer.', 422);

    const points = coupon.rewardPointsToBeDeducted;
    // The ledger moves first, so if it throws, the guest keeps the points.
    const movement = bank.ledger.move({
      from: OUTSIDE.rewards,
      to: id,
      cents: coupon.value.valueCents,
      kind: 'statementCredit',
      description: 'Loyalty Credit',
      details: { bankingCategory: 'GIVEAWAY_CREDIT', loyaltyPoints: -points },
    });
    guest.loyaltyCard.points -= points;
    // Put at the front of the card's history, under the movement's id, so that the loyalty entry
    // and the bank transaction can be matched.
    guest.loyaltyCard.transactions.unshift({
      transactionId: movement.id,
      timestamp: movement.at.toISOString(),
      basketTotal: 0,
      discountAmount: 0,
      pointsEarned: 0,
      bonusPoints: 0,
      pointsUsed: points,
      tag: 'FS_STATEMENT_CREDIT',
      rewardRedeemed: true,
      isVisit: false,
      isCustomerServiceVisit: false,
    });
    return toTransaction(id, movement);
  },
});

export const statementCreditTerms: Route = {
  path: /\/public\/pdf\/statement_credit_offer_terms(_FR)?\.pdf$/,
  // Only the path is examined, so a query string doesn't affect the choice of language.
  handle: ({ url }) =>
    new URL(url).pathname.endsWith('_FR.pdf')
      ? pdfResponse('Crédits au relevé : conditions', [
          'Texte d’exemple. Ce document tient lieu d’un texte juridique et n’engage personne.',
          'Cent points valent un dollar. Un crédit ne peut dépasser votre solde et ne remplace pas votre paiement minimum. Tout échange est définitif.',
        ])
      : pdfResponse('Statement credits: offer terms', [
          'Sample text. This document stands in for a legal one and binds nobody.',
          'One hundred points are worth one dollar. A credit cannot exceed your balance and does not replace your minimum payment. Redemptions are final.',
        ]),
};
