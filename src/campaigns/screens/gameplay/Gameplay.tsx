/*
 * Draws one round of the game as a layer over the campaign's page, with a state machine deciding
 * what is on it. `Gameplay` owns the machine, and its effects deal with the skills test and with a
 * claimed prize. `CurrentScreen` turns the machine's state into a screen, whose buttons send
 * events back to the machine or close the round. The machine's context carries the prize and the
 * guest's details from one screen to the next.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { type HostInstance, View } from 'react-native';
import { useInsets } from '@/kit/device/useInsets';
import { useLayer } from '@/kit/device/useLayer';
import Styles from '@/ui/legacy-styles/styles';
import { Box } from '@/universal-components';
import { GameplayBackground } from '../../gameplay-kit/GameplayBackground';
import { ProgressDots } from '../../gameplay-kit/ProgressDots';
import { Layout } from '../../gameplay-kit/parts';
import { findReward } from '../../model/content';
import { namedPrizeKeys } from '../../model/prizes';
import type { TimelineEvent } from '../../model/rolls';
import { useGameplayMachine } from '../../useGameplayMachine';
import { useLiftTheLid } from '../../useLiftTheLid';
import { useSkillsTest } from '../../useSkillsTest';
import { Notice, Waiting } from '../Notice';
import { CloseBar } from '../topBar';
import { GameplayDailyDrawScreen } from './GameplayDailyDrawScreen';
import { GameplayPrizeCompleteScreen } from './GameplayPrizeCompleteScreen';
import { GameplayWinnerPrizeScreen, GameplayWinnerPrizeScreenView } from './GameplayWinnerPrizeScreen';
import { LiftLidSkillsTest } from './LiftLidSkillsTest';
import { usePrefetchedResult } from './picturesAhead';
import { RollScreen } from './RollScreen';
import { UnluckyScreen } from './UnluckyScreen';
import { usePrizeRefresh } from './usePrizeRefresh';

/**
 * Fills its positioned ancestor. The z-index stays 300 below the maximum, which leaves room for
 * layers that must lie above the game.
 */
const GameplayContainer = Box.withConfig({
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  left: 0,
  overflow: 'hidden',
  zIndex: Styles.zIndex.max - 300,
});

const GameplayLoadingScreen = () => (
  <Layout testID="gameplay-loading-screen">
    <Waiting />
  </Layout>
);

interface ScreenProps {
  machine: ReturnType<typeof useGameplayMachine>;
  /** Arrives with the timeline once the prize has been claimed. */
  rewardCode: string | null | undefined;
  onClose: () => void;
}

/**
 * Keeps no state of its own: what it shows follows from the machine, the content and the props.
 */
function CurrentScreen({ machine: { current, context, send }, rewardCode, onClose }: ScreenProps) {
  const { formatMessage } = useIntl();
  const content = useLiftTheLid();
  const rewardKey = context.prize?.id ?? '';
  const next = () => send({ type: 'NEXT' });
  const retry = () => send({ type: 'RETRY' });

  switch (current.value) {
    case 'timeline_loading':
    // `Gameplay` draws the question itself. This state gets here only while no test is to be
    // shown, until the effect there moves on.
    case 'skills_test':
    case 'prize_claiming':
      return <GameplayLoadingScreen />;
    // One `RollScreen` serves all five states, so React keeps it mounted from the lift to the
    // result. Giving one of them a different component would remount it halfway and lose its
    // state.
    case 'roll_ready':
    case 'roll_revealing':
    case 'prize_loading':
    case 'prize_load_failed':
    case 'prize_load_successful':
      return (
        <RollScreen
          isPrizeKnown={current.matches('prize_load_successful')}
          hasFailed={current.matches('prize_load_failed')}
          onLift={() => send({ type: 'LIFT_LID' })}
          onRetry={retry}
          onDone={next}
        />
      );
    case 'prize_debrief':
      if (context.isUnluckyPrize) return <UnluckyScreen onNext={next} />;
      // Editors may not have described this prize yet. It can still be claimed.
      if (!findReward(content, rewardKey)) {
        // Null becomes undefined because a default applies to undefined alone; the view then falls
        // back to its own heading.
        const headingText = content?.rewardsHeaderText?.locale ?? undefined;
        return (
          <GameplayWinnerPrizeScreenView
            headingText={headingText}
            buttonText={formatMessage({ id: 'next' })}
            onNext={next}
          />
        );
      }
      // The screen addresses the guest by the first word of the name: 'First Last' gives 'First'.
      return (
        <GameplayWinnerPrizeScreen rewardKey={rewardKey} name={context.name.split(' ')[0]} onNext={next} />
      );
    case 'daily_draw':
      return <GameplayDailyDrawScreen onDone={onClose} />;
    // A failed and a finished claim share a screen, told apart by `didPrizeClaimFail`. The code
    // from the timeline takes precedence, and the machine's own prize fills in while that is null
    // or undefined.
    case 'prize_claim_failed':
    case 'prize_complete':
      return (
        <GameplayPrizeCompleteScreen
          rewardKey={rewardKey}
          rewardCode={rewardCode ?? context.prize?.code}
          email={context.email}
          showContactText={context.contactIfWonPrizes}
          didPrizeClaimFail={current.matches('prize_claim_failed')}
          onRestartPrizeClaim={retry}
          onNext={onClose}
        />
      );
    // Offers no retry; the close bar above is the way out.
    case 'error':
      return <Notice messageId="ltldUnavailable" />;
  }
}

interface GameplayProps {
  rollReferenceId: string;
  /**
   * While this is undefined no redemption code is found, and the prize's own code is used.
   */
  events: readonly TimelineEvent[] | undefined;
  onClose: () => void;
  /** The guest has failed the skill-testing question. */
  onBlocked: () => void;
}

/** Plays one roll over the campaign's page. The campaign's content must have come. */
export function Gameplay({ rollReferenceId, events, onClose, onBlocked }: GameplayProps) {
  const { bottom } = useInsets();
  const { showSkillsTest, isBlocked } = useSkillsTest();
  const refreshPrize = usePrizeRefresh();
  const rewards = useLiftTheLid()?.rewards ?? [];
  // `key ?? []` inside `flatMap` drops rewards without a key: 'a', null, 'b' gives 'a', 'b'. The
  // named prizes are listed separately, so they count even when the editors' content lacks them.
  const machine = useGameplayMachine({
    rollReferenceId,
    events,
    rewardIdsThatRequireSkillsTest: [...namedPrizeKeys, ...rewards.flatMap(({ key }) => key ?? [])],
    onGameComplete: onClose,
  });
  const { current, context, send } = machine;
  usePrefetchedResult(context.prize?.id);

  const layer = useRef<HostInstance>(null);
  // The layer gets the close handler only while this screen has focus, not when another one covers
  // it.
  useLayer(layer, true, useIsFocused() ? onClose : undefined);

  const isAsking = current.matches('skills_test');
  // Called when the machine asks for the test but there is none to show. Either the guest is
  // blocked and the round ends through `onBlocked`, or no test is needed and the machine goes on.
  // As an effect event it reads the latest `isBlocked` without making the effect run again.
  const leaveQuestion = useEffectEvent(() => (isBlocked ? onBlocked() : send({ type: 'NEXT' })));
  useEffect(() => {
    if (isAsking && !showSkillsTest) leaveQuestion();
  }, [isAsking, showSkillsTest]);

  const isClaimed = current.matches('prize_complete');
  // Runs on entering `prize_complete`, not on each render there, and reads the prize as it is at
  // that moment.
  const showNewBalances = useEffectEvent(() => refreshPrize(context.prize?.id ?? undefined));
  useEffect(() => {
    if (isClaimed) showNewBalances();
  }, [isClaimed]);

  const isDebrief = current.matches('prize_debrief');
  const isPastDebrief = current.matchesSome([
    'daily_draw',
    'skills_test',
    'prize_claiming',
    'prize_claim_failed',
    'prize_complete',
  ]);
  // Picks the active dot: 0 up to the reveal, 1 in the debrief, where `Number(true)` is 1, and 2
  // for the states after it. The error state also gives 0.
  const step = isPastDebrief ? 2 : Number(isDebrief);
  // The skills test replaces the background, close bar and dots together. Confetti falls in a
  // winning debrief and again once the prize is claimed. The code is looked up by the roll's
  // reference on each render, so it appears as soon as new events bring it.
  return (
    <GameplayContainer>
      <View ref={layer} style={{ flex: 1 }}>
        {isAsking && showSkillsTest ? (
          // Without a start of the round, `showSkillsTest` stays true after a right answer.
          <LiftLidSkillsTest onPassed={() => send({ type: 'NEXT' })} />
        ) : (
          <GameplayBackground
            showDefaultConfetti
            showConfetti={(isDebrief && !context.isUnluckyPrize) || isClaimed}
            pb={bottom}
          >
            <CloseBar bg="transparent" onClose={onClose}>
              <Box width="20" height="2">
                <ProgressDots dotCount={3} activeDotIndex={step} color="inverted" />
              </Box>
            </CloseBar>
            <CurrentScreen
              machine={machine}
              rewardCode={events?.find(({ referenceId }) => referenceId === rollReferenceId)?.redemptionCode}
              onClose={onClose}
            />
          </GameplayBackground>
        )}
      </View>
    </GameplayContainer>
  );
}
