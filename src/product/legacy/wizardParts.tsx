/*
 * Building blocks for the wizard's screen: the picture at the top, the row of controls at the foot
 * and the card of a main item. They are independent of each other and draw what they are given.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { PriceAndCalories } from '@/menu/components/PriceAndCalories';
import { useFormatCalories } from '@/menu/nutrition/energyFormatters';
import Styles from '@/ui/legacy-styles/styles';
import type { ContentImage } from '@/ui/picture/imageAsset';
import Picture from '@/ui/picture/Picture';
import { Box, Center, Header, HStack } from '@/universal-components';

export function Hero({ image, alt }: { image?: ContentImage | null; alt: string }) {
  // A window 900 high gives a picture 300 high. The hook renders again when the window's size
  // changes, for example on rotation.
  const height = useWindowDimensions().height / 3;
  return (
    <Center height={height}>
      <Picture image={image} alt={alt} height={height} objectFitContain />
    </Center>
  );
}

/** The wizard's foot. The last element takes the room that the others leave. */
export function WizardCtaWrapper({ elements }: { elements: readonly { element?: ReactNode }[] }) {
  // Empty elements are dropped before the layout, so that the last index belongs to something
  // visible. With a stepper, null and a button, the button is second of two and gets the free
  // room.
  const shown = elements.filter(({ element }) => element);
  return (
    <HStack
      width="full"
      px="4"
      py="4"
      space="3"
      justifyContent="space-between"
      borderTopWidth={1}
      borderTopColor="token.border-color-default"
    >
      {shown.map(({ element }, index) => (
        <Center key={index} flexDirection="row" flex={index === shown.length - 1 ? 1 : undefined}>
          {element}
        </Center>
      ))}
    </HStack>
  );
}

/** The card of a combo's main item. */
export function SimpleWizardItem({ title, calories }: { title: string; calories: number }) {
  // The price is hidden on this card, so the calories are all that PriceAndCalories has to show.
  const formatCalories = useFormatCalories();
  return (
    <Box bg={Styles.color.white} rounded="md" mt="4" mb="2">
      <Header variant="headerOne" aria-level={2} textAlign="center" marginBottom="1">
        {title}
      </Header>
      <PriceAndCalories currentPrice="" shouldHidePrice formattedCalories={formatCalories(calories)} />
    </Box>
  );
}
