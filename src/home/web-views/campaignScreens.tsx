/*
 * Three screens that each find an address and hand it to CampaignWebView. Two build it from the
 * settings and a query, and the third asks the server for it. Two of them also depend on a flag,
 * and show the home page or redirect there when it is off. An address that can't be built is an
 * empty string, which CampaignWebView shows as a failed page.
 */
import { useEffect } from 'react';
import { useGetKelmShopUrlQuery } from '@/api/main/generated/user.hooks';
import { PageLoadFailed } from '@/content/components/pageStates';
import { env } from '@/core/config/environment';
import { getServiceAddress } from '@/core/config/settings';
import { useFlag } from '@/core/flags/flagContext';
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';
import { useFlagInTime } from '@/core/flags/useFlagInTime';
import { useLocalization } from '@/core/locale/localizationContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { ROUTES } from '@/core/navigation/routes';
import { useRedirect } from '@/core/navigation/useRedirect';
import noop from '@/core/utils/noop';
import { useAuthContext } from '@/identity/authContext';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Box, Spinner } from '@/vq-design-system/src';
import { HomePage } from '../HomePage';
import { CampaignWebView } from './CampaignWebView';

/** Empty if the build's settings name no such host. */
function getPageAddress(production: string, other: string, query: string) {
  const host = getServiceAddress(env() === 'prod' || env() === 'qa' ? production : other);
  return host ? `${host}/?${query}` : '';
}

export function KelmsForGood() {
  const { getLocalizedStringById, getCurrentLanguage } = useLocalization();
  const title = getLocalizedStringById('kelmsForGoodTitle');
  const source = getPageAddress(
    'kelmsForGood',
    'kelmsForGoodDevelopment',
    `kelmsLang=${getCurrentLanguage()}&isNative=true`,
  );
  // The title is given twice because CampaignWebView leaves its base screen's title empty unless
  // baseScreenProps names one.
  return (
    <CampaignWebView
      source={source}
      title={title}
      includeBaseScreen
      baseScreenProps={{ variant: 'standard', title }}
    />
  );
}

export function HockeyChallenge() {
  const { getLocalizedStringById, getCurrentLanguage } = useLocalization();
  const legacyId = useAuthContext().user?.vqLegacyCognitoId;
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_VQ_HOCKEY_CHALLENGE) === true;
  useEffect(() => {
    // Logged from an effect, so that redrawing the screen with the flag still off doesn't repeat
    // the warning.
    if (!isEnabled) defaultLogger.warn('Access to hockey challenge is disabled');
  }, [isEnabled]);

  // The home page is drawn in place, without navigation, so the route stays the same. The return
  // stands after the hooks, which must run in the same order on each render.
  if (!isEnabled) return <HomePage />;
  // An id "abc" becomes "us-east-1:abc"; without one the query carries an empty userId instead of
  // the bare prefix.
  const userId = legacyId ? `us-east-1:${legacyId}` : '';
  const query = `kelmsLang=${getCurrentLanguage()}&isNative=true&userId=${userId}&env=${env()}&adsEnabled=false&cachedDate=20231005`;
  return (
    <CampaignWebView
      source={getPageAddress('hockeyChallenge', 'hockeyChallengeExperimental', query)}
      title={getLocalizedStringById('hockey')}
    />
  );
}

export function KelmShop() {
  const title = useLocalization().getLocalizedStringById('kelmShop');
  const { navigate } = useNavigation();
  // Compared with false below, because a flag that isn't known yet must neither redirect nor open
  // the page.
  const isEnabled = useFlagInTime(LaunchDarklyFlag.ENABLE_KELM_SHOP);
  // Outside the cache, so that no later answer changes the address under the open page.
  const { data, loading, refetch } = useGetKelmShopUrlQuery({ fetchPolicy: 'no-cache' });
  useRedirect(isEnabled === false, () => navigate(ROUTES.HOME));

  if (isEnabled === false) return null;
  if (isEnabled && data?.url) return <CampaignWebView source={data.url} title={title} />;
  // Reached while the flag is unknown, even if the address has already come, or when the flag is
  // on and there is no address. Only the second case, once loading has ended, offers a retry.
  return (
    <BaseScreen title={title}>
      {loading || !isEnabled ? (
        <Box flex={1} alignItems="center" justifyContent="center">
          <Spinner variant="loading" width="7" />
        </Box>
      ) : (
        <PageLoadFailed onRetry={() => refetch().catch(noop)} />
      )}
    </BaseScreen>
  );
}
