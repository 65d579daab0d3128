/*
 * Looks up the campaign named by the sign-up route's params among the active ones in the editors'
 * content, and turns a campaign into the extra field it brings. What `useCampaignOfRoute` returns
 * has the shape that `useAuthCampaign` takes.
 */
import { ROUTES } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { AUTH_CAMPAIGN_PARAM_ID, type AuthCampaign, CampaignIds } from './campaign';
import { PhysicalCardCampaignFields } from './PhysicalCardCampaignFields';
import { useFeatureAccountForm } from './useFeatureAccountForm';

interface CampaignOfRoute {
  campaignId?: string;
  campaignContent?: AuthCampaign;
}

/** The field that a campaign adds to the forms. */
export function useAuthCampaign({ campaignId, campaignContent }: CampaignOfRoute) {
  const hasCardField = campaignContent?.shouldDisplayExtraFields && campaignId === CampaignIds.PHYSICAL_CARD;
  return { extraFields: hasCardField ? <PhysicalCardCampaignFields /> : null };
}

/** The active campaign that the guest's link names. */
export function useCampaignOfRoute() {
  const campaignId = useScreenParams(ROUTES.SIGNUP)[AUTH_CAMPAIGN_PARAM_ID]?.toString();
  const { featureAccountForm, featureAccountFormLoading } = useFeatureAccountForm();
  // Without an id the list stays empty, so an active campaign that has no id can't match the
  // missing one.
  const campaigns = campaignId ? (featureAccountForm?.activeCampaigns ?? []) : [];
  const campaign = campaigns.find((active) => active?.campaignId === campaignId);
  // A guest without a campaign link never waits: `isLoading` is false even while the content
  // loads.
  return {
    campaignId,
    campaignContent: campaign ?? undefined,
    isLoading: Boolean(campaignId) && featureAccountFormLoading,
  };
}
