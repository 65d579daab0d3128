/*
 * Renders Portable Text with the design system's components, through a table that maps marks,
 * block styles and lists to them. `List` draws the markers itself and takes each item's number
 * from its place among its siblings, while links go through the app's navigation. Types, marks and
 * styles that the table doesn't know are handed to `nullNoop`.
 */
import {
  PortableText,
  type PortableTextComponents,
  type PortableTextListComponent,
  type PortableTextMarkComponentProps,
  type PortableTextProps,
} from '@portabletext/react';
import { Children, type ReactNode } from 'react';
import { outsidePath } from '@/core/navigation/destination';
import { useNavigation } from '@/core/navigation/useNavigation';
import { nullNoop } from '@/core/utils/noop';
import { HStack, Text, VStack } from '@/vq-design-system/src';

/**
 * Puts one tab before the marker for each level below the first: index 2 of a `number` list at
 * level 2 gives a space, a tab, `3.` and a space. A bullet ignores the index. The lower bound of 0
 * matters because `repeat` throws on a negative count.
 */
export function getListItemIndicator(index: number, listItem = 'bullet', level = 1) {
  return ` ${'\t'.repeat(Math.max(level - 1, 0))}${listItem === 'number' ? `${index + 1}.` : '•'} `;
}

function Link({ value, children }: PortableTextMarkComponentProps) {
  const { navigateToUrl } = useNavigation();
  // Content may lack the address, so a press does nothing unless `href` is a string.
  const follow = () => typeof value?.href === 'string' && navigateToUrl(outsidePath(value.href));
  return (
    <Text underline accessibilityRole="link" onPress={follow}>
      {children}
    </Text>
  );
}

const List: PortableTextListComponent = ({ value, children }) => (
  <VStack space="1">
    {Children.toArray(children).map((child, index) => {
      // Rendered children and source entries are paired by position, which holds as long as each
      // entry has given exactly one child.
      const item: { _key?: string; _type?: string; listItem?: string; level?: number } | undefined =
        value.children[index];
      // A nested list is no item of this one and draws its own markers.
      if (item?._type === '@list') return child;
      // Nested lists stand among the items because of the `direct` nesting mode, so they mustn't
      // count. In item, nested list, item, the last has index 2 but one item before it, and is
      // numbered `2.`.
      const number = value.children.slice(0, index).filter(({ _type }) => _type !== '@list').length;
      return (
        <HStack key={item?._key ?? index} alignItems="flex-start">
          <Text fontFamily="heading">{getListItemIndicator(number, item?.listItem, item?.level)}</Text>
          <Text flex={1}>{child}</Text>
        </HStack>
      );
    })}
  </VStack>
);

const Plain = ({ children }: { children?: ReactNode }) => <Text>{children}</Text>;
const Heading = ({ children }: { children?: ReactNode }) => <Text variant="headingMd">{children}</Text>;

// The renderer's own components are the browser's elements, so each standard mark and style has one here.
const components: PortableTextComponents = {
  marks: {
    strong: ({ children }) => (
      <Text fontFamily="body" fontWeight="700" fontStyle="normal">
        {children}
      </Text>
    ),
    em: ({ children }) => <Text underline>{children}</Text>,
    underline: ({ children }) => <Text underline>{children}</Text>,
    'strike-through': ({ children }) => <Text strikeThrough>{children}</Text>,
    code: Plain,
    link: Link,
  },
  block: {
    normal: Plain,
    blockquote: Plain,
    ...Object.fromEntries(['h1', 'h2', 'h3', 'h4', 'h5', 'h6'].map((style) => [style, Heading])),
  },
  list: List,
  listItem: Plain,
  hardBreak: false,
  unknownType: nullNoop,
  unknownMark: nullNoop,
  unknownBlockStyle: nullNoop,
};

/** Block content in the design system's type. */
export const VQDSPortableText = ({ value }: Pick<PortableTextProps, 'value'>) => (
  <VStack space="2">
    <PortableText value={value} components={components} listNestingMode="direct" onMissingComponent={false} />
  </VStack>
);
