/*
 * Turns Markdown into the design system's components. `marked` splits the text into tokens,
 * `drawBlocks` handles those that stand on their own, such as headings, lists and tables, and
 * `drawWords` handles the words within them. Both call themselves for nested tokens and carry the
 * link handler down, so a link works at any depth.
 */
import { lexer, type Token, type Tokens } from 'marked';
import { Fragment, type ReactNode } from 'react';
import { Box, HStack, Text, VStack } from '@/vq-design-system/src';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSheet } from '../../sheets/sheetContext';
import { Line } from '../controls/Line';

type OnLinkPress = (url: string, title: string) => void;

/** Draws a list of pieces with their indexes as keys, which is safe because the text never changes. */
const each = <Piece,>(pieces: Piece[], draw: (piece: Piece, index: number) => ReactNode) =>
  [...pieces.entries()].map(([place, piece]) => <Fragment key={place}>{draw(piece, place)}</Fragment>);

function drawWords(tokens: Token[], onLinkPress: OnLinkPress): ReactNode {
  return each(tokens, (token) => {
    const { text = '', tokens: inner } = token as Partial<Tokens.Text>;
    // Nested tokens win over the plain text, which would still hold their Markdown signs. A
    // newline in the source is only a wrapped line, so it becomes a space.
    const words = inner ? drawWords(inner, onLinkPress) : text.replaceAll('\n', ' ');
    switch (token.type) {
      case 'br':
        // An explicit break is the one case that starts a new line within a text.
        return '\n';
      case 'strong':
        return <Text variant="labelS">{words}</Text>;
      case 'em':
        return (
          <Text variant="bodyS" italic>
            {words}
          </Text>
        );
      case 'link':
        // Passes the link's text along with its address, to serve as the browser's title.
        return (
          <Text variant="linkS" accessibilityRole="link" onPress={() => onLinkPress(token.href, text)}>
            {words}
          </Text>
        );
      default:
        return words;
    }
  });
}

function drawBlocks(tokens: Token[], onLinkPress: OnLinkPress): ReactNode {
  // Blank lines come as tokens of their own; drawn, they would add empty texts and double the
  // gaps.
  const blocks = tokens.filter(({ type }) => type !== 'space');
  return each(blocks, (token) => {
    switch (token.type) {
      case 'heading':
        return (
          <Text variant={token.depth === 1 ? 'headingXs' : 'labelS'} accessibilityRole="header">
            {token.text}
          </Text>
        );
      case 'hr':
        return <Line marginY="0" />;
      case 'blockquote':
        return (
          <Box rowGap="2" pl="3" borderLeftWidth={2} borderColor="secondary_5">
            {drawBlocks(token.tokens ?? [], onLinkPress)}
          </Box>
        );
      case 'list':
        // An ordered list counts from its first number: with a start of 3, the item at index 1 is
        // numbered 4. Items hold blocks, so a list may contain another list.
        return each((token as Tokens.List).items, (item, index) => (
          <HStack space="2">
            <Text variant="bodyS">{token.ordered ? `${Number(token.start) + index}.` : '•'}</Text>
            <Box flex={1} rowGap="2">
              {drawBlocks(item.tokens, onLinkPress)}
            </Box>
          </HStack>
        ));
      case 'table':
        // The header is put before the rows so that one loop draws both; row 0 gets the bolder
        // style. Equal flex keeps the columns aligned from row to row.
        return each([token.header, ...token.rows] as Tokens.TableCell[][], (cells, row) => (
          <Box flexDirection="row" columnGap="3">
            {each(cells, (cell) => (
              <Text flex={1} variant={row === 0 ? 'labelS' : 'bodyS'}>
                {drawWords(cell.tokens, onLinkPress)}
              </Text>
            ))}
          </Box>
        ));
      default:
        // Paragraphs and other tokens without a case go to `drawWords` as a list of one, which
        // unpacks their inner tokens.
        return <Text variant="bodyS">{drawWords([token], onLinkPress)}</Text>;
    }
  });
}

interface LegalTextProps {
  /** Markdown. */
  children: string;
  /** Without it a link opens in the mini-app's browser. */
  onLinkPress?: OnLinkPress;
  testID?: string;
}

/** Small print in the design system's type. It doesn't scroll by itself. */
export function LegalText({ children, onLinkPress, testID }: LegalTextProps) {
  const navigation = useFsNavigation();
  const { closeSheet } = useSheet();
  // Closes a sheet before navigating, as the text may be shown inside one. A caller's own
  // `onLinkPress` replaces this entirely and has to close the sheet itself if need be.
  const openInBrowser: OnLinkPress = (url, title) => {
    closeSheet();
    navigation.navigate('inAppBrowser', { url, title });
  };
  return (
    <VStack rowGap="3" testID={testID}>
      {drawBlocks(lexer(children), onLinkPress ?? openInBrowser)}
    </VStack>
  );
}
