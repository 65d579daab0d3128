/*
 * Stacks two centred text blocks with a picture of the card on a phone between them. It holds no
 * state and no navigation; EverydayCardOnTheWayScreen and ReportCardLostSuccess put their own
 * header and footer around it.
 */
import { Text, VStack } from '@/vq-design-system/src';
import { CardOnPhone } from '../../cards/components/CardOnPhone';
import { ScreenBody } from '../components/Screen';

/**
 * The names must equal the copy keys that EverydayCardOnTheWayScreen spreads in; renaming one here
 * breaks that caller.
 */
interface NewCardNewsProps {
  heading: string;
  subHeading: string;
  headingSecond: string;
  subHeadingSecond: string;
}

/** Says that a card is in the mail, and what can be done meanwhile. */
export const NewCardNews = ({ heading, subHeading, headingSecond, subHeadingSecond }: NewCardNewsProps) => (
  <ScreenBody>
    <VStack space="2" mt="2">
      <Text variant="headingL" textAlign="center" accessibilityRole="header">
        {heading}
      </Text>
      <Text textAlign="center" color="secondary_1">
        {subHeading}
      </Text>
    </VStack>
    <CardOnPhone product="everyday" />
    <VStack space="2">
      <Text variant="headingS" textAlign="center" accessibilityRole="header">
        {headingSecond}
      </Text>
      <Text textAlign="center" color="secondary_1">
        {subHeadingSecond}
      </Text>
    </VStack>
  </ScreenBody>
);
