/*
 * Shows the rewards code and the KelmCard as two tabs, with points and balance as their subtitles.
 * The route parameter and the page the guest came from go into the tab state, which changeTab
 * updates after logging the click. Two helper hooks run beside this: one reports the Android back
 * button, the other reads the card and the payment methods again when the screen comes back into
 * sight or the connection returns.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { BackHandler } from 'react-native';
import { useNetworkContext } from '@/api/network/networkContext';
import { useLocationContext } from '@/core/navigation/location/locationContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES, routes } from '@/core/navigation/routes';
import { useIsInSight } from '@/core/navigation/useIsInSight';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useStateOfParam } from '@/core/navigation/useStateOfParam';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { usePaymentContext } from '@/payments/paymentContext';
import { TabView } from '@/ui/tab-view/TabView';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Box } from '@/universal-components';
import { Container } from '../components/scanLayout';
import { useLogScanClick } from '../useLogScanClick';
import { LoyaltyKelmCard } from './kelm-card/LoyaltyKelmCard';
import { ScanRewards } from './ScanRewards';

/**
 * These numbers are positions in the `tabs` array, while renderScene goes by key. Reordering the
 * array without changing them would log and select the wrong tab.
 */
const REWARDS_TAB = 0;
const KELM_CARD_TAB = 1;

const TabContainer = Box.withConfig({ width: 'full', height: 'full' });

/** Only listens: the navigator handles the press too. */
function useAndroidBackButton(onPress: () => void) {
  useFocusEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      onPress();
      return false;
    });
    // Removed on blur as well as on unmount, so a back press on another screen doesn't reach
    // onPress.
    return () => listener.remove();
  });
}

/** The till changes points and balance behind the app's back, so both are read when the guest comes back. */
function useFreshOnReturn() {
  const { refetchActiveCard } = useLoyaltyActiveCard();
  const { refreshPaymentMethods } = usePaymentContext();
  const { connected } = useNetworkContext().connection;
  // Losing the connection makes this false, so getting it back counts as a return, even if the
  // guest never left the page.
  const isLive = useIsInSight() && connected;
  // The first refresh reads the card alone; later ones read the payment methods too. Opening the
  // page online sends one request, and leaving and coming back sends both. Opened offline, the
  // page has its first refresh when the connection arrives.
  const isFirst = useRef(true);
  // An effect event sees the latest functions without being a dependency, so the effect runs when
  // isLive changes and not each time a context hands out a new function.
  const refresh = useEffectEvent(() => {
    void refetchActiveCard();
    if (!isFirst.current) void refreshPaymentMethods();
    isFirst.current = false;
  });
  useEffect(() => {
    if (isLive) refresh();
  }, [isLive]);
}

/** The two things to scan: the rewards code and the KelmCard. */
export function Loyalty({ onDismiss }: { onDismiss: () => void }) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const logClick = useLogScanClick();
  const { tab } = useScreenParams(ROUTES.SCAN);
  const { referrerLocation } = useLocationContext();
  // The second argument is the KelmCard tab for guests who come from that card's account page, and
  // the rewards tab for others.
  const [activeTab, setActiveTab] = useStateOfParam(
    tab,
    referrerLocation === ROUTES.ACCOUNT.KELM_CARD ? KELM_CARD_TAB : REWARDS_TAB,
  );
  const { loyaltyDetails } = useLoyaltyActiveCard();
  const { getPrepaidPaymentMethod, getBalanceFromPaymentMethods, paymentProcessor } = usePaymentContext();
  // A balance is money of the card's own country, wherever the guest is.
  const { formatCurrencyForUser } = useUIContext();
  // Worked out even before the payment data is there; the subtitle below holds it back until
  // paymentProcessor is set.
  const balance = formatCurrencyForUser(getBalanceFromPaymentMethods(getPrepaidPaymentMethod()));
  useAndroidBackButton(onDismiss);
  useFreshOnReturn();

  // "–" until the points and the balance are known.
  const tabs = [
    {
      key: 'Kelm_Rewards',
      title: formatMessage({ id: 'kelmsRewardsHeader' }),
      subTitle: loyaltyDetails
        ? formatMessage({ id: 'loyaltyDropdownPoints' }, { points: loyaltyDetails.points ?? 0 })
        : '–',
    },
    {
      key: 'Kelm_Card',
      title: formatMessage({ id: 'kelmsCardHeader' }),
      subTitle: paymentProcessor ? balance : '–',
    },
  ];
  // TabView is controlled, so the tab doesn't change unless setActiveTab is called here.
  const changeTab = (index: number) => {
    logClick({ element: 'tab', element_name: index === REWARDS_TAB ? 'kelms_rewards' : 'kelm_card' });
    setActiveTab(index);
  };

  // The tab may be text from a link, hence Number: '1' becomes 1 and opens the KelmCard, while
  // 'abc' or undefined becomes NaN and falls back to the rewards tab, as does 7. The onDismiss
  // given to ScanRewards goes to the home page; the one from the props is used by the back button
  // alone.
  return (
    <TabContainer>
      <TabView
        fillsScreen
        color="inverted"
        tabs={tabs}
        activeTabIndex={Number(activeTab) === KELM_CARD_TAB ? KELM_CARD_TAB : REWARDS_TAB}
        handleTabIndexChange={changeTab}
        renderScene={({ route }) => (
          <Container px="$4" mb="0" tabIndex={0} _contentContainerStyle={{ flexGrow: 1 }}>
            {route.key === 'Kelm_Card' ? (
              <LoyaltyKelmCard />
            ) : (
              <ScanRewards onDismiss={() => navigate(routes.base)} />
            )}
          </Container>
        )}
      />
    </TabContainer>
  );
}
