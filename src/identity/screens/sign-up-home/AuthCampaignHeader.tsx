import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import Picture from '@/ui/picture/Picture';
import { Box } from '@/universal-components';
import type { AuthCampaign } from './campaign';

export function AuthCampaignHeader({ campaign }: { campaign: AuthCampaign }) {
  const image = campaign.campaignImage?.locale;
  return (
    <Box alignItems="center" mb="24px">
      {image && <Picture image={image} alt={campaign.campaignImageAltText?.locale ?? ''} maxWidth="64" />}
      <SanityBlockRenderer
        content={campaign.campaignText?.localeRaw}
        textProps={{ fontSize: 'sm', textAlign: 'center' }}
      />
    </Box>
  );
}
