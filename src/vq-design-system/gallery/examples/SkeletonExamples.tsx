/*
 * Shows the same card twice, once loading and once loaded, so that the two can be compared. Sample
 * mixes an avatar, texts, a badge, an icon and buttons, to show how each of them looks as a
 * skeleton.
 */
import { Icons } from '../../src/components/icons/icons';
import { Avatar } from '../../src/components/primitives/avatar/Avatar';
import { Badge } from '../../src/components/primitives/badge/Badge';
import { Button } from '../../src/components/primitives/button/Button';
import { Card } from '../../src/components/primitives/card/Card';
import { HStack, VStack } from '../../src/components/primitives/layout/layout';
import { Text } from '../../src/components/primitives/text/Text';
import { SkeletonArea } from '../../src/skeleton/SkeletonArea';
import { Example } from '../Example';

/**
 * Takes no props and knows nothing of loading. The difference between the two drawings comes from
 * the SkeletonArea around the first, so the content and layout stay equal without any effort here.
 */
const Sample = () => (
  <Card>
    <VStack p="4" space="4">
      <HStack space="3" alignItems="center">
        <Avatar>KD</Avatar>
        <VStack flex={1}>
          <Text variant="headingXs">Main Street</Text>
          <Text variant="bodyS" color="secondary_1">
            Open until 10 pm
          </Text>
        </VStack>
        <Badge size="large">{2}</Badge>
        <Icons.ChevronRight />
      </HStack>
      <Text variant="bodyS">
        Warm drinks, fresh baking and quick bites, ready when you are. Order ahead and skip the line.
      </Text>
      <HStack space="3">
        <Button variant="primary" flex={1}>
          Order
        </Button>
        <Button variant="secondary" flex={1}>
          Directions
        </Button>
      </HStack>
    </VStack>
  </Card>
);

/**
 * SkeletonArea goes inside the Example here, which leaves the section's title outside the loading
 * area.
 */
export const SkeletonExamples = () => (
  <>
    <Example title="Loading">
      <SkeletonArea connect>
        <Sample />
      </SkeletonArea>
    </Example>
    <Example title="Loaded">
      <Sample />
    </Example>
  </>
);
