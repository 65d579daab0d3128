import type { PropsWithChildren } from 'react';
import { HStack, VStack } from '../src/components/primitives/layout/layout';
import { Text } from '../src/components/primitives/text/Text';

interface ExampleProps extends PropsWithChildren {
  title: string;
  /** Puts the samples side by side. */
  isRow?: boolean;
}

/** Some samples of a component under a title. */
export const Example = ({ title, isRow = false, children }: ExampleProps) => (
  <VStack space="2">
    <Text variant="labelXs" color="secondary_2">
      {title}
    </Text>
    {isRow ? (
      <HStack space="3" flexWrap="wrap" alignItems="center">
        {children}
      </HStack>
    ) : (
      <VStack space="3">{children}</VStack>
    )}
  </VStack>
);
