/*
 * Lists two numbered disclaimers, each made of its own opening text, a link and a shared ending.
 * Both links open the same document in the PDF screen, so one handler serves them.
 */
import { Text, VStack } from '@/vq-design-system/src';
import { TextLink } from '../../../components/controls/TextLink';
import { getCopy } from '../../../copy/copy';
import { useFsNavigation } from '../../../navigation/useFsNavigation';

/**
 * The numbers come from the position in the array, so reordering it renumbers the disclaimers. The
 * opening texts double as React keys and must differ from each other.
 */
export function CreditSelectionDisclaimerDetails() {
  const copy = getCopy().CreditSelectionScreen.creditSelectionDisclaimerDetails;
  const navigation = useFsNavigation();
  const openTerms = () =>
    navigation.navigate('pdfDisplayScreen', {
      title: copy.kelmsCreditOffersText,
      url: copy.kelmsCreditOffersLink,
    });
  return (
    <VStack space="2">
      {[copy.disclaimer1First, copy.disclaimer2First].map((first, index) => (
        <Text key={first} variant="bodyXs" color="secondary_2">
          {index + 1}. {first}
          <TextLink variant="linkXs" color="secondary_2" onPress={openTerms}>
            {copy.kelmsCreditOffersText}
          </TextLink>{' '}
          {copy.disclaimerSecond}
        </Text>
      ))}
    </VStack>
  );
}
