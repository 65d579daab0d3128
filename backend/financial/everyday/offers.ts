/*
 * Tells whether a customer may use the partner offer and hands out Flicklane codes to credit card
 * holders. A code travels only by email through the world's outbox.
 */
import { randomBytes } from 'node:crypto';
import { offerTable } from '../../../src/vq-fs-app/api/table/customer/offers.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import { openAccountOf } from '../accounts/accounts.ts';
import { defineBook } from '../frame/bank.ts';
import { serve } from '../frame/flow.ts';

const claimants = defineBook(() => new Set<string>());

export const offerEndpoints = serve(offerTable, {
  // The partner Transora serves Ontario only.
  getUserEligibility: ({ user }) => ({ isUserEligible: user.customer?.currentAddress.province === 'ON' }),

  /** Claiming twice succeeds, but only the first claim sends a code. */
  postClaimFlicklaneOffer({ world, bank, user }) {
    // This is checked before earlier claims, so even a repeated claim needs an open credit
    // account.
    if (!openAccountOf(bank, user, 'credit'))
      throw new BadRequest('The offer goes with the credit card.', 409);
    if (claimants(world).has(user.id)) return;
    // Nothing is awaited between the check and this line, so two claims at once can't both send a
    // code.
    claimants(world).add(user.id);
    world.outbox.send({
      kind: 'email',
      to: user.email,
      subject: 'Your Flicklane code',
      text: `Redeem FLICK-${randomBytes(4).toString('hex').toUpperCase()} for three months of Flicklane.`,
    });
  },
});
