/*
 * Samples of cards: a body alone, one with header and footer, two with a fixed ratio, and one
 * inside a pressable. Most share the same content, so that only the card differs between them.
 */
import { Card } from '../../src/components/primitives/card/Card';
import { Box } from '../../src/components/primitives/layout/Box';
import { Pressable } from '../../src/components/primitives/pressable/Pressable';
import { Text } from '../../src/components/primitives/text/Text';
import { Example } from '../Example';

const Content = () => (
  <Box p="4.5">
    <Text variant="headingS">Your morning usual</Text>
    <Text variant="bodyS" color="secondary_1">
      Medium dark roast and a toasted bagel
    </Text>
  </Box>
);

/**
 * Elements can be made once out here, since they depend on neither props nor state.
 */
const header = <Text variant="labelMd">Today</Text>;
const footer = <Text variant="labelS">$6.48</Text>;

/**
 * The two ratio samples differ in what sets the size: one leaves the height out, the other gives
 * it as 120. The pressable wraps the card, which itself takes no press handler.
 */
export const CardExamples = () => (
  <>
    <Example title="Body alone">
      <Card>
        <Content />
      </Card>
    </Example>
    <Example title="Header and footer">
      <Card header={header} footer={footer}>
        <Content />
      </Card>
    </Example>
    <Example title="Ratio 2, full width">
      <Card ratio={2}>
        <Content />
      </Card>
    </Example>
    <Example title="Ratio 1.5, height 120">
      <Card ratio={1.5} height={120} footer={footer} _footerContainer={{ p: '2' }}>
        <Text variant="labelS" p="2">
          Bagel
        </Text>
      </Card>
    </Example>
    <Example title="Pressable">
      <Pressable accessibilityRole="button">
        <Card>
          <Content />
        </Card>
      </Pressable>
    </Example>
  </>
);
