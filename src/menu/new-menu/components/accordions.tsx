/*
 * Draws a heading that opens and closes over its content. MenuAccordion holds the open state
 * itself and starts closed, and ListAccordian is the same accordion with a list as its content.
 */
import { type ReactNode, useState } from 'react';
import { Accordion, Icons, Row, Text } from '@/vq-design-system/src';
import { TypedList, type TypedListProps } from './primitives';

interface Heading {
  headerText: string;
  subHeaderText?: string;
}

/**
 * The right-hand text is drawn even without a subHeaderText, because its flex pushes the chevron
 * to the edge.
 */
export function MenuAccordion({ headerText, subHeaderText, content }: Heading & { content: ReactNode }) {
  const [isOpen, setIsOpen] = useState(false);
  const Chevron = isOpen ? Icons.ChevronUp : Icons.ChevronDown;
  return (
    <Accordion expanded={isOpen} onChange={setIsOpen}>
      <Accordion.Header>
        <Row alignItems="center" columnGap="3" minHeight={56}>
          <Text variant="headingMd">{headerText}</Text>
          <Text variant="bodyMd" color="secondary_1" flex={1} textAlign="right" numberOfLines={1}>
            {subHeaderText}
          </Text>
          <Chevron />
        </Row>
      </Accordion.Header>
      <Accordion.Content>{content}</Accordion.Content>
    </Accordion>
  );
}

/**
 * The scrollEnabled default stands before the spread, so listProps can override it.
 */
export const ListAccordian = <Item,>({
  listProps,
  ...heading
}: Heading & { listProps: TypedListProps<Item> }) => (
  <MenuAccordion {...heading} content={<TypedList scrollEnabled={false} {...listProps} />} />
);
