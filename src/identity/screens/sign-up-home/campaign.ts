/*
 * Names the link parameters and the campaign id that the sign-up screen knows, and derives the
 * campaign type from the generated query.
 */
import type { FeatureAccountFormQuery } from '@/api/content/generated/account';

/** What links to the sign-up screen may bring. */
export const AUTH_CAMPAIGN_PARAM_ID = 'campaignId';
export const PHYSICAL_CARD_NUMBER_PARAM = 'identifier';
export const BRAZE_ID_PARAM = 'bId';

export const CampaignIds = { PHYSICAL_CARD: 'link-card' } as const;

/**
 * NonNullable strips the nulls the query allows at each level.
 */
type AccountForm = NonNullable<FeatureAccountFormQuery['FeatureAccountForm']>;
export type AuthCampaign = NonNullable<NonNullable<AccountForm['activeCampaigns']>[number]>;
