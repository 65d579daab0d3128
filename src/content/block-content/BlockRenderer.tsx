/*
 * Looks up a block's style in the given table and hands the block's children to the component
 * found there. A style that the table lacks falls back to the plain block.
 */
import type { PortableTextComponentProps } from '@portabletext/react';
import { PlainBlock } from './plainSerializers';
import type { Block, BlockStyles, TextProps } from './serializerTypes';

type BlockRendererProps = PortableTextComponentProps<Block> & {
  blockContentOverrides: BlockStyles;
  textProps?: TextProps;
};

/** One block of text, drawn by the component of its style. */
export function BlockRenderer({ blockContentOverrides, textProps, ...block }: BlockRendererProps) {
  // A block without a style counts as `normal`.
  const style = block.value.style ?? 'normal';
  const Component = blockContentOverrides[style];
  if (!Component) return <PlainBlock {...block} />;
  // Only `h1` gets a line height, as a prop that its component is free to use or ignore.
  return (
    <Component textProps={textProps} {...(style === 'h1' && { lineHeight: '40' })}>
      {block.children}
    </Component>
  );
}
