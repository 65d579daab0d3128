export const FeatureHomePageComponentTypes = {
  Alert: 'Alert',
  Hero: 'Hero',
  LockedOffers: 'LockedOffers',
  MainHero: 'MainHero',
  MarketingTileGroup: 'MarketingTileGroup',
  MarketingCardGroup: 'MarketingCardGroup',
  OffersSection: 'OffersSection',
  RecentItems: 'RecentItems',
  RewardsSection: 'RewardsSection',
  LiftTheLidSection: 'LiftTheLidSection',
  QuestsSection: 'QuestsSection',
  KelmsRewardsPointsSection: 'KelmsRewardsPointsSection',
} as const;

export type SectionKind = keyof typeof FeatureHomePageComponentTypes;

/** A section by its kind and id, with whatever has been fetched of it. */
export interface SectionRecord {
  _id: string;
  __typename: SectionKind;
}

type Entries = readonly (Partial<SectionRecord> | null)[] | null | undefined;

export const BRAND_ALLOWED_OFFERS_ON_HOMEPAGE = true;

/** Sections that show the guest's own data, so there is no content to load for them. */
const ID_ONLY_KINDS: readonly string[] = [
  'LockedOffers',
  'OffersSection',
  'RecentItems',
  'LiftTheLidSection',
  'QuestsSection',
];

export function processFeatureHomePage<Variant>(
  answer:
    | { FeatureHomePage?: { authenticated?: Variant | null; unauthenticated?: Variant | null } | null }
    | undefined,
  isAuthenticated: boolean,
) {
  return answer?.FeatureHomePage?.[isAuthenticated ? 'authenticated' : 'unauthenticated'] ?? null;
}

export const getIdsOf = (entries: Entries, ...kinds: SectionKind[]) =>
  (entries ?? []).flatMap((entry) =>
    entry?._id && entry.__typename && kinds.includes(entry.__typename) ? entry._id : [],
  );

/** Returns the loaded records in the page's order. Those that are still missing are left out. */
export function orderPopulatedFeatureHomePageComponents(
  fetched: readonly ({ _id: string } | null | undefined)[],
  entries: Entries,
): SectionRecord[] {
  return (entries ?? []).flatMap((entry) => {
    const { _id, __typename } = entry ?? {};
    if (!_id || !__typename) return [];
    const record = ID_ONLY_KINDS.includes(__typename)
      ? { _id }
      : fetched.find((candidate) => candidate?._id === _id);
    return record ? { ...record, __typename } : [];
  });
}

/** The page shows as soon as its first section has loaded. */
export const loadingStateBasedOnFirstComponent = (
  kind: SectionKind | undefined,
  loadingByKind: Partial<Record<SectionKind, boolean>>,
) => (kind && loadingByKind[kind]) ?? false;
