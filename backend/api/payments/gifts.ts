/*
 * Pays for a gift with a guest's loyalty points and tells the recipient by email. The points left
 * are recorded per request, and a repeated request is answered from that record before anything is
 * checked, so a retry neither costs points again nor sends a second email.
 */
import type { MainResolvers } from '../../schema/resolverTypes.ts';
import { apiError, requireGuest } from '../../servers/serverContext.ts';
import { GIFTS } from '../../world/gifts.ts';
import { notFound } from '../errors.ts';

export const giftResolvers: MainResolvers = {
  Mutation: {
    sendGift(_root, { input }, context) {
      const { id, loyaltyCard, details } = requireGuest(context);
      const { sentGifts } = context.world.books.payments;
      // The guest's id keeps equal request ids of two guests apart.
      const request = `${id} ${input.requestId}`;
      const pointsAfterwards = sentGifts.get(request);
      // Zero points left is a valid record, hence the comparison with undefined.
      if (pointsAfterwards !== undefined) return { remainingPoints: pointsAfterwards };
      const gift = GIFTS.find(({ giftId }) => giftId === input.giftId);
      if (!gift || input.cardId !== loyaltyCard.cardId) throw notFound('Gift or card');
      if (loyaltyCard.points < gift.points) throw apiError('LOYALTY_ERROR', 400, 'Not enough points');
      loyaltyCard.points -= gift.points;
      sentGifts.set(request, loyaltyCard.points);
      context.world.outbox.send({
        kind: 'email',
        to: input.email,
        subject: `${details.name} has sent you a treat`,
        text: `${gift.en} is waiting for you at any Kelm Dallowby.`,
      });
      return { remainingPoints: loyaltyCard.points };
    },
  },
};
