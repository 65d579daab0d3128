import type {
  PortableTextBlock,
  PortableTextBlockComponent,
  PortableTextListComponent,
  PortableTextListItemComponent,
  PortableTextMarkComponent,
  PortableTextTypeComponent,
} from '@portabletext/react';
import type { ComponentProps, ComponentType, PropsWithChildren } from 'react';
import type { Box, Text } from '@/universal-components';

export type Block = PortableTextBlock;
export type BoxProps = ComponentProps<typeof Box>;
export type TextProps = ComponentProps<typeof Text>;

export type BlockStyleProps = PropsWithChildren<{ textProps?: TextProps; lineHeight?: string }>;

/** The component that draws each style of block: "normal", "h1" … */
export type BlockStyles = Record<string, ComponentType<BlockStyleProps> | undefined>;

/** How the parts of block content are drawn. What a table lacks is drawn plainly. */
export interface Serializers {
  marks?: Record<string, PortableTextMarkComponent>;
  /** By `_type`; "block" draws the blocks of text. */
  types?: { block?: PortableTextBlockComponent } & Record<string, PortableTextTypeComponent | undefined>;
  list?: PortableTextListComponent;
  listItem?: PortableTextListItemComponent;
  container?: ComponentType<PropsWithChildren>;
}
