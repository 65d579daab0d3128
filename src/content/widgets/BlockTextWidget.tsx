/*
 * Renders the localised rich text of a content page. The renderer walks the blocks and takes its
 * components from two tables here: one maps block styles to headings and paragraphs, the other
 * draws lists and their items. The tables and the styled components are created once at module
 * level, so a new render passes the same references on.
 */
import { Children } from 'react';
import type { BlockTextWidgetFragment } from '@/api/content/generated/staticPages';
import { Box, Header, HStack, Text } from '@/universal-components';
import type { BlockStyleProps, BlockStyles, Serializers } from '../SanityBlockRenderer';
import SanityBlockRenderer from '../SanityBlockRenderer';

/**
 * Spread first in each heading, so that a heading's own settings would win over these.
 */
const heading = { fontWeight: 'light', m: '0', mt: '$8', mb: '$2' };
const Header1 = Header.withConfig({
  ...heading,
  variant: 'headerOne',
  textAlign: 'center',
  fontSize: { base: '4xl', md: '5xl' },
  lineHeight: { base: '4xl', md: '5xl' },
});
const Header2 = Header.withConfig({
  ...heading,
  variant: 'headerTwo',
  textAlign: 'center',
  fontSize: { base: '2xl', md: '4xl' },
  lineHeight: { base: 'xl', md: '4xl' },
});
/**
 * Sets no line height, unlike the two larger headings, so that is left to the variant.
 */
const Header3 = Header.withConfig({
  ...heading,
  variant: 'headerThree',
  textAlign: 'center',
  fontSize: { base: 'lg', md: '3xl' },
});
const Header4 = Header.withConfig({ ...heading, variant: 'headerFour', fontSize: 'lg' });

/**
 * Shared by paragraphs and list items, which differ in line height and top margin.
 */
const copy = { variant: 'copyOne', fontSize: { base: 'md', md: 'xl' } };
const Paragraph = Text.withConfig({ ...copy, lineHeight: 'lg', mt: '$4' });
/**
 * May shrink, so that long text wraps beside its bullet or number instead of pushing out of the
 * row.
 */
const ListItem = Text.withConfig({ ...copy, lineHeight: 'md', mt: '$2', flexShrink: 1 });
/**
 * The minimum width lines up the texts of items 1 to 9 and leaves room for wider numbers to grow.
 */
const ListItemNumber = Text.withConfig({
  variant: 'headerOne',
  color: 'token.text-default',
  fontSize: '3xl',
  fontWeight: 'bold',
  mt: '$2',
  mr: '$4',
  minWidth: '$8',
});

/**
 * The keys are the style names that blocks carry; a style without an entry here is left to the
 * renderer.
 */
const blockContentOverrides: BlockStyles = {
  h1: ({ children }: BlockStyleProps) => <Header1>{children}</Header1>,
  h2: ({ children }: BlockStyleProps) => <Header2>{children}</Header2>,
  h3: ({ children }: BlockStyleProps) => <Header3>{children}</Header3>,
  h4: ({ children }: BlockStyleProps) => <Header4>{children}</Header4>,
  // The fifth level shares the look of the fourth.
  h5: ({ children }: BlockStyleProps) => <Header4>{children}</Header4>,
  normal: ({ children }: BlockStyleProps) => <Paragraph>{children}</Paragraph>,
};

/**
 * The list draws the markers and `listItem` only the text, so the two entries have to be changed
 * together.
 */
const listSerializers: Serializers = {
  // Any list type other than 'bullet' is numbered. The index from `Children.map` starts at 0, so
  // the third item gets "3.". `Children.map` also gives the rows their keys.
  list: ({ value, children }) => (
    <Box>
      {Children.map(children, (item, index) =>
        value.listItem === 'bullet' ? (
          <HStack space="2">
            <ListItem flexShrink={0}>•</ListItem>
            {item}
          </HStack>
        ) : (
          <HStack width="90%" mt="$4" alignItems="center">
            <ListItemNumber>{`${index + 1}.`}</ListItemNumber>
            {item}
          </HStack>
        ),
      )}
    </Box>
  ),
  // Drawn inside the row that `list` makes, next to the bullet or number.
  listItem: ({ children }) => <ListItem>{children}</ListItem>,
};

const BlockWidgetContainer = SanityBlockRenderer.withConfig({
  mb: '$6',
  alignSelf: 'center',
  width: '90%',
  maxWidth: '730px',
});
const blockWidgetLinkProps = { color: 'token.text-link-hover' };
const blockWidgetStrongProps = { lineHeight: 'lg' };

export const BlockTextWidget = ({ localeBlockText }: BlockTextWidgetFragment) => (
  <BlockWidgetContainer
    content={localeBlockText?.localeRaw}
    blockContentOverrides={blockContentOverrides}
    serializers={listSerializers}
    linkProps={blockWidgetLinkProps}
    strongProps={blockWidgetStrongProps}
  />
);
