/*
 * Explains the current balance and the statement balance in two short paragraphs, as the body of a
 * sheet that the credit overview opens.
 */
import { Text, VStack } from '@/vq-design-system/src';
import { getCopy } from '../../../copy/copy';

/**
 * Nesting the bold lead-in inside the outer Text lets both run on as one wrapping paragraph, with
 * the literal space between them.
 */
const Paragraph = ({ leadIn, text }: { leadIn: string; text: string }) => (
  <Text>
    <Text variant="labelMd">{leadIn}</Text> {text}
  </Text>
);

export function CreditBalanceInfo() {
  const copy = getCopy().creditBalanceInfo;
  return (
    <VStack space="4">
      <Paragraph leadIn={copy.currentBalanceBold} text={copy.currentBalanceText} />
      <Paragraph leadIn={copy.statementBalanceBold} text={copy.statementBalanceText} />
    </VStack>
  );
}
