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
import { isWebPlatform } from '@/core/config/environment';
import { useErrorContext } from '@/core/errors/errorContext';
import { useFlag } from '@/core/flags/flagContext';
import { LaunchDarklyFlag } from '@/core/flags/launchDarklyFlag';
import noop from '@/core/utils/noop';
import { useAuthContext } from '@/identity/authContext';
import { HOMEPAGE_ID } from '@/menu/model/featureIds';
import {
  getIdsOf,
  loadingStateBasedOnFirstComponent,
  orderPopulatedFeatureHomePageComponents,
  processFeatureHomePage,
  type SectionRecord,
} from './model/sections';

const isHuaweiWebview = () => globalThis.navigator?.userAgent?.toLowerCase().includes('androidapp') ?? false;

const useFeatureHomePageQuery =
  !isWebPlatform() || isHuaweiWebview() ? useFeatureAppHomePageQuery : useFeatureWebHomePageQuery;

const byIds = (_id_in: string[]) => ({ variables: { where: { _id_in } }, skip: _id_in.length === 0 });

/** No kind costs more than one request, however often the page lists it. */
function useFeatureHomePageComponents(entries?: readonly SectionRecord[] | null) {
  const rewardsSectionId = getIdsOf(entries, 'RewardsSection').at(-1) ?? '';
  const kelmsRewardsPointsSectionId = getIdsOf(entries, 'KelmsRewardsPointsSection').at(-1) ?? '';
  const banners = useHomePageBannersQuery(byIds(getIdsOf(entries, 'Alert', 'Hero', 'MainHero')));
  const tiles = useMarketingTileGroupsQuery(byIds(getIdsOf(entries, 'MarketingTileGroup')));
  const cards = useMarketingCardGroupsQuery(byIds(getIdsOf(entries, 'MarketingCardGroup')));
  const rewards = useRewardsSectionQuery({ variables: { rewardsSectionId }, skip: !rewardsSectionId });
  const points = useKelmsRewardsPointsSectionQuery({
    variables: { kelmsRewardsPointsSectionId },
    skip: !kelmsRewardsPointsSectionId,
  });

  const { allAlerts, allHeroes, allMainHeroes } = banners.data ?? {};
  const fetched = [
    allAlerts,
    allHeroes,
    allMainHeroes,
    tiles.data?.allMarketingTileGroups,
    cards.data?.allMarketingCardGroups,
    rewards.data?.RewardsSection,
    points.data?.KelmsRewardsPointsSection,
  ].flat();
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
    queries: [banners, tiles, cards, rewards, points],
  };
}

/** The page that the editors have put together for this guest. */
export function useFeatureHomePage() {
  const { isAuthenticated } = useAuthContext();
  const { setSanityDataRef } = useErrorContext();
  const featureHomePageId = useFlag(LaunchDarklyFlag.AB_TESTING_HOME_PAGE) || HOMEPAGE_ID;
  const page = useFeatureHomePageQuery({
    variables: { featureHomePageId, isUserAuthenticated: isAuthenticated },
  });
  const variant = processFeatureHomePage(page.data, isAuthenticated);
  const {
    featureHomePageComponents: components,
    featureHomePageComponentsLoading,
    queries,
  } = useFeatureHomePageComponents(variant?.components);

  useEffect(() => {
    if (variant) setSanityDataRef(variant);
  }, [variant, setSanityDataRef]);

  return {
    featureHomePage: variant && { ...variant, components },
    featureHomePageLoading: page.loading || featureHomePageComponentsLoading,
    hasGaps: queries.some(({ error }) => error),
    retry() {
      for (const { error, refetch } of [page, ...queries]) if (error) refetch().catch(noop);
    },
  };
}
