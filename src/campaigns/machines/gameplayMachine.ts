/*
 * Describes the course of one roll as a state machine: the timeline decides where the guest comes
 * in, then the prize is revealed, shown and, unless it is an unlucky one, claimed. Actions work
 * out the next state and its context without side effects, while the steps call the servers and
 * report back by sending events. An event that the current state doesn't list changes nothing,
 * which is what makes repeated presses and late timeouts harmless.
 */
import type { ClaimLoyaltyLiftTheLidPrizeMutationVariables } from '@/api/main/generated/liftTheLid';
import type { Logger } from '@/core/logging/logger';
import noop from '@/core/utils/noop';
import { getClaimPrizeDetails } from '../model/prizes';
import type { TimelineEvent } from '../model/rolls';
import { createMachine, type EventOf, type MachineState, type Step, target } from './createMachine';

interface Prize {
  id?: string | null;
  code?: string | null;
  type?: string | null;
}

interface Context extends ReturnType<typeof getClaimPrizeDetails> {
  rollReferenceId: string;
  rewardIdsThatRequireSkillsTest: readonly string[];
  email: string;
  name: string;
  /** In capitals. */
  language: string;
  roll?: TimelineEvent;
  prize: Prize | null;
  isSkillTestRequired: boolean;
  /**
   * Set when a prize arrives during this game. A roll that the timeline already lists as revealed
   * leaves it false.
   */
  isRollComplete: boolean;
}

/**
 * Both mutations are optional. If one is missing when its state is entered, the machine goes to
 * the error state.
 */
interface Services {
  logger: Pick<Logger, 'error'>;
  revealRollMutation?: () => Promise<{ data?: { revealLoyaltyLiftTheLidTimelineEventRoll?: Prize | null } }>;
  claimLoyaltyMutation?: (options: {
    variables: ClaimLoyaltyLiftTheLidPrizeMutationVariables;
  }) => Promise<unknown>;
  onGameComplete: () => void;
}

interface Gameplay {
  value:
    | 'timeline_loading'
    | 'roll_ready'
    | 'roll_revealing'
    | 'prize_loading'
    | 'prize_load_failed'
    | 'prize_load_successful'
    | 'prize_debrief'
    | 'daily_draw'
    | 'skills_test'
    | 'prize_claiming'
    | 'prize_claim_failed'
    | 'prize_complete'
    | 'error';
  context: Context;
  services: Services;
  event:
    | { type: 'TIME_LINE_LOAD_SUCESS'; timeline?: readonly TimelineEvent[] }
    | { type: 'LIFT_LID' }
    | { type: 'INITIATE_TIMEOUT_FAILURE' }
    | { type: 'PRIZE_LOAD_SUCCESS'; prize: Prize }
    | { type: 'PRIZE_LOAD_FAILED' }
    | { type: 'PRIZE_CLAIM_SUCCESS' }
    | { type: 'PRIZE_CLAIM_FAILED' }
    | { type: 'NEXT' }
    | { type: 'RETRY' }
    | { type: 'ERROR'; error: string };
}

type State = MachineState<Gameplay>;

/**
 * The limit for one try. Reaching it doesn't cancel the request, whose answer can still be taken
 * afterwards.
 */
const REVEAL_TIMEOUT_MS = 20_000;

/**
 * Sets the prize together with all that is derived from it, so the claim details and the need for
 * a skills test can't belong to an earlier prize.
 */
const withPrize = (context: Context, prize: Prize | null): Context => ({
  ...context,
  ...getClaimPrizeDetails(prize?.id),
  prize,
  isSkillTestRequired: context.rewardIdsThatRequireSkillsTest.includes(prize?.id ?? ''),
});

/**
 * Timeline types whose prize is already known, with the state where the guest goes on. An
 * unclaimed prize starts at the debrief, a claimed one at the end.
 */
const stateOfRevealed: Partial<Record<string, Gameplay['value']>> = {
  claim: 'prize_debrief',
  prize: 'prize_debrief',
  claimed: 'prize_complete',
};

/**
 * Finds the roll by its reference. An event of type 'roll' waits for the lid with no prize yet,
 * and a 'claim' goes to the debrief with the prize from the timeline. A missing roll or a type not
 * handled here ends in the error state.
 */
function placeRoll(state: State, { timeline = [] }: EventOf<Gameplay, 'TIME_LINE_LOAD_SUCESS'>): State {
  const roll = timeline.find(({ referenceId }) => referenceId === state.context.rollReferenceId);
  if (!roll) return { ...state, value: 'error' };
  const revealed = stateOfRevealed[roll.type];
  const prize = revealed ? { id: roll.prizeId, code: null, type: roll.type } : null;
  const value = revealed ?? (roll.type === 'roll' ? 'roll_ready' : 'error');
  return { ...state, value, context: withPrize({ ...state.context, roll }, prize) };
}

/**
 * Effects see the state after the transition, so this tells whether placing the roll failed. Only
 * then is the game reported complete from here.
 */
const leaveWithoutRoll: Step<Gameplay> = ({ value, services }) => {
  if (value === 'error') services.onGameComplete();
};

const revealRoll: Step<Gameplay> = async ({ services: { revealRollMutation, logger } }, send) => {
  if (!revealRollMutation) return send({ type: 'ERROR', error: '' });
  // Sent before the request, because the state that this leads to starts the timer and accepts the
  // answer. The revealing state itself listens to neither a loaded prize nor a failure.
  send({ type: 'INITIATE_TIMEOUT_FAILURE' });
  try {
    const prize = (await revealRollMutation()).data?.revealLoyaltyLiftTheLidTimelineEventRoll;
    // An answer without a prize is thrown, so that it is logged and reported just like a failed
    // request.
    if (!prize) throw new Error('No prize returned from endpoint');
    send({ type: 'PRIZE_LOAD_SUCCESS', prize });
  } catch (error) {
    logger.error({ error, message: 'A roll could not be revealed' });
    send({ type: 'PRIZE_LOAD_FAILED' });
  }
};

/** The key is the machine state in which the wait began. */
const timeouts = new WeakMap<State, ReturnType<typeof setTimeout>>();

/**
 * Stored under the state object rather than in one shared variable, so that each try has its own
 * timer.
 */
const startTimeout: Step<Gameplay> = (state, send) => {
  timeouts.set(
    state,
    setTimeout(() => send({ type: 'PRIZE_LOAD_FAILED' }), REVEAL_TIMEOUT_MS),
  );
};

const takePrize = (state: State, { prize }: EventOf<Gameplay, 'PRIZE_LOAD_SUCCESS'>): State => ({
  ...state,
  value: 'prize_load_successful',
  context: { ...withPrize(state.context, prize), isRollComplete: true },
});

/**
 * The unlucky prize is checked first, since it leads to the daily draw with no claim. Others are
 * claimed at once or after the skills test.
 */
function leaveDebrief(state: State): State {
  if (state.context.isUnluckyPrize) return { ...state, value: 'daily_draw' };
  return { ...state, value: state.context.isSkillTestRequired ? 'skills_test' : 'prize_claiming' };
}

/**
 * Runs each time the claiming state is entered, so a retry sends the claim again. The content of
 * the answer isn't used: if the promise resolves, the prize counts as claimed.
 */
const claimPrize: Step<Gameplay> = async ({ context, services: { claimLoyaltyMutation, logger } }, send) => {
  if (!claimLoyaltyMutation) return send({ type: 'ERROR', error: '' });
  const { email, name, language, rollReferenceId, isMajorPrize, isKelmDallowbyGiftCard, giftCardValueCents } =
    context;
  const prize = { referenceId: rollReferenceId, isMajorPrize, isKelmDallowbyGiftCard, giftCardValueCents };
  try {
    await claimLoyaltyMutation({ variables: { email, name, language, ...prize } });
    send({ type: 'PRIZE_CLAIM_SUCCESS' });
  } catch (error) {
    logger.error({ error, message: 'A prize could not be claimed' });
    send({ type: 'PRIZE_CLAIM_FAILED' });
  }
};

/**
 * Changes only the state's name: the event's error text isn't kept in the context.
 */
const ERROR = { action: target('error') };

/** Plays one roll, from finding it in the timeline to claiming its prize. */
export const gameplayMachine = createMachine<Gameplay>({
  context: {
    ...getClaimPrizeDetails(null),
    rollReferenceId: '',
    rewardIdsThatRequireSkillsTest: [],
    email: '',
    name: '',
    language: 'EN',
    prize: null,
    isSkillTestRequired: false,
    isRollComplete: false,
  },
  services: { logger: { error: noop }, onGameComplete: noop },
})({
  initial: 'timeline_loading',
  states: {
    timeline_loading: { on: { TIME_LINE_LOAD_SUCESS: { action: placeRoll, effect: leaveWithoutRoll } } },
    roll_ready: { on: { LIFT_LID: { action: target('roll_revealing') } } },
    roll_revealing: {
      entry: revealRoll,
      on: { INITIATE_TIMEOUT_FAILURE: { action: target('prize_loading') }, ERROR },
    },
    prize_loading: {
      entry: startTimeout,
      // Without this, a try that failed early would leave its timer running, and that could fail
      // the next try before its 20 seconds are over.
      exit: (state) => clearTimeout(timeouts.get(state)),
      on: {
        PRIZE_LOAD_SUCCESS: { action: takePrize },
        PRIZE_LOAD_FAILED: { action: target('prize_load_failed') },
      },
    },
    prize_load_failed: {
      // The prize may still arrive after the timeout.
      on: { RETRY: { action: target('roll_revealing') }, PRIZE_LOAD_SUCCESS: { action: takePrize } },
    },
    prize_load_successful: { on: { NEXT: { action: target('prize_debrief') } } },
    prize_debrief: { on: { NEXT: { action: leaveDebrief } } },
    daily_draw: {},
    skills_test: { on: { NEXT: { action: target('prize_claiming') } } },
    prize_claiming: {
      entry: claimPrize,
      on: {
        PRIZE_CLAIM_SUCCESS: { action: target('prize_complete') },
        PRIZE_CLAIM_FAILED: { action: target('prize_claim_failed') },
        ERROR,
      },
    },
    // The servers refuse a claim if the skill-testing question isn't answered yet, so a retry starts there. If it has
    // been answered, that state is skipped.
    prize_claim_failed: { on: { RETRY: { action: target('skills_test') } } },
    prize_complete: {},
    error: {},
  },
});
