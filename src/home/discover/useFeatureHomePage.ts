/*
 * Loads the home page in two steps: first the page record, which lists its sections by kind and
 * id, then the contents of those sections. A page named by the experiment flag takes precedence,
 * and the usual page is requested once the former turns out not to exist. The ids found in the
 * chosen page feed the section queries, whose results are put back into the page's order. Loading,
 * gaps and retry all derive from these same query results.
 */
import { useEffect } from 'react';
import {
  useFeatureAppHomePageQuery,
  useFeatureWebHomePageQuery,
  useHomePageBannersQuery,
  useMarketingCardGroupsQuery,
  useMarketingTileGroupsQuery,
} from '@/api/content/generated/homePage.hooks';
import {
  useKelmsRewardsPointsSectionQuery,
  useRewardsSectionQuery,
} from '@/api/content/generated/loyalty.hooks';
import { HOMEPAGE_ID } from '@/content/model/featureIds';
import { isWebPlatform } from '@/core/config/environment';
import { useErrorContext } from '@/core/errors/errorContext';
import { useFlag } from '@/core/flags/flagContext';
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';
import noop from '@/core/utils/noop';
import { useAuthContext } from '@/identity/authContext';
import {
  getIdsOf,
  loadingStateBasedOnFirstComponent,
  orderPopulatedFeatureHomePageComponents,
  processFeatureHomePage,
  type SectionRecord,
} from './model/sections';

/**
 * Lower case on both sides makes the match independent of capitals. Without a navigator or a user
 * agent the answer is false.
 */
const isHuaweiWebview = () => globalThis.navigator?.userAgent?.toLowerCase().includes('androidapp') ?? false;

/**
 * Chosen once, when the module loads, so that the same hook runs on every render, as React
 * requires.
 */
const useFeatureHomePageQuery =
  !isWebPlatform() || isHuaweiWebview() ? useFeatureAppHomePageQuery : useFeatureWebHomePageQuery;

/**
 * An empty list skips the request, so a kind that the page doesn't list costs nothing.
 */
const byIds = (_id_in: string[]) => ({ variables: { where: { _id_in } }, skip: _id_in.length === 0 });

/** Alerts, heroes and main heroes, in one request. */
function useBanners(ids: string[]) {
  const query = useHomePageBannersQuery(byIds(ids));
  const { allAlerts, allHeroes, allMainHeroes } = query.data ?? {};
  // Before the data arrives this holds three undefined entries, so later steps have to accept
  // holes.
  return { ...query, records: [allAlerts, allHeroes, allMainHeroes].flat() };
}

function useMarketingTileGroups(ids: string[]) {
  const query = useMarketingTileGroupsQuery(byIds(ids));
  return { ...query, records: query.data?.allMarketingTileGroups };
}

function useMarketingCardGroups(ids: string[]) {
  const query = useMarketingCardGroupsQuery(byIds(ids));
  return { ...query, records: query.data?.allMarketingCardGroups };
}

function useRewardsSection(id = '') {
  const query = useRewardsSectionQuery({ variables: { rewardsSectionId: id }, skip: !id });
  return { ...query, records: query.data?.RewardsSection };
}

function useKelmsRewardPointsSection(id = '') {
  const query = useKelmsRewardsPointsSectionQuery({
    variables: { kelmsRewardsPointsSectionId: id },
    skip: !id,
  });
  return { ...query, records: query.data?.KelmsRewardsPointsSection };
}

/** No kind costs more than one request, however often the page lists it. */
function useFeatureHomePageComponents(entries?: readonly SectionRecord[] | null) {
  const banners = useBanners(getIdsOf(entries, 'Alert', 'Hero', 'MainHero'));
  const tiles = useMarketingTileGroups(getIdsOf(entries, 'MarketingTileGroup'));
  const cards = useMarketingCardGroups(getIdsOf(entries, 'MarketingCardGroup'));
  // This query takes a single id, so the last one wins: ['a', 'b'] gives 'b'. An empty list gives
  // undefined, which the default turns into '' and so into a skipped query.
  const rewards = useRewardsSection(getIdsOf(entries, 'RewardsSection').at(-1));
  const points = useKelmsRewardPointsSection(getIdsOf(entries, 'KelmsRewardsPointsSection').at(-1));
  const queries = [banners, tiles, cards, rewards, points];
  // Lists are flattened by one level, while the single records of the last two queries pass
  // through as they are.
  const fetched = queries.flatMap<{ _id: string } | null | undefined>(({ records }) => records);
  return {
    featureHomePageComponents: orderPopulatedFeatureHomePageComponents(fetched, entries),
    featureHomePageComponentsLoading: loadingStateBasedOnFirstComponent(entries?.[0]?.__typename, {
      Alert: banners.loading,
      Hero: banners.loading,
      MainHero: banners.loading,
      MarketingTileGroup: tiles.loading,
      MarketingCardGroup: cards.loading,
      RewardsSection: rewards.loading,
      KelmsRewardsPointsSection: points.loading,
    }),
    queries,
  };
}

/** The page that the editors have put together for this guest. */
export function useFeatureHomePage() {
  const { isAuthenticated } = useAuthContext();
  const { setSanityDataRef } = useErrorContext();
  const testedId = useFlag(LaunchDarklyFlag.AB_TESTING_HOME_PAGE);
  const askFor = (featureHomePageId: string, skip: boolean) => ({
    variables: { featureHomePageId, isUserAuthenticated: isAuthenticated },
    skip,
  });
  const testedPage = useFeatureHomePageQuery(askFor(testedId ?? '', !testedId));
  // An experiment may name a page that isn't published. Then the usual page is shown.
  const isUsual = !testedId || testedPage.data?.FeatureHomePage === null;
  // Waits until the tested page has come back as null. While its data is undefined, as during
  // loading, the tested page stays the current one and its loading state is what the caller sees.
  const usualPage = useFeatureHomePageQuery(askFor(HOMEPAGE_ID, !isUsual));
  const page = isUsual ? usualPage : testedPage;
  const variant = processFeatureHomePage(page.data, isAuthenticated);
  const {
    featureHomePageComponents: components,
    featureHomePageComponentsLoading,
    queries,
  } = useFeatureHomePageComponents(variant?.components);

  // Hands the page to the error context after rendering, and again when either dependency changes.
  useEffect(() => {
    if (variant) setSanityDataRef(variant);
  }, [variant, setSanityDataRef]);

  return {
    featureHomePage: variant && { ...variant, components },
    featureHomePageLoading: page.loading || featureHomePageComponentsLoading,
    hasGaps: queries.some(({ error }) => error),
    // Asks again just for what is lacking: the page if there is none, and those sections whose
    // query failed. A rejected refetch is swallowed, so it doesn't surface as an unhandled
    // rejection.
    retry() {
      if (!variant) page.refetch().catch(noop);
      for (const { error, refetch } of queries) if (error) refetch().catch(noop);
    },
  };
}
