/*
 * Shows a titled list of questions and holds the index of the open one as its only state. A press
 * on a question moves that index or clears it, and the colours, the turned icon and the visibility
 * of the answer all follow from it. Closed answers stay mounted, squeezed to one transparent pixel
 * and hidden from screen readers.
 */
import { useState } from 'react';
import type { AccordionWidgetFragment } from '@/api/content/generated/staticPages';
import Styles from '@/ui/legacy-styles/styles';
import { Box, Header, HStack, Icon, Pressable, Text } from '@/universal-components';
import { pageTheme } from './pageTheme';

/**
 * Can't equal an index from `map`, which starts at 0, so with this value each item is closed.
 */
const NONE = -1;

/** Questions whose answers open one at a time. */
export function AccordionWidget({ accordionTitle, accordionContent }: AccordionWidgetFragment) {
  // One index instead of a flag for each item is what keeps two answers from being open together.
  // With item 0 open, a press on item 2 stores 2, which closes item 0; a second press on item 2
  // stores -1.
  const [openIndex, setOpenIndex] = useState(NONE);
  // Without its question an answer can’t be found.
  const items = accordionContent?.filter(({ collapsedContent }) => collapsedContent?.locale) ?? [];
  return (
    <Box width="95%" maxWidth="770px" alignSelf="center" my={{ base: '$6', md: '$10' }}>
      <Header variant="headerTwo" fontFamily="body" fontSize="2xl" lineHeight="xl" px="$3">
        {accordionTitle?.locale}
      </Header>
      {items.map(({ collapsedContent, expandedContent }, index) => {
        // The index counts the filtered items, not the entries of `accordionContent`, so both the
        // comparison and the press handler must use this list.
        const isOpen = index === openIndex;
        const color = isOpen ? pageTheme.expandedAccordionActiveAccentColor : Styles.color.black;
        return (
          <Box
            key={index}
            borderBottomWidth={index < items.length - 1 ? 1 : 0}
            borderColor={Styles.color.grey.four}
            bg={isOpen ? pageTheme.expandedAccordionBackground : undefined}
          >
            <Pressable
              nativeID={`accordionButton${index}`}
              accessibilityRole="button"
              accessibilityState={{ expanded: isOpen }}
              px="$3"
              py="$4"
              _hover={isOpen ? undefined : { bg: pageTheme.accordionHoverBackground }}
              onPress={() => setOpenIndex(isOpen ? NONE : index)}
            >
              <HStack alignItems="center" space="$3">
                <Text bold flex={1} fontSize="lg" color={color}>
                  {collapsedContent?.locale}
                </Text>
                <Box style={{ transform: [{ rotate: isOpen ? '45deg' : '0deg' }] }}>
                  <Icon variant="add" size="$6" color={color} aria-hidden />
                </Box>
              </HStack>
            </Pressable>
            <Text
              nativeID={`accordionContent${index}`}
              aria-hidden={!isOpen}
              px="$3"
              color={Styles.color.grey.two}
              {...(isOpen ? { mb: '$5' } : { opacity: 0, height: '1px', overflow: 'hidden' })}
            >
              {expandedContent?.locale}
            </Text>
          </Box>
        );
      })}
    </Box>
  );
}
