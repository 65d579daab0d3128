/*
 * Lays out a notice that something has to wait for card activation: title and reason, a support
 * link, then a picture of the inactive card. ReportCardLostStep1 and ResetPINCardStatusCheckScreen
 * supply the texts and add their own button for activating.
 */
import { Box, Text, VStack } from '@/vq-design-system/src';
import { cardPictures } from '../../cards/cardPictures';
import { CardPicture } from '../../cards/components/CardPicture';
import { Intro } from '../../components/content/Intro';
import { TextLink } from '../../components/controls/TextLink';
import { getCopy } from '../../copy/copy';

const InactiveCard = () => (
  <Box width={240} alignSelf="center">
    <CardPicture source={cardPictures.inactive} alt={getCopy().cardPicture.inactive} />
  </Box>
);

interface ActivateFirstNoticeProps {
  title: string;
  reason: string;
  /**
   * The markup puts a space between this text and the link, so the string needs none at its end.
   */
  beforeLink: string;
  supportLink: string;
}

/** For what can't be done until the card in the mail has been activated. */
export const ActivateFirstNotice = ({ title, reason, beforeLink, supportLink }: ActivateFirstNoticeProps) => (
  <VStack space="4">
    <Intro title={title}>{reason}</Intro>
    <Text color="secondary_1" mb="4">
      {beforeLink} <TextLink to="Chatbot">{supportLink}</TextLink>
    </Text>
    <InactiveCard />
  </VStack>
);
