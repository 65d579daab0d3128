import { Children, Fragment, isValidElement, type PropsWithChildren } from 'react';
import { Card, Text, VStack } from '@/vq-design-system/src';
import { Line } from '../controls/Line';

/** A card of rows with a line between each two. The rows bring their own space above and below. */
export function Section({ title, testID, children }: PropsWithChildren<{ title?: string; testID?: string }>) {
  const rows = Children.toArray(children).filter((row) => isValidElement(row));
  return (
    <VStack space="3" testID={testID}>
      {title ? (
        <Text variant="headingS" accessibilityRole="header">
          {title}
        </Text>
      ) : null}
      <Card px="4">
        {rows.map((row, index) => (
          <Fragment key={row.key}>
            {index > 0 && <Line marginY="0" />}
            {row}
          </Fragment>
        ))}
      </Card>
    </VStack>
  );
}
