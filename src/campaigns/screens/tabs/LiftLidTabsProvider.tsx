/*
 * Gathers the campaign content, the timeline and the active section into one context value for the
 * tabs. Starting a roll passes through checks here before its reference is stored, and that stored
 * reference is what brings up the game. When the game closes, the reference is cleared and the
 * timeline read again.
 */
import { type PropsWithChildren, useState } from 'react';
import { announceToast } from '@/core/events/toastChannel';
import { logFailure } from '@/core/logging/logFailure';
import { useAuthContext } from '@/identity/authContext';
import { Box } from '@/universal-components';
import { liftLidTabsContext } from '../../liftLidTabsContext';
import { LTLD_SECTION, LtldModalSectionTypes, TimelineEventType } from '../../model/constants';
import { useLiftTheLid } from '../../useLiftTheLid';
import { useSkillsTest } from '../../useSkillsTest';
import { Gameplay } from '../gameplay/Gameplay';
import { usePrefetchedCupFrames } from '../gameplay/picturesAhead';
import { useLiftLidModal } from '../modal/useLiftLidModal';
import { useTimeline } from './useTimeline';

/**
 * One constant object, so that consumers do not get a new reference on each render while there is
 * no content.
 */
const noContent = {};

/** Holds what the tabs share, and lays the game and the campaign's modal over them. */
export function LiftLidTabsProvider({ children }: PropsWithChildren) {
  const { isAuthenticated, user, refreshCurrentUser } = useAuthContext();
  const { isBlocked } = useSkillsTest();
  const liftTheLid = useLiftTheLid();
  const rolls = useTimeline(isAuthenticated);
  const { LtldModal, isModalOpen, openModal, ...modal } = useLiftLidModal();
  const [activeSection, setActiveSection] = useState<LTLD_SECTION>(LTLD_SECTION.PLAY_NOW);
  const [playedRoll, setPlayedRoll] = useState<string>();
  const events = rolls.timeline.getLoyaltyLiftTheLidTimelineEvents?.events;
  // Signing out takes the game off the screen even if a roll is still stored.
  const isPlaying = isAuthenticated && playedRoll !== undefined;
  // This is the oldest roll as long as the events come newest first: of roll C, a claimed prize,
  // roll A it picks A.
  const oldestRoll = events?.findLast(({ type }) => type === TimelineEventType.ROLL);
  usePrefetchedCupFrames(Boolean(liftTheLid && oldestRoll));

  const showLockout = () => {
    setPlayedRoll(undefined);
    // openModal returns a handler for a press, hence the second pair of brackets that runs it at
    // once.
    openModal({ section: LtldModalSectionTypes.UserIsBlocked, isTabbedModal: false })();
  };
  // The lockout is checked first, so a blocked guest sees it even when the user record is missing.
  const startGameplay = (referenceId: string) => {
    if (isBlocked) return showLockout();
    if (user) return setPlayedRoll(referenceId);
    // Without the guest's record the app can't tell whether the skill-testing question is due, or where to send a
    // prize.
    announceToast({ variant: 'error', messageId: 'errorTryAgain' });
    refreshCurrentUser().catch(logFailure('The guest could not be read again', 'warn'));
  };
  // Without a known roll the list may be out of date, so it is read again and the guest is asked
  // to retry.
  const initiateGameplayRoll = () => {
    if (oldestRoll) return startGameplay(oldestRoll.referenceId);
    announceToast({ variant: 'error', messageId: 'errorTryAgain' });
    rolls.reloadTimeline();
  };
  const endGameplay = () => {
    setPlayedRoll(undefined);
    // The server may have carried out a request whose answer was lost.
    rolls.reloadTimeline();
  };

  const value = {
    ...rolls,
    liftTheLid: liftTheLid ?? noContent,
    isAuthenticated,
    activeSection,
    setActiveSection,
    openModal,
    startGameplay,
    initiateGameplayRoll,
  };
  // The tabs are hidden and not unmounted during a game, so they keep their state and scroll
  // position.
  return (
    <liftLidTabsContext.Provider value={value}>
      <Box flex={1} display={isPlaying ? 'none' : 'flex'}>
        {children}
      </Box>
      {isPlaying && (
        <Gameplay
          rollReferenceId={playedRoll}
          events={events}
          onClose={endGameplay}
          onBlocked={showLockout}
        />
      )}
      {isModalOpen && <LtldModal {...modal} />}
    </liftLidTabsContext.Provider>
  );
}
