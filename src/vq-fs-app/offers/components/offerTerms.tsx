/*
 * Builds the bodies of the terms sheets from the copy. Two of the offers end in a sentence with a
 * link, which the copy holds in pieces, so the place of an entry in the array decides how it is
 * drawn.
 */
import { Text, VStack } from '@/vq-design-system/src';
import { TextLink } from '../../components/controls/TextLink';
import { getCopy } from '../../copy/copy';
import { useOfferLink } from '../useOfferLink';

/**
 * The text serves as the key, so no two paragraphs of an offer may be the same.
 */
const toParagraphs = (texts: string[]) =>
  texts.map((text) => (
    <Text key={text} variant="bodyS">
      {text}
    </Text>
  ));

/** Terms that end in a paragraph of four entries: the text before a link, its label, its address, the text after. */
function TermsWithLink({ terms, title }: { terms: string[]; title: string }) {
  const handleLinkPress = useOfferLink();
  // Of Transora's six entries, the first two become paragraphs and the last four the sentence with
  // the link.
  const [before, label, address, after] = terms.slice(-4);
  return (
    <>
      {toParagraphs(terms.slice(0, -4))}
      <Text variant="bodyS">
        {before}
        <TextLink variant="linkS" onPress={() => handleLinkPress(address, title)}>
          {label}
        </TextLink>
        {after}
      </Text>
    </>
  );
}

export const FlicklaneOfferTerms = () => (
  <VStack space="3">{toParagraphs(getCopy().mediaCardHomePage.flicklane.terms)}</VStack>
);

/**
 * The first of the seven entries is the heading; the other six are split as Transora's are.
 */
export function WelcomeOfferTerms() {
  const { terms, title } = getCopy().mediaCardHomePage.welcomeOffer;
  return (
    <VStack space="3">
      <Text variant="headingS" accessibilityRole="header">
        {terms[0]}
      </Text>
      <TermsWithLink terms={terms.slice(1)} title={title} />
    </VStack>
  );
}

export function TransoraOfferTerms() {
  const { terms, title } = getCopy().mediaCardHomePage.transora;
  return (
    <VStack space="3">
      <TermsWithLink terms={terms} title={title} />
    </VStack>
  );
}
