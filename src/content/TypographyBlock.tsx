/*
 * Draws block content in a fixed type scale, with a colour and alignment chosen by the caller. The
 * caller's text props travel through a context to the style components, which the renderer finds
 * in a table by the block's style. Both tables are constants, so the renderer's memoised
 * components survive a new colour or alignment.
 */
import { createContext, useContext } from 'react';
import Styles from '@/ui/legacy-styles/styles';
import { Header, Text } from '@/universal-components';
import type { TextProps } from './block-content/serializerTypes';
import SanityBlockRenderer, {
  type BlockStyleProps,
  type BlockStyles,
  PassthroughComponent,
} from './SanityBlockRenderer';

export const HorizontalPosition = { LEFT: 'left', CENTER: 'center', RIGHT: 'right' } as const;

/**
 * Passing the look as a prop of new components instead would change their types and mount the text
 * anew.
 */
const LookContext = createContext<TextProps>({});

/**
 * Line height as a multiple of the font size: a 96 headline gets 96 × 1.125 = 108.
 */
const HEADLINE_LEADING = 1.125;

/**
 * The look is spread first, so the size, line height and level of the scale win over the caller's.
 */
const headline =
  (level: number, fontSize: number) =>
  ({ children }: BlockStyleProps) => (
    <Header
      {...useContext(LookContext)}
      aria-level={level}
      fontSize={fontSize}
      lineHeight={fontSize * HEADLINE_LEADING}
    >
      {children}
    </Header>
  );

/**
 * As with headlines, the size and line height come last and cannot be changed through the look.
 */
const copy =
  (fontSize: string, lineHeight: string) =>
  ({ children }: BlockStyleProps) => (
    <Text {...useContext(LookContext)} fontSize={fontSize} lineHeight={lineHeight}>
      {children}
    </Text>
  );

/** The one style whose size the caller may change. */
const Normal = ({ children }: BlockStyleProps) => (
  <Text fontSize="sm" lineHeight="lg" {...useContext(LookContext)}>
    {children}
  </Text>
);

/**
 * This replaces the default styles as a whole, so a block styled `h1` finds no entry here and is
 * drawn as a plain block.
 */
const typography: BlockStyles = {
  headline1: headline(1, 96),
  headline2: headline(2, 60),
  headline3: headline(3, 48),
  headline4: headline(4, 36),
  headline5: headline(5, 24),
  headline6: headline(6, 20),
  subtitle1: copy('lg', 'sm'),
  subtitle2: copy('sm', 'sm'),
  normal: Normal,
  body1: copy('sm', 'lg'),
  body2: copy('xs', 'md'),
  caption: copy('xs', 'md'),
};
/**
 * The empty `marks` removes the default marks, links included, and leaves the plain ones.
 */
const serializers = { marks: {}, container: PassthroughComponent };

interface TypographyBlockProps extends TextProps {
  content: unknown;
  horizontalPosition?: (typeof HorizontalPosition)[keyof typeof HorizontalPosition];
}

/** Block content in the type scale that marketing editors choose from. */
export const TypographyBlock = ({ content, color, horizontalPosition, ...props }: TypographyBlockProps) => (
  <LookContext
    value={{
      color: color ?? Styles.color.black,
      textAlign: horizontalPosition ?? HorizontalPosition.LEFT,
      ...props,
    }}
  >
    <SanityBlockRenderer content={content} blockContentOverrides={typography} serializers={serializers} />
  </LookContext>
);
