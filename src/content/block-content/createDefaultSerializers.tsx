/*
 * Builds the default marks and block type for the renderer, with the caller's props bound into
 * them. Each call creates new component types, so the result must be kept between renders.
 */
import { Text, View } from '@/universal-components';
import { BlockRenderer } from './BlockRenderer';
import { FormatSanityLink } from './FormatSanityLink';
import type { BlockStyles, Serializers, TextProps } from './serializerTypes';

export const createDefaultSerializers = (
  blockStyles: BlockStyles,
  textProps?: TextProps,
  linkProps?: TextProps,
  strongProps?: TextProps,
  scanPage?: boolean,
  scanPageLinkText?: string,
): Serializers => ({
  marks: {
    small: ({ children }) => (
      <View>
        <Text variant="copyTwo">{children}</Text>
      </View>
    ),
    link: ({ value, children }) => (
      <FormatSanityLink mark={value} linkProps={linkProps} scanPage={scanPage} content={scanPageLinkText}>
        {children}
      </FormatSanityLink>
    ),
    // `strongProps` follow `bold` and can override it.
    strong: ({ children }) => (
      <Text bold {...strongProps}>
        {children}
      </Text>
    ),
    // Emphasis is underlined here, unlike the plain mark, which is italic.
    em: ({ children }) => <Text underline>{children}</Text>,
  },
  types: {
    // The table and text props come after the block's own props and so take precedence.
    block: (block) => <BlockRenderer {...block} blockContentOverrides={blockStyles} textProps={textProps} />,
  },
});
