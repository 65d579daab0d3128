/*
 * Gives the variables for sharing, accepting, revealing and claiming rolls. Where an operation
 * needs an earlier step, the example calls the game's own functions on the world directly instead
 * of sending operations.
 */
import { revealRoll } from '../../api/lift-the-lid/prizes.ts';
import { shareRolls } from '../../api/lift-the-lid/rolls.ts';
import type { Guest } from '../../world/guests.ts';
import type { Examples, Town } from '../town.ts';

const robin = ({ world }: Town) => world.guests[0] as Guest;
/**
 * Falls back to '' if the guest has no rolls, so the operation itself fails and not the example.
 */
const firstRoll = ({ world }: Town) => world.books.liftTheLid.rolls[0]?.referenceId ?? '';

export const examples: Examples = {
  api: {
    ShareLoyaltyLiftTheLidTimelineEventRolls: () => ({ quantity: 2 }),
    AcceptLoyaltyLiftTheLidTimelineEventSharedRolls: (town) => ({
      sharedRollsToken: shareRolls(town.world, robin(town), 1),
    }),
    RevealLoyaltyLiftTheLidTimelineEventRoll: (town) => ({ referenceId: firstRoll(town) }),
    ClaimLoyaltyLiftTheLidPrize(town) {
      // The claim is prepared in two steps: the skills test is marked as passed, then the first
      // roll is revealed with a prize fixed by id, so that the outcome doesn't depend on chance.
      robin(town).details.ltldPassedSkillsTestTimestamp = String(Date.now());
      const { referenceId } = revealRoll(town.world, robin(town), firstRoll(town), 'win-50-points');
      return {
        referenceId,
        name: 'Robin',
        language: 'EN',
        isMajorPrize: false,
        isKelmDallowbyGiftCard: false,
      };
    },
  },
};
