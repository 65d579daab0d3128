/*
 * Supplies the plain look for whatever the renderer's tables lack: blocks, marks, lists, entries
 * and the container. Everything is built from the app's own components, so it also works outside a
 * browser.
 */
import type {
  PortableTextComponentProps,
  PortableTextListComponent,
  PortableTextListItemComponent,
  PortableTextMarkComponent,
} from '@portabletext/react';
import type { PropsWithChildren } from 'react';
import LinkBase from '@/ui/links/LinkBase';
import { Box, HStack, Text, VStack } from '@/universal-components';
import type { Block, TextProps } from './serializerTypes';

// The library's own defaults are elements of a web page, so each has its counterpart here.

const headingSizes: Record<string, TextProps['fontSize']> = {
  h1: 32,
  h2: 24,
  h3: 18,
  h4: 16,
  h5: 14,
  h6: 12,
};

export function PlainBlock({ value, children }: PortableTextComponentProps<Block>) {
  // A heading style gives a size and bold text, for instance 24 for `h2`. Other styles, or none,
  // give ordinary copy.
  const fontSize = headingSizes[value.style ?? ''];
  return (
    <Box>
      <Text {...(fontSize ? { fontSize, bold: true } : { variant: 'copyOne' })}>{children}</Text>
    </Box>
  );
}

export const PlainSpan = ({ children }: PropsWithChildren) => <Text>{children}</Text>;

export const plainMarks: Record<string, PortableTextMarkComponent> = {
  strong: ({ children }) => <Text bold>{children}</Text>,
  em: ({ children }) => <Text italic>{children}</Text>,
  underline: ({ children }) => <Text underline>{children}</Text>,
  'strike-through': ({ children }) => <Text strikeThrough>{children}</Text>,
  code: PlainSpan,
  link: ({ value, children }) => (
    <LinkBase to={value?.href} isInline isUnderlined>
      {children}
    </LinkBase>
  ),
};

export const PlainList: PortableTextListComponent = ({ children }) => (
  <Box role="list" my="1">
    {children}
  </Box>
);

/** An entry's children are its spans, followed by the lists nested in it. */
export const PlainListItem: PortableTextListItemComponent = ({ value, index, children }) => {
  const nestedCount = value.children.filter(({ _type }: { _type: string }) => _type === '@list').length;
  // For an entry with a style other than `normal`, the library has already wrapped the content in
  // a block component, so it must not be split or put into another text.
  const isStyled = Boolean(value.style && value.style !== 'normal');
  const parts = Array.isArray(children) ? children : [children];
  // Two spans and one nested list make three parts: 3 − 1 = 2, so the first two go into the text
  // and the list goes below it. A list inside the text would be laid out as part of its line.
  const spanCount = parts.length - nestedCount;
  return (
    <HStack role="listitem" mb="1">
      <Text variant="copyOne" minWidth="6" aria-hidden>
        {value.listItem === 'number' ? `${index + 1}.` : '•'}
      </Text>
      <VStack flex={1}>
        {isStyled ? children : <Text variant="copyOne">{parts.slice(0, spanCount)}</Text>}
        {!isStyled && parts.slice(spanCount)}
      </VStack>
    </HStack>
  );
};

export const PlainContainer = ({ children }: PropsWithChildren) => <Box>{children}</Box>;
