import { PortableText, type PortableTextComponents } from '@portabletext/react';
import { type PropsWithChildren, useMemo } from 'react';
import { nullNoop } from '@/core/utils/noop';
import { addWithConfig, Box } from '@/universal-components';
import { createDefaultSerializers } from './block-content/createDefaultSerializers';
import { defaultBlockStyles } from './block-content/defaultBlockStyles';
import {
  PlainBlock,
  PlainContainer,
  PlainList,
  PlainListItem,
  PlainSpan,
  plainMarks,
} from './block-content/plainSerializers';
import type { Block, BlockStyles, BoxProps, Serializers, TextProps } from './block-content/serializerTypes';

export type { BlockStyleProps, BlockStyles, Serializers } from './block-content/serializerTypes';

export type SanityBlockRendererProps = BoxProps & {
  /** The content system's block content: a list of blocks, or one. */
  content?: unknown;
  /** Replaces all block styles, not just those that it names. */
  blockContentOverrides?: BlockStyles;
  /** Each given member replaces that member of the default serializers. */
  serializers?: Serializers;
  textProps?: TextProps;
  linkProps?: TextProps;
  strongProps?: TextProps;
  /** On the scan page every link's text is the beginning of the second block. */
  scanPage?: boolean;
};

/** Give it as `container` to draw the blocks without a view around them. */
export const PassthroughComponent = ({ children }: PropsWithChildren) => children;

function toComponents({ marks, types = {}, list, listItem }: Serializers): PortableTextComponents {
  const { block = PlainBlock, ...otherTypes } = types;
  return {
    block,
    types: otherTypes,
    marks: { ...plainMarks, ...marks },
    list: list ?? PlainList,
    listItem: listItem ?? PlainListItem,
    hardBreak: false,
    unknownMark: PlainSpan,
    unknownType: nullNoop,
  };
}

function PlainRenderer({
  content,
  blockContentOverrides = defaultBlockStyles,
  serializers,
  textProps,
  linkProps,
  strongProps,
  scanPage,
  ...props
}: SanityBlockRendererProps) {
  const blocks = content as Block[] | null | undefined;
  const linkText: string | undefined = blocks?.[1]?.children?.[0]?.text;
  // Memoised, because new serializers are new component types, which would mount the whole text anew.
  const components = useMemo(
    () =>
      toComponents({
        ...createDefaultSerializers(
          blockContentOverrides,
          textProps,
          linkProps,
          strongProps,
          scanPage,
          linkText,
        ),
        ...serializers,
      }),
    [blockContentOverrides, textProps, linkProps, strongProps, scanPage, linkText, serializers],
  );
  if (!blocks) return null;

  const Container = serializers?.container ?? PlainContainer;
  return (
    <Box {...props}>
      <Container>
        <PortableText value={blocks} components={components} onMissingComponent={false} />
      </Container>
    </Box>
  );
}

/** Rich text of the content system. */
const SanityBlockRenderer = addWithConfig(PlainRenderer);
export default SanityBlockRenderer;
