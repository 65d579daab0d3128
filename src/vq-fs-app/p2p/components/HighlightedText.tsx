import type { ComponentProps } from 'react';
import { Text } from '@/vq-design-system/src';

type HighlightedTextProps = Omit<ComponentProps<typeof Text>, 'children'> & {
  text: string;
  searchText: string;
};

const literally = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&').replace(/['’]/g, "['’]");

/** Draws what was searched for in bold, in whichever case it stands. */
export function HighlightedText({ text, searchText, ...look }: HighlightedTextProps) {
  const sought = searchText.trim();
  // `split` puts the text matched by the group at the odd indexes.
  const parts = sought ? text.split(new RegExp(`(${literally(sought)})`, 'i')) : [text];
  return (
    <Text numberOfLines={1} fontWeight="500" {...look}>
      {parts.map((part, index) =>
        index % 2 === 0 ? (
          part
        ) : (
          <Text key={index} variant={look.variant} fontWeight="700">
            {part}
          </Text>
        ),
      )}
    </Text>
  );
}
