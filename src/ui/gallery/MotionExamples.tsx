/*
 * Shows the motion helpers at work in a row that opens and closes. One flag turns the arrow, fades
 * the text in and tells assistive technology that the row is expanded.
 */
import { useState } from 'react';
import { HStack, Icon, Pressable, Text } from '@/universal-components';
import { Example } from '@/universal-components/gallery/Example';
import { VisuallyHidden } from '../accessibility/VisuallyHidden';
import { FadeInAnimatedView } from '../motion/FadeInAnimatedView';
import { RotateAnimatedView } from '../motion/RotateAnimatedView';
import { Frame } from './Frame';

/**
 * FadeInAnimatedView stays mounted and is told its state, whereas the hidden alert is mounted at
 * each opening, so it counts as new each time. The last line shows what happens to content below.
 */
const OpeningRow = () => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Example title="A row that opens">
      <Pressable onPress={() => setIsOpen(!isOpen)} accessibilityState={{ expanded: isOpen }}>
        <HStack justifyContent="space-between" py="3">
          <Text>Nutrition</Text>
          <RotateAnimatedView isRotated={isOpen}>
            <Icon variant="select" />
          </RotateAnimatedView>
        </HStack>
      </Pressable>
      <FadeInAnimatedView isVisible={isOpen}>
        <Text>250 calories</Text>
      </FadeInAnimatedView>
      {isOpen && <VisuallyHidden role="alert" accessibilityLabel="The row is open" />}
      <Text>Allergens</Text>
    </Example>
  );
};

export const MotionExamples = () => (
  <Frame>
    <OpeningRow />
  </Frame>
);
