/*
 * Shows the rewards screen as three tabs behind a sign-in guard: how the programme works, the
 * choice of reward, and the history of points. `Rewards` draws the frame and title, and the
 * guarded `RewardsTabs` picks the first tab from the route's parameter and requests the editorial
 * content. The tabs then read that content and the loyalty card from shared hooks, so nothing is
 * passed down to them by the tab view.
 */
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useStateOfParam } from '@/core/navigation/useStateOfParam';
import { withAuthRequired } from '@/identity/guards/AuthRequired';
import { RewardsUnavailableOverlay } from '@/scan/components/RewardsUnavailableOverlay';
import { LoadFailure } from '@/ui/empty-state/LoadFailure';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { SceneMap, TabView } from '@/ui/tab-view/TabView';
import { Box } from '@/vq-design-system/src';
import { useCustomizableContent } from '../../customizableContentContext';
import { useLoyaltyActiveCard } from '../../useLoyaltyActiveCard';
import { useVqLoyaltyAvailable } from '../../useVqLoyaltyAvailable';
import { TransactionHistory, TransactionHistoryHeader } from './history/TransactionHistory';
import { RewardsDetails } from './RewardsDetails';
import { RewardsToggleSection } from './RewardsToggleSection';
import {
  Background,
  Column,
  RewardsToggleSectionContainer,
  TabContainer,
  TabContentContainer,
} from './rewardsParts';

/**
 * The order here is the order on screen, and a tab's index is its place in this list. `key` must
 * match a name given to `SceneMap`, `param` is the value used in the route, `title` names a field
 * of the editorial content, and `usualTitle` is the message shown when that field has no text.
 */
const TABS = [
  { key: 'Detail', param: 'details', title: 'detailsTabName', usualTitle: 'rewardsDetailsTab' },
  { key: 'Redeem', param: 'redeem', title: 'rewardSetupTabName', usualTitle: 'rewardsRedeemTab' },
  { key: 'History', param: 'history', title: 'historyTabName', usualTitle: 'rewardsHistoryTab' },
] as const;

function Detail() {
  const { loyaltyContent, isLoadingLoyalty } = useCustomizableContent();
  return (
    <TabContentContainer>
      <RewardsDetails content={loyaltyContent} isLoading={isLoadingLoyalty} />
    </TabContentContainer>
  );
}

function Redeem() {
  const isAvailable = useVqLoyaltyAvailable();
  const { error, loyaltyDetails, refetchActiveCard } = useLoyaltyActiveCard();
  // This check comes first, because without the card its region is unknown too.
  if (error && !loyaltyDetails) {
    // Only for a card that has never arrived. If details are held from an earlier request, a later
    // error leaves the tab usable.
    return (
      <Box p="6">
        <LoadFailure messageId="pointsUnavailable" onRetry={refetchActiveCard} />
      </Box>
    );
  }
  if (!isAvailable) return <RewardsUnavailableOverlay />;
  return (
    <Background>
      <TabContentContainer>
        <RewardsToggleSectionContainer>
          <RewardsToggleSection />
        </RewardsToggleSectionContainer>
      </TabContentContainer>
    </Background>
  );
}

const History = () => (
  <TabContentContainer>
    <TransactionHistoryHeader />
    <Column>
      <TransactionHistory />
    </Column>
  </TabContentContainer>
);

/**
 * Built once outside the component, so the scenes stay the same between renders and the tabs are
 * not mounted anew.
 */
const renderScene = SceneMap({ Detail, Redeem, History });

function RewardsTabs() {
  const { tab } = useScreenParams(ROUTES.KELMS_REWARDS.ROOT);
  const { formatMessage } = useIntl();
  const { loyaltyContent, requestLoyaltyCustomizableContent } = useCustomizableContent();
  // 'history' gives 2. A missing or unknown value gives -1, which is handed on as undefined so
  // that the default of 0, the details tab, can apply.
  const named = TABS.findIndex(({ param }) => param === tab);
  const [index, setIndex] = useStateOfParam(named < 0 ? undefined : named, 0);
  useEffect(() => requestLoyaltyCustomizableContent(), [requestLoyaltyCustomizableContent]);

  return (
    <TabContainer>
      <TabView
        fillsScreen
        tabs={TABS.map(({ key, title, usualTitle }) => ({
          key,
          title: loyaltyContent[title]?.locale || formatMessage({ id: usualTitle }),
        }))}
        activeTabIndex={index}
        handleTabIndexChange={setIndex}
        renderScene={renderScene}
        color="inverted"
      />
    </TabContainer>
  );
}

/**
 * Wrapped at module level, since wrapping during a render would make a new component type each
 * time and lose the state of the tabs.
 */
export const KelmsRewards = withAuthRequired(RewardsTabs);

export function Rewards() {
  const { formatMessage } = useIntl();
  return (
    <BaseScreen title={formatMessage({ id: 'rewards' })} variant="standard" noScrollView>
      <Box flex={1} bg="surface_2">
        <KelmsRewards />
      </Box>
    </BaseScreen>
  );
}
