/*
 * Shows the content page that belongs to the current route. `StaticPageContainer` loads the list
 * of pages and looks up the path. `MatchedPage` then fetches and draws the page it found, while
 * `UnknownPage` redirects to a localized route or says that nothing was found. The page manager
 * holds one current page for all screens, so a screen must check that it is its own before drawing
 * it.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useLocale } from '@/core/locale/intlContext';
import { type Destination, outsidePath } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { BackArrowHistory } from '@/ui/header/BackArrowHistory';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { BlankScreen } from '@/ui/screens/BlankScreen';
import { UclWrapper } from '@/ui/screens/UclWrapper';
import { Box } from '@/universal-components';
import { NotFound } from '../components/NotFound';
import { PageLoadFailed, StaticPageSkeleton } from '../components/pageStates';
import { RenderCurrentStaticPage } from '../components/RenderCurrentStaticPage';
import { findPageRoute, type PageRoute, toSlug } from '../model/staticPages';
import { usePageManagerContext } from '../pageManagerContext';
import { useRoutes } from '../useRoutes';
import { useSignInRule } from '../useSignInRule';

/**
 * The language in which the last page was loaded. It lives outside the screen, since the page manager keeps that
 * page.
 */
let rememberedLanguage = '';

/**
 * Asking changes the answer: a second call with the same language returns false. It must therefore
 * be called just once for each retrieval.
 */
function rememberLanguage(language: string) {
  const hasChanged = language !== rememberedLanguage;
  rememberedLanguage = language;
  return hasChanged;
}

function MatchedPage({ route, slug }: { route: PageRoute; slug: string }) {
  const { currentPage, currentPageLoading, currentPageFailed, retrieveStaticPageById, refetchStaticPage } =
    usePageManagerContext();
  const { language, region } = useLocale();
  const isFocused = useIsFocused();
  // Another screen may have asked for a different page since. This one then counts as having none,
  // and asks again when it regains focus.
  const page = currentPage?._id === route._id ? currentPage : undefined;
  const isHidden = useSignInRule(page, `/${slug}`);

  const retrieve = useEffectEvent(() => {
    // Comes before the branches, so the language is noted even when the page has to be fetched
    // from scratch. A page that is already held is refetched only after a change of language, not
    // on a mere return to the screen.
    const isInOtherLanguage = rememberLanguage(language);
    if (page && isInOtherLanguage) refetchStaticPage();
    else if (!page)
      retrieveStaticPageById(route._id, route.path?.current === routes.nutritionExplorer.slice(1));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may call for another answer
  useEffect(() => {
    // Screens lower in the stack stay mounted. Without this check they too would ask for their
    // pages and push out the one on show.
    if (isFocused) retrieve();
  }, [isFocused, route._id, language, region]);

  if (isHidden) return null;
  if (page && !currentPageLoading) {
    return (
      <Box flex={1} testID="static-page">
        <BackArrowHistory />
        <RenderCurrentStaticPage currentPage={page} />
      </Box>
    );
  }
  // During a retry `currentPageLoading` is true, so the skeleton replaces the failure message.
  return currentPageFailed && !currentPageLoading ? (
    <PageLoadFailed onRetry={refetchStaticPage} />
  ) : (
    <StaticPageSkeleton />
  );
}

function Redirect({ to, reason }: { to: Destination; reason: string }) {
  const { navigate } = useNavigation();
  // Without `replace`, going back would land on this screen and redirect once more.
  useEffect(() => navigate(to, { replace: true }), [navigate, to]);
  return <BlankScreen context={{ reason }} />;
}

function UnknownPage({ path }: { path: string }) {
  // A path that comes back unchanged has no other localized form, so there is nowhere to redirect
  // to.
  const localized = useRoutes().getLocalizedRouteForPath(path);
  return localized === path ? (
    <NotFound />
  ) : (
    <Redirect to={outsidePath(localized)} reason="Redirecting to localized route" />
  );
}

function StaticPageContainer() {
  const {
    routes: pageRoutes,
    routesLoading,
    routesFailed,
    loadRoutes,
    loadRoutesHasBeenCalled,
  } = usePageManagerContext();
  const { name } = useRoute();
  const { staticPagePath = name } = useScreenParams(routes.staticPage);
  useEffect(() => loadRoutes(), [loadRoutes]);

  // `loadRoutes` runs in an effect, after the first render. Until then the list is empty but not
  // loading, and without the first check a valid path would be taken for an unknown one.
  if (!loadRoutesHasBeenCalled || routesLoading) return <StaticPageSkeleton />;
  if (routesFailed) return <PageLoadFailed onRetry={loadRoutes} />;
  const slug = toSlug(String(staticPagePath));
  const route = findPageRoute(pageRoutes, slug);
  return route ? (
    <MatchedPage key={route._id} route={route} slug={slug} />
  ) : (
    <UnknownPage path={`/${slug}`} />
  );
}

export const StaticPage = () => (
  <BaseScreen title="" variant="standard" noScrollView>
    <UclWrapper>
      <StaticPageContainer />
    </UclWrapper>
  </BaseScreen>
);
