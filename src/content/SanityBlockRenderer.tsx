import type { ComponentProps } from 'react';
import { Box, Text } from '@/universal-components';

interface Block {
  _key?: string;
  children?: { text?: string }[];
}

type BlockRendererProps = ComponentProps<typeof Box> & {
  /** The content system's block content. */
  content?: unknown;
  textProps?: ComponentProps<typeof Text>;
};

/** Draws the plain text of block content so far, without its headings, marks and links. */
export default function SanityBlockRenderer({ content, textProps, ...props }: BlockRendererProps) {
  if (!Array.isArray(content) || content.length === 0) return null;
  return (
    <Box {...props}>
      {content.map(({ _key, children = [] }: Block, index) => (
        <Text key={_key ?? index} {...textProps}>
          {children.map(({ text = '' }) => text).join('')}
        </Text>
      ))}
    </Box>
  );
}
