/*
 * Maps the usual block styles to headers and copy text. Only `normal` uses the caller's
 * `textProps`; the other styles keep their fixed look.
 */
import { Box, Header, Text } from '@/universal-components';
import type { BlockStyleProps, BlockStyles, BoxProps } from './serializerTypes';

const heading2Styles = { mt: '4', mb: '2' };

const HeadingFour = ({ children }: BlockStyleProps) => <Header variant="headerFour">{children}</Header>;
const Copy = ({ children }: BlockStyleProps) => <Text variant="copyOne">{children}</Text>;

/**
 * `NormalBlock` can be named before its definition because function declarations are hoisted; the
 * two constants above must come first.
 */
export const defaultBlockStyles: BlockStyles = {
  h1: ({ children }) => <Header variant="headerOne">{children}</Header>,
  h2: ({ children }) => (
    <Header {...heading2Styles} variant="headerTwo">
      {children}
    </Header>
  ),
  h3: ({ children }) => <Header variant="headerThree">{children}</Header>,
  h4: HeadingFour,
  h5: HeadingFour,
  h6: HeadingFour,
  p: Copy,
  quote: Copy,
  blockquote: Copy,
  normal: NormalBlock,
};

/**
 * Splits `textProps`: margins and the like go to the box, while fonts and colours go to the text, which doesn't
 * inherit them.
 */
function NormalBlock({ children, textProps = {} }: BlockStyleProps) {
  // Given `{ mt: '4', color: 'red' }`, the text gets the colour and the variant `copyOne`, while
  // the box gets the margin. A text prop not named in these two lines ends up on the box.
  const { variant = 'copyOne', color, fontSize, fontFamily, fontWeight, lineHeight, ...rest } = textProps;
  const { textAlign, bold, numberOfLines, onTextLayout, ...boxProps } = rest;
  const looks = { color, fontSize, fontFamily, fontWeight, lineHeight, textAlign, bold };
  return (
    <Box {...(boxProps as BoxProps)}>
      <Text variant={variant} {...looks} numberOfLines={numberOfLines} onTextLayout={onTextLayout}>
        {children}
      </Text>
    </Box>
  );
}
