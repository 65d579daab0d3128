/*
 * Opens the same modal with a short and a long body, and shows the close button in its looks on a
 * light and a dark ground. Each Sample keeps its own open state, and the bodies and the footer are
 * elements made once for the module.
 */
import { type ComponentProps, useState } from 'react';
import { Text } from '@/universal-components';
import { Example } from '@/universal-components/gallery/Example';
import ActionButton from '../buttons/ActionButton';
import { CloseButton } from '../modal/CloseButton';
import { Modal } from '../modal/Modal';
import { ModalContent, ModalHeading } from '../modal/modalParts';
import { Frame } from './Frame';

const paragraphs = Array.from({ length: 20 }, (_, index) => index + 1);

/**
 * The name goes to the button and the other props to Modal. They are spread last, so a sample may
 * replace the heading or even the open state.
 */
function Sample({ name, ...props }: ComponentProps<typeof Modal> & { name: string }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ActionButton onPress={() => setIsOpen(true)}>{name}</ActionButton>
      <Modal
        isOpen={isOpen}
        onDismiss={() => setIsOpen(false)}
        header={<ModalHeading>Some items are not available here</ModalHeading>}
        {...props}
      />
    </>
  );
}

/**
 * With flex 1 the content takes the free height, so the one line stands in the middle.
 */
const short = (
  <ModalContent flex={1} p="4" justifyContent="center">
    <Text textAlign="center">We will leave them out of your order.</Text>
  </ModalContent>
);
const long = (
  <ModalContent p="4">
    {paragraphs.map((number) => (
      <Text key={number} mb="4">
        {number}. The restaurant that you have chosen serves this only until eleven in the morning.
      </Text>
    ))}
  </ModalContent>
);
/**
 * Both samples share this footer. Its button has no handler, so the modal is closed through
 * onDismiss.
 */
const footer = (
  <ModalContent p="4">
    <ActionButton fullWidth>Continue</ActionButton>
  </ModalContent>
);

/**
 * The two grounds swap the inverted flag: with no background it is set on the dark one, with a
 * background on the light one.
 */
export const ModalExamples = () => (
  <Frame>
    <Example title="Modal">
      <Sample name="Short modal" body={short} footer={footer} />
      <Sample name="Long modal" body={long} footer={footer} />
    </Example>
    <Example title="Close button" isRow>
      <CloseButton />
      <CloseButton noBackground={false} inverted />
    </Example>
    <Example title="On a dark ground" isRow isReversed>
      <CloseButton inverted />
      <CloseButton noBackground={false} />
    </Example>
  </Frame>
);
