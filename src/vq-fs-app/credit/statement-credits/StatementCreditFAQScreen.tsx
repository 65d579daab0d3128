/*
 * Shows the questions and answers about statement credits, followed by a link to the offer terms.
 * It keeps no state of its own, and the link's handler comes from the hook that the steps of the
 * redemption sheet use too.
 */
import { Text, VStack } from '@/vq-design-system/src';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { getCopy } from '../../copy/copy';
import { LinkRow } from '../components/LinkRow';
import { useStatementCreditLinkPress } from './useStatementCreditLinkPress';

export function StatementCreditFAQScreen() {
  // Each question's text is also its React key below, so two questions must not have the same
  // wording.
  const { faq, statementCreditOfferTerms } = getCopy().statementCredits;
  const { onPressTermsConditions } = useStatementCreditLinkPress();
  return (
    <BaseScreen variant="standard" title={faq.title} rightSlotDefaultClose={false} paddingX="4">
      <VStack space="4.5">
        {faq.questions.map(({ question, answer }) => (
          <VStack key={question} space="1">
            <Text variant="headingXs" accessibilityRole="header">
              {question}
            </Text>
            <Text color="secondary_1">{answer}</Text>
          </VStack>
        ))}
        <LinkRow onPress={onPressTermsConditions}>{statementCreditOfferTerms}</LinkRow>
      </VStack>
    </BaseScreen>
  );
}
