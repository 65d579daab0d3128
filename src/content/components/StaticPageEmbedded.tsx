/*
 * Asks for the page at a given path and draws it in a box that fills the space it gets. The path
 * goes in through an effect, and the hook gives back either a page or a not-found flag. A skeleton
 * stands in while there is no page or the sign-in rule hides it.
 */
import { type ComponentProps, useEffect } from 'react';
import { useRoute } from '@/core/navigation/useRoute';
import { Box } from '@/universal-components';
import { useGetStaticPageByRoute } from '../useGetStaticPageByRoute';
import { useSignInRule } from '../useSignInRule';
import { NotFound } from './NotFound';
import { StaticPageSkeleton } from './pageStates';
import { RenderCurrentStaticPage } from './RenderCurrentStaticPage';

type Props = { pathname: string } & Pick<
  ComponentProps<typeof RenderCurrentStaticPage>,
  'currentPageOverrideCss'
>;

/** Shows a page of the content system inside another screen. */
export function StaticPageEmbedded({ pathname, currentPageOverrideCss }: Props) {
  const { currentPage, getStaticPageByRouteId, is404 } = useGetStaticPageByRoute();
  // The rule gets the path of the screen around the page, not the `pathname` of the page itself.
  const isHidden = useSignInRule(currentPage, useRoute().pathname);
  useEffect(() => getStaticPageByRouteId(pathname), [getStaticPageByRouteId, pathname]);

  if (is404) return <NotFound />;
  return (
    <Box flex={1} testID="static-page-embeded">
      {currentPage && !isHidden ? (
        <RenderCurrentStaticPage {...{ currentPage, currentPageOverrideCss }} />
      ) : (
        <StaticPageSkeleton />
      )}
    </Box>
  );
}
