import { Text, VStack } from '@/vq-design-system/src';
import { InactiveCard } from '@/vq-fs-app/cards/components/InactiveCard';
import { Intro } from '@/vq-fs-app/components/content/Intro';
import { TextLink } from '@/vq-fs-app/components/controls/TextLink';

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
