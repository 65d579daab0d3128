import { Box, Text, VStack } from '@/vq-design-system/src';
import { Intro } from '@/vq-fs-app/components/content/Intro';
import { TextLink } from '@/vq-fs-app/components/controls/TextLink';
import { getCopy } from '@/vq-fs-app/copy/copy';
import { cardPictures } from '../../cards/cardPictures';
import { CardPicture } from '../../cards/components/CardPicture';

const InactiveCard = () => (
  <Box width={240} alignSelf="center">
    <CardPicture source={cardPictures.inactive} alt={getCopy().cardPicture.inactive} />
  </Box>
);

interface ActivateFirstNoticeProps {
  title: string;
  reason: string;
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
