/*
 * Turns the outcome of sending a gift into words: plain text for a toast, or elements with bold
 * names and a support link for the dialog. Both draw on the same message ids, so a change to a
 * message's placeholders has to suit strings and elements alike.
 */
import { type IntlShape, useIntl } from 'react-intl';
import { routes } from '@/core/navigation/routes';
import LinkBase from '@/ui/links/LinkBase';
import { Text, VStack } from '@/universal-components';
import { Info } from '../../components/layout';

export interface SentGift {
  email: string;
  giftName: string;
}

/** Without `remainingPoints`, the gift wasn't sent, or nobody knows yet. */
export interface Outcome extends SentGift {
  remainingPoints?: number;
  isInDoubt?: boolean;
}

/** For a guest who has left the page. */
export function textOfOutcome(
  { formatMessage }: IntlShape,
  { email, giftName: gift, remainingPoints, isInDoubt }: Outcome,
) {
  // Compared with undefined because 0 is a valid balance: a guest with 50 points who gives a
  // 50-point gift has 0 left, and the gift was sent.
  if (remainingPoints !== undefined) return formatMessage({ id: 'giftSentSuccess' }, { email, gift });
  if (isInDoubt) return formatMessage({ id: 'giftInDoubt' }, { email, gift });
  // The result has to be a plain string, so the word for support goes in as text instead of a
  // link.
  const supportLink = formatMessage({ id: 'supportInSentence' });
  return formatMessage({ id: 'giftSentError' }, { email, gift, supportLink });
}

/**
 * The key lets React tell the elements apart when formatMessage returns them in a list with the
 * text around them.
 */
const bold = (text: string, key: string) => (
  <Text key={key} fontWeight="bold">
    {text}
  </Text>
);

const namesOf = ({ email, giftName }: SentGift) => ({
  email: bold(email, 'email'),
  gift: bold(giftName, 'gift'),
});

export function GiftSentSuccessBody({ remainingPoints, ...gift }: SentGift & { remainingPoints: number }) {
  const { formatMessage } = useIntl();
  const points = formatMessage({ id: 'loyaltyDropdownPoints' }, { points: remainingPoints });
  return (
    <VStack space="3">
      <Info>{formatMessage({ id: 'giftSentSuccess' }, namesOf(gift))}</Info>
      <Info>{formatMessage({ id: 'rewardsPointsBalanceIsNow' }, { remainingPoints: points })}</Info>
    </VStack>
  );
}

interface GiftSentErrorBodyProps extends SentGift {
  isInDoubt?: boolean;
  onLeave?: () => void;
}

export function GiftSentErrorBody({ isInDoubt, onLeave, ...gift }: GiftSentErrorBodyProps) {
  const { formatMessage } = useIntl();
  // onLeave runs on the press, so the dialog can close as the guest goes to the support page.
  const supportLink = (
    <LinkBase key="support" isInline isUnderlined to={routes.support} onPress={onLeave}>
      {formatMessage({ id: 'supportInSentence' })}
    </LinkBase>
  );
  return (
    <Info fontWeight="bold">
      {isInDoubt
        ? formatMessage({ id: 'giftInDoubt' }, namesOf(gift))
        : formatMessage({ id: 'giftSentError' }, { ...namesOf(gift), supportLink })}
    </Info>
  );
}
