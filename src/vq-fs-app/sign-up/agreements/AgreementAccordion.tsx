/*
 * Draws one agreement as a row that opens: a header with a numbered badge, and below it a checkbox
 * above the scrolling text. It keeps no state of its own. Status and expansion come from the
 * parent, and taps go back through the callbacks. The status alone sets the badge, the dimming and
 * the tick, so these cannot disagree.
 */
import { Accordion, Box, Checkbox, HStack, Icons, ScrollView, Text } from '@/vq-design-system/src';
import { LegalText } from '../../components/content/LegalText';
import { Line } from '../../components/controls/Line';
import { getTestID } from '../../components/getTestID';
import { getCopy } from '../../copy/copy';
import { ListDataStatus, statusColors } from '../model/agreements';

interface AgreementAccordionProps {
  /**
   * Shown in the badge until the agreement is finished, when a check mark takes its place.
   */
  index: string;
  title: string;
  checkboxTitle: string;
  /** In Markdown. */
  body: string;
  /**
   * Becomes part of the test ids of the row, header, content, checkbox and check mark, so it has
   * to differ between the agreements of a list.
   */
  testId: string;
  status: ListDataStatus;
  isExpanded: boolean;
  /**
   * The accordion is not told that a row is disabled, so the owner has to refuse to open one.
   */
  toggleExpanded: (isExpanded: boolean) => void;
  /**
   * Gets the state that the tap asks for: false on a finished agreement, true on one with another
   * status.
   */
  toggleCheckbox: (isChecked: boolean) => void;
  onLinkPress: (url: string) => void;
}

export function AgreementAccordion({
  title,
  checkboxTitle,
  testId,
  status,
  isExpanded,
  ...props
}: AgreementAccordionProps) {
  const isFinished = status === ListDataStatus.finished;
  const isDisabled = status === ListDataStatus.disabled;
  // The sign shows what a tap would do: minus closes an open row, plus opens a closed one. A
  // disabled row shows neither.
  const Sign = isExpanded ? Icons.Minus : Icons.Plus;
  return (
    <Accordion testID={getTestID(testId)} expanded={isExpanded} onChange={props.toggleExpanded}>
      <Accordion.Header testID={getTestID(`accordion-header-${testId}`)}>
        <Line marginY="0" />
        <HStack space="3" py="4" alignItems="center">
          <Box
            minWidth={28}
            minHeight={28}
            borderRadius={28}
            bg={statusColors[status]}
            alignItems="center"
            justifyContent="center"
          >
            {isFinished ? (
              <Icons.Check
                testID={getTestID(`agreement-finished-${testId}`)}
                accessibilityLabel={getCopy().signUpStepAgreements.accepted}
                variant="small"
                color="base.freshWhite"
              />
            ) : (
              <Text variant="labelS" color="base.freshWhite">
                {props.index}
              </Text>
            )}
          </Box>
          <Text
            variant="headingXs"
            flex={1}
            color={isDisabled ? 'interface.coffeeBrown.56' : 'secondary'}
            accessibilityRole="none"
          >
            {title}
          </Text>
          {!isDisabled && <Sign />}
        </HStack>
      </Accordion.Header>
      <Accordion.Content testID={getTestID(`accordion-content-${testId}`)}>
        <Box
          mb="4"
          bg="surface_2"
          borderRadius="md"
          borderWidth={1}
          borderColor="secondary_5"
          overflow="hidden"
        >
          <Box px="4" py="2">
            <Checkbox
              testID={getTestID(`agreement-checkbox-${testId}`)}
              value={`agreement-${checkboxTitle}`}
              isChecked={isFinished}
              onPress={() => props.toggleCheckbox(!isFinished)}
            >
              {checkboxTitle}
            </Checkbox>
          </Box>
          <Line marginY="0" />
          <ScrollView height={200} nestedScrollEnabled persistentScrollbar tabIndex={0}>
            <Box p="4">
              <LegalText onLinkPress={props.onLinkPress}>{props.body}</LegalText>
            </Box>
          </ScrollView>
        </Box>
      </Accordion.Content>
    </Accordion>
  );
}
