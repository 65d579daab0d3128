/*
 * Builds the body of the "learn more" sheet, with one component for each variant and LearnMoreBody
 * to choose between them. The components take no props and read their texts from the copy on each
 * render. Two of them turn groups of the copy into lists, so the copy decides how many entries
 * there are and in what order.
 */
import { Illustrations, Text, VStack } from '@/vq-design-system/src';
import { getCopy } from '../../copy/copy';
import { AcceptedListType, ListStylePosition, UnorderedList } from './UnorderedList';

export type LearnMoreVariant = 'freeze' | 'identification' | 'cashAccountPurpose';

function Freeze() {
  // The rest pattern leaves just the things that a freeze stops, which become the bullets. A new
  // key in this body becomes a bullet too, unless it is taken out by name here.
  const { instantlyDisable, reminder, ...stopped } = getCopy().useLearnMoreSheet.variants.freeze.body;
  return (
    <VStack space="4">
      <Text>{instantlyDisable}</Text>
      <UnorderedList>
        {Object.values(stopped).map((text) => (
          <UnorderedList.Item key={text} listStylePosition={ListStylePosition.OUTSIDE}>
            {text}
          </UnorderedList.Item>
        ))}
      </UnorderedList>
      <Text>{reminder}</Text>
    </VStack>
  );
}

function Identification() {
  const copy = getCopy().useLearnMoreSheet.variants.identification;
  // "as const" makes each group a tuple, so the destructuring below knows the type of each part.
  // The list type picks the icon and is also the group's key.
  const groups = [
    [AcceptedListType.Accepted, copy.acceptedIdText, copy.acceptedIdBody],
    [AcceptedListType.NotAccepted, copy.notAcceptedIdText, copy.notAcceptedIdBody],
  ] as const;
  return (
    <VStack space="4.5">
      {groups.map(([listType, heading, documents]) => (
        <UnorderedList key={listType}>
          <Text variant="headingXs" accessibilityRole="header">
            {heading}
          </Text>
          {Object.values(documents).map((text) => (
            <UnorderedList.Item key={text} listType={listType}>
              {text}
            </UnorderedList.Item>
          ))}
        </UnorderedList>
      ))}
    </VStack>
  );
}

function CashAccountPurpose() {
  const { text1, text2 } = getCopy().useLearnMoreSheet.variants.cashAccountPurpose.body;
  return (
    <VStack space="4" alignItems="center">
      <Text textAlign="center">{text1}</Text>
      <Text textAlign="center">{text2}</Text>
      <Illustrations.FaceIdlarge />
    </VStack>
  );
}

export function LearnMoreBody({ variant = 'freeze' }: { variant?: LearnMoreVariant }) {
  if (variant === 'freeze') return <Freeze />;
  if (variant === 'identification') return <Identification />;
  if (variant === 'cashAccountPurpose') return <CashAccountPurpose />;
  // Reached only by a value outside LearnMoreVariant, since undefined has already become 'freeze'.
  return null;
}
