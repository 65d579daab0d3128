/*
 * Draws the gift form from its props: the guest's points, the gifts as radio rows, the recipient's
 * address and the send button. It holds no state, so a choice or a keystroke goes up through a
 * callback and comes back as a new prop. Two rules decide what can be pressed: the points limits
 * and the lock while a send runs or is in doubt.
 */
import { useIntl } from 'react-intl';
import ActionButton from '@/ui/buttons/ActionButton';
import { RadioIndicator } from '@/ui/controls/RadioIndicator';
import { TextInput } from '@/ui/inputs/TextInput';
import Picture from '@/ui/picture/Picture';
import { Box, Pressable, Text } from '@/universal-components';
import { Actions, Heading, Info, Page, Section, SectionHeading } from '../../components/layout';
import type { Gift, GiftFeature } from '../../hooks/useFeatureGift';
import type { SentGift } from './giftSentBodies';

/**
 * The least a guest must have before the button works, checked apart from the price of each gift.
 */
const MINIMUM_POINTS = 50;

interface GiftRowProps {
  gift: Gift;
  isChosen: boolean;
  isDisabled: boolean;
  onPress: () => void;
}

/**
 * The row only shows isChosen and reports the press, so its indicator doesn't change until the
 * parent passes the new choice down.
 */
function GiftRow({ gift, isChosen, isDisabled, onPress }: GiftRowProps) {
  const { formatMessage } = useIntl();
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      disabled={isDisabled}
      opacity={isDisabled ? 0.5 : 1}
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      gap="3"
      py="1"
      pl="2"
      pr="4"
    >
      <Picture image={gift.image?.locale} alt="" objectFitContain width={56} height={56} />
      <Box flex={1}>
        <Text>{gift.name?.locale}</Text>
        <Text variant="copyTwo">{`${gift.points} ${formatMessage({ id: 'points' })}`}</Text>
      </Box>
      <RadioIndicator isSelected={isChosen} isDisabled={isDisabled} />
    </Pressable>
  );
}

interface SendGiftViewProps {
  feature: GiftFeature;
  /** The guest's. */
  points: number;
  /**
   * Undefined when there is none to report; otherwise its success text stands above the form.
   */
  lastGift: SentGift | undefined;
  gift: Gift | undefined;
  /**
   * Already translated, like emailError; undefined hides it.
   */
  giftError: string | undefined;
  onChooseGift: (gift: Gift) => void;
  email: string;
  emailError: string | undefined;
  onChangeEmail: (email: string) => void;
  isInDoubt: boolean;
  isSending: boolean;
  onSend: () => void;
}

export function SendGiftView({ feature, points, lastGift, ...form }: SendGiftViewProps) {
  const { formatMessage } = useIntl();
  // Exactly 50 is enough. With 60 points the button works, but a gift of 75 stays disabled. With
  // 40 the minimum message shows and the button is off, unless a send is in doubt: then it can be
  // repeated even if the points have dropped since.
  const hasEnough = points >= MINIMUM_POINTS;
  // Keeps the gift and the address as they were sent. The button isn't part of this lock: in
  // doubt, it is the way to send the same gift again.
  const isLocked = form.isSending || form.isInDoubt;
  // Used twice, as the visible heading and as the radio group's label for screen readers.
  const heading = formatMessage({ id: 'chooseGift' });
  return (
    <Page>
      <Section>
        <Heading>{formatMessage({ id: 'kelmsItForward' })}</Heading>
        <Info>{formatMessage({ id: 'kelmsItForwardBody' })}</Info>
        <Info fontWeight="bold">{formatMessage({ id: 'pointsToGive' }, { points })}</Info>
        {lastGift && (
          <Info>
            {formatMessage({ id: 'giftSentSuccess' }, { email: lastGift.email, gift: lastGift.giftName })}
          </Info>
        )}
        {!hasEnough && (
          <Info color="token.text-active">{formatMessage({ id: 'minimumPointsRequired' })}</Info>
        )}
      </Section>
      <Section>
        <SectionHeading>{heading}</SectionHeading>
        <Box role="radiogroup" accessibilityLabel={heading} bg="white" borderRadius={12} py="1">
          {feature.gifts.map((gift) => (
            <GiftRow
              key={gift.giftId}
              gift={gift}
              isChosen={gift.giftId === form.gift?.giftId}
              isDisabled={isLocked || gift.points > points}
              onPress={() => form.onChooseGift(gift)}
            />
          ))}
        </Box>
        {form.giftError && (
          <Text role="alert" variant="copyTwo" color="token.text-active">
            {form.giftError}
          </Text>
        )}
      </Section>
      <TextInput
        label={formatMessage({ id: 'giftRecipientEmail' })}
        value={form.email}
        errorMessage={form.emailError}
        onChangeText={form.onChangeEmail}
        isDisabled={isLocked}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        required
        testID="gift-email"
      />
      <Actions>
        {form.isInDoubt && (
          <Info color="token.text-active">
            {formatMessage({ id: 'giftInDoubt' }, { email: form.email, gift: form.gift?.name?.locale })}
          </Info>
        )}
        <Info variant="copyTwo">{feature.legalCopy?.locale}</Info>
        <ActionButton
          fullWidth
          disabled={!hasEnough && !form.isInDoubt}
          isLoading={form.isSending}
          onPress={form.onSend}
          testID="send-gift"
        >
          {formatMessage({ id: 'sendThisGift' })}
        </ActionButton>
      </Actions>
    </Page>
  );
}
