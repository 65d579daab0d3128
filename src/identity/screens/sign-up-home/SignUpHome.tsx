/*
 * Draws the screen for joining and signing in: a header, then two tabs of forms or, in an
 * experiment, a single entry. The route's parameters steer it: they choose the tab, ask for the
 * code form and lead to a campaign, whose header replaces the headline and which may add fields to
 * the forms. SignUpHome supplies the frame and the language sheet, and SignupHome within it does
 * the rest.
 */
import { useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { emitEvent } from '@/core/events/eventBus';
import { EventName } from '@/core/events/eventNames';
import { RunningExperiments, useExperiments } from '@/core/experiments/experimentsContext';
import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { KeyboardAwareScrollView } from '@/ui/layout/KeyboardAwareScrollView';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { useScrollContext } from '@/ui/scroll/scrollContext';
import { TabView } from '@/ui/tab-view/TabView';
import { Box, theme } from '@/universal-components';
import { SingleAuthTabView } from '../single-entry/SingleAuthTabView';
import { AuthCampaignHeader } from './AuthCampaignHeader';
import { AuthContainer, SignUpContainer, SignUpHomeContainer } from './authHomeParts';
import { SignUpHeadline } from './SignUpHeadline';
import { SignInTabPanel, SignUpTabPanel, type TabPanelProps } from './tabPanels';
import { useAuthCampaign, useCampaignOfRoute } from './useAuthCampaign';
import { useLanguageSheet } from './useLanguageSheet';
import { useRedirectAuthIfBrazeId } from './useRedirectAuthIfBrazeId';

/** Whether one entry of an e-mail address stands in for the tabs. */
const useEnableSingleAuth = () =>
  useExperiments().variant(RunningExperiments.SingleAuthFlow, 'treatment') === true;

/**
 * These are positions in the tabs array of AuthTabs, so both must keep the same order.
 */
const SIGN_UP = 0;
const SIGN_IN = 1;

/** The tab follows the route's parameters until the guest chooses the other one. */
function useActiveTab() {
  const params = useScreenParams(ROUTES.SIGNUP);
  // Only a real true selects sign-in; a missing value or the string "true" gives index 0.
  const asked = { params, index: params.activeRouteIsSignIn === true ? SIGN_IN : SIGN_UP };
  const [active, setActive] = useState(asked);
  // Compares by identity, so new parameters win even if their values are the same. Setting state
  // while rendering makes React render again at once, before the old tab is shown. The params
  // object must stay the same between navigations, or this would repeat without end.
  if (active.params !== params) setActive(asked);
  // A choice is stored with the current params, which is why it holds until they are replaced.
  return [active.index, (index: number) => setActive({ params, index })] as const;
}

interface AuthTabsProps extends TabPanelProps {
  activeTabIndex: number;
  onTabChange: (index: number) => void;
}

function AuthTabs({ activeTabIndex, onTabChange, ...panel }: AuthTabsProps) {
  const { formatMessage } = useIntl();
  return (
    <TabView
      tabs={[
        { key: 'signUp', title: formatMessage({ id: 'signUp' }) },
        { key: 'signIn', title: formatMessage({ id: 'signIn' }) },
      ]}
      activeTabIndex={activeTabIndex}
      handleTabIndexChange={onTabChange}
      renderScene={({ route }) =>
        route.key === 'signUp' ? <SignUpTabPanel {...panel} /> : <SignInTabPanel {...panel} />
      }
      keyboardDismissMode="on-drag"
    />
  );
}

/**
 * Differs from SignUpHome by one capital letter: this is the content, without the frame.
 */
export function SignupHome({ onLanguageSelectorPress }: Pick<TabPanelProps, 'onLanguageSelectorPress'>) {
  useRedirectAuthIfBrazeId();
  const showOtpForm = useScreenParams(ROUTES.SIGNUP).showOtpForm === true;
  const { campaignId, campaignContent: campaign, isLoading } = useCampaignOfRoute();
  const { extraFields } = useAuthCampaign({ campaignId, campaignContent: campaign });
  const [activeTabIndex, setActiveTabIndex] = useActiveTab();
  const isSingleEntry = useEnableSingleAuth();
  const { scrollRef } = useScrollContext();

  // The empty list reports the screen once per mount, not on each change of tab or campaign.
  useEffect(() => emitEvent(EventName.SCREEN_RENDER, { screenId: 'signupHome' }), []);

  // While the campaign loads, a spinner stands here instead. If none is found, the headline
  // follows.
  const header = campaign ? <AuthCampaignHeader campaign={campaign} /> : <SignUpHeadline />;
  return (
    // The extra height keeps the button under the focused field in sight.
    <KeyboardAwareScrollView ref={scrollRef} extraScrollHeight={activeTabIndex === SIGN_IN ? 100 : 80}>
      <SignUpHomeContainer
        testID="signup-home-container"
        bg={campaign?.campaingBackgroundColor?.hex ?? theme.token('background-default')}
      >
        <AuthContainer>
          <Box minHeight={campaign ? '150px' : '0px'} alignItems="center" justifyContent="center">
            {isLoading ? <LoadingAnimation /> : header}
          </Box>
          <SignUpContainer>
            {isSingleEntry ? (
              <SingleAuthTabView onLanguageSelectorPress={onLanguageSelectorPress} />
            ) : (
              <AuthTabs
                activeTabIndex={activeTabIndex}
                onTabChange={setActiveTabIndex}
                showOtpForm={showOtpForm}
                extraFields={extraFields}
                onLanguageSelectorPress={onLanguageSelectorPress}
              />
            )}
          </SignUpContainer>
        </AuthContainer>
      </SignUpHomeContainer>
    </KeyboardAwareScrollView>
  );
}

/** Where signed-out guests join or sign in. */
export function SignUpHome() {
  // The frame's own scrolling is turned off, because the content brings a scroll view that minds
  // the keyboard.
  const openLanguageSheet = useLanguageSheet();
  return (
    <BaseScreen
      title={useIntl().formatMessage({ id: 'joinNowSignIn' })}
      backArrowRoute={ROUTES.HOME}
      noScrollView
      primaryRightSlot={null}
    >
      <SignupHome onLanguageSelectorPress={openLanguageSheet} />
    </BaseScreen>
  );
}
