/*
 * Puts a small centred disclaimer under an offer. The text is either the offer's own rich text,
 * drawn with the block styles and link serializer defined here, or the plain text shared by the
 * offers; `shouldUseCustomDisclaimer` makes the choice.
 */
import type { PortableTextMarkComponentProps } from '@portabletext/react';
import SanityBlockRenderer, { type BlockStyleProps, type BlockStyles } from '@/content/SanityBlockRenderer';
import { useFeatureDisclaimers } from '@/content/useFeatureDisclaimers';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { outsidePath } from '@/core/navigation/destination';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import { Box, Text } from '@/universal-components';
import type { LoyaltyOffer } from '../model/incentives';
import { isMoreInfoDisclaimerAvailable } from '../model/offers/offerHelpers';

export const DisclaimerContainer = Box.withConfig({
  maxWidth: '576px',
  alignSelf: 'center',
  mt: { base: '12', md: '8' },
  mb: { base: '12', md: '6' },
});
const DisclaimerText = Text.withConfig({
  variant: 'copyOne',
  color: Styles.color.black,
  fontSize: 'xs',
  m: '0',
  textAlign: 'center',
});

/**
 * A mark without an address or a text draws nothing, so words marked as a link disappear if their
 * `href` is missing. It draws the plain `text` rather than the children, so formatting nested in
 * the link is lost.
 */
const DisclaimerLink = ({ value, text }: PortableTextMarkComponentProps) =>
  value?.href && text ? (
    <LinkBase to={outsidePath(value.href)} isInline isUnderlined _text={{ fontSize: 'xs' }}>
      {text}
    </LinkBase>
  ) : null;

/**
 * Replaces normal paragraphs alone, so that rich text gets the same small centred look as the
 * shared text.
 */
const blockStyles: BlockStyles = {
  normal: ({ textProps, children }: BlockStyleProps) => (
    <DisclaimerText {...textProps}>{children}</DisclaimerText>
  ),
};
/**
 * The key `link` has to match the name of the mark in the content. Defined once outside the
 * component, the object stays the same between renders.
 */
const serializers = { marks: { link: DisclaimerLink } };

export const CustomDisclaimer = ({ content }: { content: unknown }) => (
  <SanityBlockRenderer content={content} blockContentOverrides={blockStyles} serializers={serializers} />
);

/** This chain shows the same disclaimer under every offer. */
export const shouldUseCustomDisclaimer = (_hasMoreInfo: boolean, _isEnabled: unknown): boolean => false;

/**
 * Asks for no more than `moreInfo`, so a caller needn't have a complete offer.
 */
export function OfferDisclaimer({ offer }: { offer?: Pick<LoyaltyOffer, 'moreInfo'> | null }) {
  const { featureDisclaimers } = useFeatureDisclaimers();
  const isEnabled = useFlag(LaunchDarklyFlag.ENABLE_MORE_INFO_OPTIONAL_OFFER_DISCLAIMER);
  // Comes after the hooks, which have to run in the same order at each render, also while the
  // offer is still missing.
  if (!offer) return null;
  return (
    <DisclaimerContainer>
      {shouldUseCustomDisclaimer(isMoreInfoDisclaimerAvailable(offer), isEnabled) ? (
        <CustomDisclaimer content={offer.moreInfo?.localeRaw} />
      ) : (
        <DisclaimerText>{featureDisclaimers?.offers?.locale}</DisclaimerText>
      )}
    </DisclaimerContainer>
  );
}
