/*
 * Puts rows into a titled card with a line between neighbours, so three rows get two lines.
 */
import { Children, Fragment, isValidElement, type PropsWithChildren } from 'react';
import { Card, Text } from '@/vq-design-system/src';
import { Line } from '../../components/controls/Line';

export function ManagementCardsComponent({ title, children }: PropsWithChildren<{ title: string }>) {
  // `toArray` gives each element a key and drops `null` and booleans, and the filter drops plain
  // text. A row switched off by a condition thus leaves no stray line.
  const rows = Children.toArray(children).filter(isValidElement);
  if (rows.length === 0) return null;
  return (
    <Card px="4" pt="4" pb="1">
      <Text variant="headingS" accessibilityRole="header" mb="1" disableSkeleton>
        {title}
      </Text>
      {rows.map((row, index) => (
        <Fragment key={row.key}>
          {index > 0 && <Line marginY="0" />}
          {row}
        </Fragment>
      ))}
    </Card>
  );
}
