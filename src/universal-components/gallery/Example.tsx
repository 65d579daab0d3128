import type { PropsWithChildren } from 'react';
import { HStack, Text, VStack } from '..';

interface ExampleProps extends PropsWithChildren {
  title: string;
  /** Puts the samples side by side. */
  isRow?: boolean;
  /** Puts them on a dark ground. */
  isReversed?: boolean;
}

/** Some samples of a component under a title. */
export const Example = ({ title, isRow = false, isReversed = false, children }: ExampleProps) => {
  const Samples = isRow ? HStack : VStack;
  return (
    <VStack space="2" mb="4">
      <Text variant="copyTwo" bold>
        {title}
      </Text>
      <Samples
        space="3"
        {...(isRow && { alignItems: 'center', flexWrap: 'wrap' })}
        {...(isReversed && { bg: 'coffeeBrown', p: '3', rounded: 'xl' })}
      >
        {children}
      </Samples>
    </VStack>
  );
};
