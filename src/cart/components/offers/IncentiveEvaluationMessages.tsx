/*
 * Renders evaluation results as a stack of info alerts. The plural component translates each
 * result into text and hands it to the singular one, which can also be used alone with a ready
 * message.
 */
import { useIntl } from 'react-intl';
import { PromotionType } from '@/api/gateway/enums';
import type { EvaluationResult } from '@/loyalty/model/appliedIncentives';
import { getEvaluationResultMessage } from '@/loyalty/model/offerEvaluation';
import { Box, InlineAlert } from '@/universal-components';

const SingleMessage = InlineAlert.withConfig({ mb: '$2', rounded: 'md' });
const IncentiveEvaluationMessagesContainer = Box.withConfig({});

export const IncentiveEvaluationMessage = ({
  message = '',
  isSmall = false,
}: {
  message?: string;
  /**
   * When false, size is passed as undefined, which leaves the alert without a size of its own.
   */
  isSmall?: boolean;
}) => <SingleMessage message={message} size={isSmall ? 'sm' : undefined} status="info" />;

interface MessagesProps {
  incentiveEvaluationResults?: readonly EvaluationResult[];
  isSmall?: boolean;
}

/** The rules of an offer that the cart doesn't meet. */
export function IncentiveEvaluationMessages({
  incentiveEvaluationResults = [],
  isSmall = false,
}: MessagesProps) {
  // The whole intl object is kept, because the message helper takes the formatters and not just
  // formatMessage.
  const formatters = useIntl();
  // The code serves as the key, so it has to be unique within one list. An empty or undefined list
  // renders the container without messages.
  return (
    <IncentiveEvaluationMessagesContainer>
      {incentiveEvaluationResults.map((evaluationResult) => (
        <IncentiveEvaluationMessage
          isSmall={isSmall}
          key={evaluationResult.code}
          message={getEvaluationResultMessage({
            evaluationResult,
            formatters,
            incentiveType: PromotionType.OFFER,
          })}
        />
      ))}
    </IncentiveEvaluationMessagesContainer>
  );
}
