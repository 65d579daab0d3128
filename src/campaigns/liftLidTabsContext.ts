import { createContext, useContext } from 'react';
import noop from '@/core/utils/noop';
import { LTLD_SECTION, type LtldModalSectionTypes } from './model/constants';
import type { LiftTheLid } from './model/content';
import type { EventSummary, Timeline } from './model/rolls';

export interface ModalRequest {
  section: LtldModalSectionTypes;
  isTabbedModal?: boolean;
  modalTitle?: string;
}

export interface LiftLidTabsContextValue {
  /** Plays the guest's oldest roll. */
  initiateGameplayRoll: () => void;
  /** Plays a roll, or goes on with it where the guest left. */
  startGameplay: (referenceId: string) => void;
  timeline: Partial<Timeline>;
  timelineIsLoading: boolean;
  /** Reads the timeline and the rolls left again. Never fails. */
  reloadTimeline: () => void;
  timelineSummary: Partial<EventSummary>;
  liftTheLid: LiftTheLid;
  /** Gives the function that opens the modal. */
  openModal: (request: ModalRequest) => () => void;
  isAuthenticated: boolean;
  activeSection: LTLD_SECTION;
  setActiveSection: (section: LTLD_SECTION) => void;
}

export const liftLidTabsContext = createContext<LiftLidTabsContextValue>({
  initiateGameplayRoll: noop,
  startGameplay: noop,
  timeline: {},
  timelineIsLoading: false,
  reloadTimeline: noop,
  timelineSummary: {},
  liftTheLid: {},
  openModal: () => noop,
  isAuthenticated: false,
  activeSection: LTLD_SECTION.PLAY_NOW,
  setActiveSection: noop,
});

export const useLiftLidTabsContext = () => useContext(liftLidTabsContext);
