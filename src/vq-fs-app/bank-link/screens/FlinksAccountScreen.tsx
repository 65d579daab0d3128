/*
 * Opens the bank's sign-in page in a web view and turns its final redirect into a link request.
 * Each address change goes through `examine`, which looks for the login id of this attempt and
 * posts it. Success leads to the waiting screen, a refusal to the target from getRefusalTarget,
 * and a page that fails to load back to the linking step. `examine` and `handleError` share
 * `hasEnded`, so only the first of them to finish the attempt decides where it leads.
 */
import { useRef, useState } from 'react';
import { pause } from '@/core/utils/general';
import { WebView } from '@/platform/web-view/WebView';
import type { WebViewHandle } from '@/platform/web-view/webViewProps';
import { Box, Spinner } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { postLinkExternalBankingPartner } from '../../api/customer/customer';
import { useToast } from '../../components/controls/useToast';
import { getTestID } from '../../components/getTestID';
import { Header } from '../../components/onboarding/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy, getLanguage } from '../../copy/copy';
import type { NavigationTarget } from '../../navigation/routes';
import { navigateTo, useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { flinksIntegrationLink } from '../../session/environment';
import { getLinkStep, getRefusalTarget } from '../model/linkRoutes';
import { getRedirectAddress, readLoginId } from '../model/redirect';

/**
 * Encodes names and values: `{ tag: 'T', language: 'en' }` with "&" becomes "tag=T&language=en".
 */
const mapParamsToQueryString = (params: Record<string, string | number | boolean>, separator: string) =>
  Object.entries(params)
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(value)}`)
    .join(separator);

/** The page reports that it has loaded long before it shows anything, so it stays covered for this long. */
const COVER_MS = 2800;

export const delay = pause;

export function FlinksAccountScreen() {
  const navigation = useFsNavigation();
  const link = useFsParams('flinksAccount');
  const { token } = link;
  const toast = useToast();
  const copy = getCopy().FlinksFlow;
  const page = useRef<WebViewHandle>(null);
  // A ref changes at once, without waiting for a render, so a second report in the same tick
  // already sees it.
  const hasEnded = useRef(false);
  const [isCovered, setIsCovered] = useState(true);
  // Joined with "&" because the integration link already has a query. The tag is what
  // `readLoginId` later compares with the token, to tell this attempt's redirect from an earlier
  // one's.
  const uri = `${flinksIntegrationLink}&${mapParamsToQueryString({ tag: token, language: getLanguage() }, '&')}`;
  // Read back from the page's own address, so the redirect that is awaited is the one the page was
  // given.
  const redirectAddress = getRedirectAddress(uri);

  /** A guest who has closed the page meanwhile stays where they are. */
  const leave = (target: NavigationTarget, caution?: string) => {
    if (!navigation.isFocused()) return;
    if (caution) toast.caution({ message: caution });
    navigateTo(navigation, target);
  };

  const examine = ({ url, isLoading }: { url: string; isLoading: boolean }) => {
    const loginId = readLoginId(url, { redirectAddress, token });
    // An address that is still loading is left for a later report. With loading true, false, false
    // for the same redirect, the first is passed over, the second posts and the third stops at
    // `hasEnded`.
    if (!loginId || isLoading || hasEnded.current) return;
    // Set before the request goes out; set in its answer, it would let repeated reports post the
    // same login again.
    hasEnded.current = true;
    accepted(postLinkExternalBankingPartner({ id: loginId, token })).then(
      () => {
        page.current?.stopLoading();
        leave({ route: 'accountLinkLoader', params: { ...link, loginId } });
      },
      (error: unknown) => {
        logFsFailure('The bank account was not linked')(error);
        leave(getRefusalTarget(link), copy.accountLinkErrorFlinks);
      },
    );
  };

  const uncover = () => delay(COVER_MS).then(() => setIsCovered(false));

  const handleError = async () => {
    // The flag is checked after this wait, not before, so a redirect that is recognised during
    // those 2.8 seconds wins over the error.
    await uncover();
    if (hasEnded.current) return;
    hasEnded.current = true;
    leave(getLinkStep(link), copy.errorToast);
  };

  const header = (
    <Header
      title={copy.headerTitle}
      hideBackButton
      hideSecondaryHeader
      hideExitConformationModal
      navigationParams={getLinkStep(link)}
    />
  );
  return (
    <Screen header={header} scrolls={false} paddingX="0" backgroundColor="base.freshWhite">
      <WebView
        ref={page}
        source={{ uri }}
        title={copy.headerTitle}
        // "https://*" because each bank has its own host for signing in. The other two are listed for local servers
        // without HTTPS.
        allowedOrigins={['https://*', flinksIntegrationLink, redirectAddress]}
        onLoad={uncover}
        onError={handleError}
        onAddressChange={examine}
      />
      {isCovered && (
        <Box
          position="absolute"
          top={0}
          right={0}
          bottom={0}
          left={0}
          alignItems="center"
          justifyContent="center"
          backgroundColor="base.freshWhite"
          testID={getTestID('bank-page-cover')}
        >
          <Spinner width={64} />
        </Box>
      )}
    </Screen>
  );
}
