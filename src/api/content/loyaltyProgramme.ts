/*
 * Reads three parts of the loyalty configuration: the reward categories, the bank tier and the
 * tiers for quick selection. The types are written by hand and leave nearly everything but `_id`
 * optional, so readers have to allow for absent fields as well as null ones.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import { lazyDocument } from '../lazyDocument.ts';

// `_LANG_` stands for the guest's language. Each asks for the configuration's `_id`, so that the cache joins
// their answers.

export interface RewardTierRecord {
  _id: string;
  name?: { locale?: string | null } | null;
  description?: { localeRaw?: unknown } | null;
  points?: number | null;
  image?: { asset?: { _id: string } | null } | null;
}

export interface RewardCategory extends Pick<RewardTierRecord, '_id' | 'name' | 'description'> {
  options?: RewardTierRecord[] | null;
}

/** Its name lies under the language's own code, and is never shown. */
export type BankTier = Omit<RewardTierRecord, 'name'> & { name?: Record<string, string> | null };

/**
 * The answer is a list, even for a single configuration, and may be empty.
 */
export interface Configurations<Members> {
  allLoyaltyConfigurations: Members[];
}

/**
 * `Record<string, never>` keeps callers from passing variables, since none of the queries declares
 * one.
 */
type ConfigurationQuery<Members> = TypedDocumentNode<Configurations<Members>, Record<string, never>>;

/**
 * With `fr` this reads `name { locale: fr } description { localeRaw: frRaw }`.
 */
const texts = 'name { locale: _LANG_ } description { localeRaw: _LANG_Raw }';

export const GetLoyaltyCategoryQuery: ConfigurationQuery<{ categories?: RewardCategory[] | null }> =
  lazyDocument(`
query LoyaltyCategory {
  allLoyaltyConfigurations {
    _id
    categories { _id ${texts} options { ${texts} points _id image { asset { _id } } } }
  }
}`);

/**
 * The name has no `locale` alias here, so French comes back as `{ fr: … }`, which is why BankTier
 * types it as a record.
 */
export const GetLoyaltyTierQuery: ConfigurationQuery<{ bankMyRewardTier?: BankTier | null }> = lazyDocument(`
query LoyaltyTier {
  allLoyaltyConfigurations {
    _id
    bankMyRewardTier { name { _LANG_ } description { localeRaw: _LANG_Raw } points _id }
  }
}`);

export const GetLoyaltyOnboardingQuickSelectTierQuery: ConfigurationQuery<{
  onboardingQuickSelectTiers?: RewardTierRecord[] | null;
}> = lazyDocument(`
query LoyaltyOnboardingQuickSelectTier {
  allLoyaltyConfigurations {
    _id
    onboardingQuickSelectTiers { ${texts} points _id }
  }
}`);
