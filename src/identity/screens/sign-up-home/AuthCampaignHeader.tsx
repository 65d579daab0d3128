/*
 * Shows a campaign's picture and text above the sign-up forms, where the usual headline would
 * stand. Picture and text are both optional in the content.
 */
import { defaultBlockStyles } from '@/content/block-content/defaultBlockStyles';
import SanityBlockRenderer, { type BlockStyles } from '@/content/SanityBlockRenderer';
import Picture from '@/ui/picture/Picture';
import { Box, Header } from '@/universal-components';
import type { AuthCampaign } from './campaign';

const blockStyles: BlockStyles = {
  ...defaultBlockStyles,
  // Must follow the spread, or the default h2 would win over this centred one.
  h2: ({ children }) => (
    <Header variant="headerTwo" textAlign="center" mt="4" mb="2">
      {children}
    </Header>
  ),
};

export function AuthCampaignHeader({ campaign }: { campaign: AuthCampaign }) {
  // Without a picture in the content nothing is drawn for it, and a missing description becomes an
  // empty alt text.
  const image = campaign.campaignImage?.locale;
  return (
    <Box alignItems="center" mb="24px">
      {image && <Picture image={image} alt={campaign.campaignImageAltText?.locale ?? ''} maxWidth="64" />}
      <SanityBlockRenderer
        content={campaign.campaignText?.localeRaw}
        px="4"
        blockContentOverrides={blockStyles}
        textProps={{ fontSize: 'sm', textAlign: 'center' }}
      />
    </Box>
  );
}
