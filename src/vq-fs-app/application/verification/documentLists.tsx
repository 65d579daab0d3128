/*
 * Presents the copy about identity documents in two ways: as a row that opens a sheet, and as full
 * lists placed directly on a screen. Both read the same 'identification' texts, so a change there
 * reaches the sheet's title and the lists alike.
 */
import { Illustrations, QuickAction, Text, VStack } from '@/vq-design-system/src';
import { AcceptedListType, UnorderedList } from '../../cards/learn-more/UnorderedList';
import { useLearnMoreSheet } from '../../cards/learn-more/useLearnMoreSheet';
import { getCopy } from '../../copy/copy';

export function AcceptedIdList() {
  const copy = getCopy().photoVerificationMethodsScreen;
  const { open } = useLearnMoreSheet({ variant: 'identification', title: identificationCopy().title });
  return (
    <QuickAction
      icon="ChevronRight"
      _middleSectionContainer={{ alignItems: 'flex-start' }}
      leftSection={<Illustrations.FaceIdlarge width={60} height={60} />}
      onPress={open}
    >
      <Text variant="labelMd">{copy.whichFormsOfIdTitle}</Text>
      <Text variant="bodyS" color="secondary_1">
        {copy.whichFormsOfIdSubTitle}
      </Text>
    </QuickAction>
  );
}

/**
 * A function, so the copy is read at each render and not fixed when the module loads.
 */
const identificationCopy = () => getCopy().useLearnMoreSheet.variants.identification;

/** The refused documents first: for an applicant whose check has just failed. */
export function DocumentationList() {
  const copy = identificationCopy();
  // Each entry holds the list type, the introduction and the documents, and the order here is the
  // order on the screen.
  const groups = [
    [AcceptedListType.NotAccepted, copy.notAcceptedIdText, copy.notAcceptedIdBody],
    [AcceptedListType.Accepted, copy.acceptedIdText, copy.acceptedIdBody],
  ] as const;
  // A document's name is both its text and its key, so names have to differ within a group.
  return (
    <VStack space="4.5">
      {groups.map(([listType, intro, documents]) => (
        <UnorderedList key={listType}>
          <Text variant="labelMd">{intro}</Text>
          {Object.values(documents).map((name) => (
            <UnorderedList.Item key={name} listType={listType}>
              {name}
            </UnorderedList.Item>
          ))}
        </UnorderedList>
      ))}
    </VStack>
  );
}
