/*
 * Builds the content of the offer sheet: an optional chip, the name and description, and two
 * collapsible sections. Terms and instructions arrive as JSON text and are parsed into blocks
 * during rendering. Text that can't be used yields an empty section rather than an error, so one
 * bad field doesn't take down the sheet.
 */
import type { PortableTextBlock } from '@portabletext/react';
import { type ReactNode, useState } from 'react';
import { useIntl } from 'react-intl';
import { Accordion, Box, HStack, Icons, Text, VStack } from '@/vq-design-system/src';
import { KeylinesSeparator } from '@/vq-design-system/src/components/composites/list/List';
import { ActivatedChip } from './ActivatedChip';
import { VQDSPortableText } from './VQDSPortableText';

interface OfferSheetAccordionProps {
  header: string;
  content: ReactNode;
  startExpanded?: boolean;
}

export function OfferSheetAccordion({ header, content, startExpanded = false }: OfferSheetAccordionProps) {
  // `startExpanded` counts on mounting only; afterwards the section follows the guest's presses,
  // even if the prop changes.
  const [isOpen, setIsOpen] = useState(startExpanded);
  return (
    <Accordion expanded={isOpen} onChange={setIsOpen}>
      <Accordion.Header>
        <HStack my="3" alignItems="center" justifyContent="space-between">
          <Text variant="headingS" flexShrink={1}>
            {header}
          </Text>
          {isOpen ? <Icons.Minus /> : <Icons.Plus />}
        </HStack>
      </Accordion.Header>
      <Accordion.Content>{content}</Accordion.Content>
    </Accordion>
  );
}

/** No blocks for a text that isn't block content. */
function parseBlocks(json: string): PortableTextBlock[] {
  try {
    const blocks = JSON.parse(json);
    // Valid JSON may still be something else, such as `null` or an object, and then counts as no
    // blocks. The elements of an array aren't checked here.
    return Array.isArray(blocks) ? blocks : [];
  } catch {
    // `JSON.parse` throws on malformed text such as `{`, which would otherwise break the rendering
    // of the whole sheet.
    return [];
  }
}

interface OfferSheetBodyProps {
  name: string;
  description: string;
  /** Both are block content as JSON text. */
  terms: string;
  howToUse: string;
  isActivated: boolean;
  isCompleted?: boolean;
}

/**
 * The instructions start open and the terms closed. `isCompleted` matters only together with
 * `isActivated`, as the chip isn't drawn without it.
 */
export function OfferSheetBody(props: OfferSheetBodyProps) {
  const { name, description, terms, howToUse, isActivated, isCompleted } = props;
  const { formatMessage } = useIntl();
  return (
    <VStack space="4">
      {isActivated && <ActivatedChip isCompleted={isCompleted} testID="offer-sheet-chip" />}
      <Text variant="headingL" color="secondary" accessibilityRole="header">
        {name}
      </Text>
      <Text variant="bodyS" color="secondary_1">
        {description}
      </Text>
      <Box>
        <OfferSheetAccordion
          header={formatMessage({ id: 'offerTerms' })}
          content={<VQDSPortableText value={parseBlocks(terms)} />}
        />
        <KeylinesSeparator variant="compact" />
        <OfferSheetAccordion
          header={formatMessage({ id: 'howToUse' })}
          content={<VQDSPortableText value={parseBlocks(howToUse)} />}
          startExpanded
        />
      </Box>
    </VStack>
  );
}
