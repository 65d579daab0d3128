/*
 * Writes short highlighted texts, and uses one to name an order's outcome, with a plain line about
 * the money below it.
 */
import { useIntl } from 'react-intl';
import Styles from '@/ui/legacy-styles/styles';
import { Text } from '@/universal-components';
import { getOutcome } from '../model/orderStatus';

export const RewardText = ({ text }: { text: string }) => (
  <Text color={Styles.color.primary} fontFamily={Styles.fontFamily.base} mr="$2" variant="copyTwo">
    {text}
  </Text>
);

/** Says of an order that won't come what becomes of the money. */
export function OutcomeNote({ order }: { order: Parameters<typeof getOutcome>[0] }) {
  const { formatMessage } = useIntl();
  // The empty object lets an order without an outcome be destructured; state is then undefined and
  // nothing is shown.
  const { state, money } = getOutcome(order) ?? {};
  if (!state) return null;
  return (
    <>
      <RewardText text={formatMessage({ id: state })} />
      {money && <Text variant="copyTwo">{formatMessage({ id: money })}</Text>}
    </>
  );
}
