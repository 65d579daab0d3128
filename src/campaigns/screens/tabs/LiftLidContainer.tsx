/*
 * Draws the campaign's tabbed screen: a close bar above a tab view with the game, the timeline and
 * the prizes. The active section lives in the tabs context, not in the tab view, so a press on a
 * tab and a call from another component change the same value. The tab view works with positions
 * and the context with names; one list translates between them.
 */
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { ElementType } from '@/core/analytics/eventVocabulary';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import Styles from '@/ui/legacy-styles/styles';
import { useScrollContext } from '@/ui/scroll/scrollContext';
import { TabView } from '@/ui/tab-view/TabView';
import { Box } from '@/universal-components';
import { type LiftLidTabsContextValue, useLiftLidTabsContext } from '../../liftLidTabsContext';
import { LTLD_SECTION } from '../../model/constants';
import { PlayNow } from '../play-now/PlayNow';
import { PrizesContainer } from '../prizes/Prizes';
import { TimelineContainer } from '../timeline/TimelineContainer';
import { CloseBar } from '../topBar';
import { WithCampaignContent } from '../WithCampaignContent';
import { LiftLidTabsProvider } from './LiftLidTabsProvider';
import { TabScrollView } from './TabScrollView';

/**
 * The order here is the order of the tabs. Index 2 is the prizes tab, both when a press comes in
 * and when the active tab is looked up.
 */
const sections = [
  { name: LTLD_SECTION.PLAY_NOW, tabTitleId: 'playNow' },
  { name: LTLD_SECTION.TIMELINE, tabTitleId: 'timeline' },
  { name: LTLD_SECTION.PRIZES, tabTitleId: 'prizes' },
] as const;

/**
 * The game is drawn without TabScrollView. Among the others, a name that is not the prizes one
 * gets the timeline, so a new section needs its own branch.
 */
function renderSection(name: string, tabs: LiftLidTabsContextValue) {
  if (name === LTLD_SECTION.PLAY_NOW) return <PlayNow {...tabs} />;
  return (
    <TabScrollView section={name}>
      {name === LTLD_SECTION.PRIZES ? (
        <PrizesContainer liftTheLidData={tabs.liftTheLid} />
      ) : (
        <TimelineContainer {...tabs} />
      )}
    </TabScrollView>
  );
}

function LiftLidTabs() {
  const { formatMessage } = useIntl();
  const { logEvent } = useMParticleContext();
  const { goBack } = useNavigation();
  const { scrollTo } = useScrollContext();
  const tabs = useLiftLidTabsContext();
  const { activeSection, setActiveSection } = tabs;

  // React attaches refs before it runs effects, so a page that TabScrollView marks as active in
  // the same commit is the one scrolled.
  useEffect(() => {
    if (activeSection) scrollTo({ animated: false });
  }, [activeSection, scrollTo]);

  // The click is logged even for an index outside the list, with an empty section name, but the
  // active section then stays as it was.
  const changeTab = (index: number) => {
    const section = sections[index]?.name;
    logEvent(CustomEventNames.ELEMENT_CLICKED, EventTypes.Other, {
      path: 'LLTW',
      name: `${section ?? ''}${CustomEventNames.LTLD_HEADER_TAB_CLICKED}`,
      element: ElementType.TAB,
    });
    if (section) setActiveSection(section);
  };

  return (
    <Box flex={1} bg={Styles.color.white}>
      <CloseBar onClose={goBack} />
      <WithCampaignContent>
        <TabView
          tabs={sections.map(({ name, tabTitleId }) => ({
            key: name,
            title: formatMessage({ id: tabTitleId }),
          }))}
          activeTabIndex={sections.findIndex(({ name }) => name === activeSection)}
          handleTabIndexChange={changeTab}
          renderScene={({ route }) => renderSection(route.key, tabs)}
          color="inverted"
          isLLTW
          fillsScreen
        />
      </WithCampaignContent>
    </Box>
  );
}

/**
 * LiftLidTabs reads the tabs context, so the provider has to be above it and cannot be rendered by
 * it.
 */
export const LiftLidContainer = () => (
  <LiftLidTabsProvider>
    <LiftLidTabs />
  </LiftLidTabsProvider>
);
