/*
 * Connects the GraphQL fields of the game to the functions that hold its rules. Apart from the
 * prize statistics, each resolver first asks requireGuest for the guest and then works on that
 * guest's rolls or links in the world's book. The queries shape what they read for the client,
 * while the mutations leave checks and changes to the roll and prize functions, whose errors pass
 * through.
 */
import type { MainResolvers } from '../../schema/resolverTypes.ts';
import { requireGuest } from '../../servers/serverContext.ts';
import { claimPrize, offerStatusOf, revealRoll } from './prizes.ts';
import { acceptRolls, eventOf, rollsOf, shareRolls, unplayedRollsOf } from './rolls.ts';

export const liftTheLidResolvers: MainResolvers = {
  Query: {
    getLoyaltyLiftTheLidTimelineEvents(_root, { eventId, resumeAfter, sortAscending }, context) {
      const guest = requireGuest(context);
      const rolls = rollsOf(context.world, guest).filter((roll) => !eventId || roll.eventId === eventId);
      // The book runs from newest to oldest. rollsOf and the filter give a new array, so reversing
      // it in place leaves the book's order alone.
      if (sortAscending) rolls.reverse();
      // The page starts after the named roll: found at index 2, it gives start 3. With no match
      // findIndex gives -1, so start is 0 and the list begins at the top.
      const start = rolls.findIndex(({ referenceId }) => referenceId === resumeAfter) + 1;
      const events = rolls.slice(start).map((roll) => ({
        ...roll,
        timelineId: roll.referenceId,
        createdAt: roll.createdAt.toISOString(),
        offerStatus: offerStatusOf(guest, roll),
      }));
      // The count covers the events returned here, not those before resumeAfter.
      return { count: events.length, events };
    },
    getLoyaltyLiftTheLidTimelineEventSummary(_root, _args, context) {
      const guest = requireGuest(context);
      return { events: [{ eventId: eventOf(guest), count: unplayedRollsOf(context.world, guest).length }] };
    },
    getLoyaltyLiftTheLidTimelineEventSharedRollTokens(_root, _args, context) {
      const { id } = requireGuest(context);
      const tokens = [...context.world.books.liftTheLid.links]
        .filter(([, link]) => link.guestId === id && !link.acceptedBy)
        .map(([token, { count }]) => ({ token, count }));
      return { count: tokens.length, tokens };
    },
    getLoyaltyLiftTheLidPrizesStats: (_root, _args, { world }) => ({
      awarded: world.books.liftTheLid.awarded,
    }),
  },
  Mutation: {
    shareLoyaltyLiftTheLidTimelineEventRolls: (_root, { quantity }, context) => ({
      token: shareRolls(context.world, requireGuest(context), quantity),
    }),
    acceptLoyaltyLiftTheLidTimelineEventSharedRolls: (_root, { sharedRollsToken }, context) => ({
      count: acceptRolls(context.world, requireGuest(context), sharedRollsToken),
    }),
    revealLoyaltyLiftTheLidTimelineEventRoll(_root, { referenceId, developmentPrize }, context) {
      const roll = revealRoll(context.world, requireGuest(context), referenceId, developmentPrize);
      // The code exists only once a prize of that kind has been claimed, so a first reveal brings
      // none.
      return { id: roll.prizeId ?? '', code: roll.redemptionCode, type: roll.type };
    },
    claimLoyaltyLiftTheLidPrize(_root, { referenceId }, context) {
      claimPrize(context.world, requireGuest(context), referenceId);
      // Also the answer to a repeated claim, which claimPrize accepts without paying again.
      return true;
    },
  },
};
