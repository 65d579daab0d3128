/*
 * Lays out the campaign's play-now tab from top to bottom: header with the roll button, timeline,
 * prizes and footer. It keeps no state of its own; data and handlers come in as the tabs context
 * value and are handed down to the sections.
 */
import { Box } from '@/universal-components';
import type { LiftLidTabsContextValue } from '../../liftLidTabsContext';
import { LTLD_SECTION } from '../../model/constants';
import { PrizesLandingPage } from '../prizes/PrizesLandingPage';
import { TabScrollView } from '../tabs/TabScrollView';
import { TimelineContainer } from '../timeline/TimelineContainer';
import { PlayNowFooter } from './PlayNowFooter';
import { PlayNowHeader } from './PlayNowHeader';

export function PlayNow(tabs: LiftLidTabsContextValue) {
  // The header receives `timelineSummary`, from which it works out the rolls left, while the
  // timeline section receives the full `timeline`. `setActiveSection` goes to both the timeline
  // and the prizes, so that they can switch tabs from within this page.
  const { liftTheLid, isAuthenticated, openModal, setActiveSection } = tabs;
  return (
    <TabScrollView section={LTLD_SECTION.PLAY_NOW}>
      <Box testID="play-now-section">
        <PlayNowHeader
          openModal={openModal}
          initiateGameplayRoll={tabs.initiateGameplayRoll}
          isAuthenticated={isAuthenticated}
          liftTheLid={liftTheLid}
          liftTheLidTimelineEvents={tabs.timelineSummary}
          timelineIsLoading={tabs.timelineIsLoading}
        />
        <TimelineContainer
          onLanding
          setActiveSection={setActiveSection}
          startGameplay={tabs.startGameplay}
          timeline={tabs.timeline}
          isAuthenticated={isAuthenticated}
        />
        <PrizesLandingPage liftTheLidData={liftTheLid} setActiveSection={setActiveSection} />
        <PlayNowFooter liftTheLidData={liftTheLid} />
      </Box>
    </TabScrollView>
  );
}
