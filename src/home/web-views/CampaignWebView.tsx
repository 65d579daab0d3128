/*
 * Shows one web page inside the app and carries messages between the two. The page gets its
 * globals before its content loads, and what it posts is checked against the own origins before it
 * becomes a logged event, a token script sent back into the page, or a step back in the app. One
 * state value, loading, loaded or failed, decides whether the cover, the page or the retry screen
 * is seen. A refused address never opens in the view, but may be passed on to openExternalLink.
 */
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { BackHandler } from 'react-native';
import { PageLoadFailed } from '@/content/components/pageStates';
import { useAppDependencies } from '@/core/container/appContext';
import { useLocalization } from '@/core/locale/localizationContext';
import { logFailure } from '@/core/logging/logFailure';
import { openExternalLink } from '@/core/navigation/externalLink';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useTimeout } from '@/core/utils/useTimeout';
import { useAuthContext } from '@/identity/authContext';
import { WebView } from '@/platform/web-view/WebView';
import type { WebViewHandle } from '@/platform/web-view/webViewProps';
import { BaseScreen, type BaseScreenProps } from '@/ui/screens/BaseScreen';
import { CustomSafeAreaView } from '@/ui/screens/CustomSafeAreaView';
import { Box, Spinner } from '@/vq-design-system/src';
import {
  FIX_VIEWPORT,
  getFriendlyOrigins,
  getOutsidePages,
  getOwnOrigins,
  readPageMessage,
  writeGlobals,
  writeTokenAnswer,
} from './pageProtocol';

const LONGEST_LOAD_MS = 30_000;

interface CampaignWebViewProps {
  source: string;
  /** For screen readers. */
  title: string;
  /** The app's own when left out. */
  region?: string;
  includeBaseScreen?: boolean;
  baseScreenProps?: Partial<BaseScreenProps>;
}

/** While the view has an earlier page, the phone's back button goes there first. */
function useBackInside(view: RefObject<WebViewHandle | null>, hasEarlierPage: boolean) {
  // Both must hold: a screen that stays mounted beneath another would otherwise take the button
  // from the screen on top.
  const walksHistory = useIsFocused() && hasEarlierPage;
  useEffect(() => {
    if (!walksHistory) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      view.current?.goBack();
      // True tells React Native that the press is dealt with, so the app's own step back doesn't
      // follow.
      return true;
    });
    return () => listener.remove();
  }, [walksHistory, view]);
}

const LoadingCover = () => (
  <Box
    position="absolute"
    width="100%"
    height="100%"
    alignItems="center"
    justifyContent="center"
    bg="surface_1"
  >
    <Spinner variant="loading" width="7" />
  </Box>
);

/** One of the chain's web pages, which may log events, ask for the guest's token and close itself. */
export function CampaignWebView({
  source,
  title,
  region,
  includeBaseScreen = false,
  baseScreenProps,
}: CampaignWebViewProps) {
  const { getCurrentLanguage, getCurrentRegion } = useLocalization();
  const { goBack } = useNavigation();
  const { logger } = useAppDependencies();
  const { getCurrentSession } = useAuthContext();
  const view = useRef<WebViewHandle>(null);
  // A lazy initial state keeps the script of the first render, so a later change of language or
  // region doesn't alter it under an open page.
  const [globals] = useState(() => writeGlobals(getCurrentLanguage(), region ?? getCurrentRegion()));
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [hasEarlierPage, setHasEarlierPage] = useState(false);
  // Some phones never report a page that doesn't answer as failed.
  useTimeout(() => setState('failed'), state === 'loading' && LONGEST_LOAD_MS);
  // A failed page unmounts the web view, and a listener left behind would swallow the press with
  // nothing to go back in.
  useBackInside(view, hasEarlierPage && state !== 'failed');

  async function answerWithToken(origin: string) {
    const idToken = (await getCurrentSession())?.idToken;
    // The screen may have closed during the wait, hence the optional call. A guest without an id
    // token gets no answer at all.
    if (idToken) view.current?.injectJavaScript(writeTokenAnswer(idToken, origin));
  }

  function receive(text: string, origin: string) {
    const message = readPageMessage(text, origin, getOwnOrigins());
    if (message?.type === 'MPARTICLE_LOG') logger.event(message.name, message.attributes, ['analytics']);
    // Nothing awaits this answer, so its rejection has to be caught here.
    if (message?.type === 'AUTH_FAILURE')
      answerWithToken(origin).catch(logFailure('A campaign page got no token', 'warn'));
    if (message?.type === 'CLOSE_WINDOW') goBack();
  }

  // Returning here takes the web view out of the tree, so a retry mounts a new one that loads the
  // source from the start.
  if (!source || state === 'failed') {
    return (
      <BaseScreen title={title}>
        <PageLoadFailed onRetry={() => setState('loading')} />
      </BaseScreen>
    );
  }

  // The cover lies over the web view instead of replacing it, because the page can load only while
  // mounted. A load reported after a failure leaves the state at failed.
  const page = (
    <Box flex={1}>
      <WebView
        ref={view}
        source={{ uri: source }}
        title={title}
        allowedOrigins={[...getOwnOrigins(), ...getFriendlyOrigins()]}
        refusedPages={getOutsidePages()}
        allowsBackForwardNavigationGestures
        injectedJavaScriptBeforeContentLoaded={globals}
        injectedJavaScript={FIX_VIEWPORT}
        onMessage={receive}
        onLoad={() => setState((old) => (old === 'failed' ? old : 'loaded'))}
        onError={() => setState('failed')}
        onAddressChange={({ canGoBack }) => setHasEarlierPage(canGoBack)}
        onRefuse={(address) => {
          if (/^(https|mailto|tel):/i.test(address)) void openExternalLink(address);
          // When the very address of this screen is refused, no page is left to show, so the
          // screen closes.
          if (address === source) goBack();
        }}
        testID="campaign-web-view"
      />
      {state === 'loading' && <LoadingCover />}
    </Box>
  );
  // The caller's props are spread last, so they win over the empty title and the detail variant.
  return includeBaseScreen ? (
    <BaseScreen title="" variant="detail" noScrollView {...baseScreenProps}>
      {page}
    </BaseScreen>
  ) : (
    <CustomSafeAreaView>{page}</CustomSafeAreaView>
  );
}
