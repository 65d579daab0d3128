/*
 * Turns marketing's terms, kept as blocks of marked spans, into paragraphs with emphasised pieces
 * and links. The links all open under the one title that the caller passes in.
 */
import { Text, VStack } from '@/vq-design-system/src';
import { TextLink } from '../../components/controls/TextLink';
import { useOfferLink } from '../useOfferLink';
import type { TextBlock } from './mediaCardContent';

function useSanityWidgetParser() {
  const handleLinkPress = useOfferLink();

  /** A paragraph for each block. Only a span's first mark counts. */
  const textBlockToInlineTexts = (blocks: TextBlock[], linkTitle: string) =>
    blocks.map(({ _key, children = [], markDefs = [] }) => (
      <Text key={_key} variant="bodyS">
        {children.map(({ _key: key, text, marks }) => {
          // A mark can be the word 'strong' or the key of a link in the block's own `markDefs`.
          // With marks ['link'] and a definition keyed 'link', the span becomes a link; a span
          // without marks finds no definition and is plain text.
          const mark = marks?.[0];
          const link = markDefs.find((definition) => definition._key === mark);
          return link ? (
            <TextLink key={key} variant="linkS" onPress={() => handleLinkPress(link.href, linkTitle)}>
              {text}
            </TextLink>
          ) : (
            <Text key={key} variant={mark === 'strong' ? 'headingS' : 'bodyS'}>
              {text}
            </Text>
          );
        })}
      </Text>
    ));

  return { textBlockToInlineTexts };
}

interface MediaCardTermsProps {
  termsHeader: string;
  linkHeader: string;
  termsContent?: TextBlock[];
}

/**
 * Content that is missing in the guest's language arrives as `undefined` and gives no paragraphs.
 */
export function MediaCardTerms({ termsHeader, linkHeader, termsContent = [] }: MediaCardTermsProps) {
  const { textBlockToInlineTexts } = useSanityWidgetParser();
  return (
    <VStack space="3">
      {termsHeader !== '' && (
        <Text variant="headingS" accessibilityRole="header">
          {termsHeader}
        </Text>
      )}
      {textBlockToInlineTexts(termsContent, linkHeader)}
    </VStack>
  );
}
