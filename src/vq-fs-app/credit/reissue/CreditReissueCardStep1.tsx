/*
 * Shows the first step of replacing a credit card, where the guest picks a reason and goes on to
 * the PIN page. A card that still waits for activation comes first: it swaps the reasons for a
 * prompt and turns the footer button into one that activates it. CreditReissueCardStep1 holds the
 * chosen reason and hands it on through the route parameters. If the cards can be loaded again, a
 * retry takes the place of the content.
 */
import { useState } from 'react';
import { Button, Image, Radio, Text, VStack } from '@/vq-design-system/src';
import { SkeletonArea } from '@/vq-design-system/src/skeleton/SkeletonArea';
import { accountSettingsScreenType } from '../../accounts/cardFunctions';
import { useActivatedCard, usePendingActivationCard } from '../../accounts/cardSelectors';
import { useCardsRetry } from '../../accounts/useCardsRetry';
import { AccountType } from '../../api/table/banking/accounts';
import { ReplaceReason } from '../../api/table/banking/cards';
import { cardPictures } from '../../cards/cardPictures';
import { FailedState } from '../../components/content/FailedState';
import { Intro } from '../../components/content/Intro';
import { Line } from '../../components/controls/Line';
import { TextLink } from '../../components/controls/TextLink';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { StepIndex } from '../../components/screen/StepIndex';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { LinkRow } from '../components/LinkRow';
import { useReissueSheet } from './useReissueSheet';

/**
 * Pairs each reason with the key of its text, in the order shown. `as const` keeps the keys
 * literal, so that copy[label] is checked against the copy.
 */
const REASONS = [
  [ReplaceReason.LOST, 'lostCardText'],
  [ReplaceReason.FRAUD, 'stolenCardText'],
  [ReplaceReason.DAMAGED, 'damagedCardText'],
] as const;

/**
 * Has no button of its own, because the footer of the screen offers the activation.
 */
function CardNotActivated() {
  const copy = getCopy().reissueCardScreen.cardNotActivatedScreen;
  return (
    <VStack space="4">
      <Intro title={copy.headerTitle}>{copy.orderedContentText}</Intro>
      <Text color="secondary_1">
        {copy.durationText} <TextLink to="Chatbot">{copy.contactSupportLinkText}</TextLink>
      </Text>
      <Image
        source={cardPictures.inactive}
        alt={copy.picture}
        width={253}
        height={160}
        resizeMode="contain"
        alignSelf="center"
        mt="4.5"
      />
    </VStack>
  );
}

interface ReasonChoiceProps {
  reason?: ReplaceReason;
  onChoose: (reason: ReplaceReason) => void;
  /** Absent until the card is known. */
  onOpenSettings?: () => void;
}

/**
 * A missing onOpenSettings also tells that the card isn't known yet, and then the progress bar is
 * left out as well.
 */
function ReasonChoice({ reason, onChoose, onOpenSettings }: ReasonChoiceProps) {
  const copy = getCopy().reissueCardScreen.reissueCardReasonScreen;
  // Passes a title only, so the sheet falls back to its fraud content.
  const fraudSheet = useReissueSheet({ title: copy.unknownChargesTitle });
  return (
    <VStack space="4">
      <StepIndex index={1} steps={3} noProgressBar={!onOpenSettings} />
      <Intro title={copy.whatHappendText} />
      <Radio.Group accessibilityLabel={copy.whatHappendText}>
        {REASONS.map(([value, label]) => (
          <Radio key={value} value={value} selectedValue={reason} onPress={onChoose} minHeight={52}>
            {copy[label]}
          </Radio>
        ))}
      </Radio.Group>
      <Line marginY="0" />
      <Text color="secondary_1">{copy.findWarningText}</Text>
      <Button variant="secondary" onPress={onOpenSettings}>
        {copy.settingCTAbutton}
      </Button>
      <LinkRow onPress={fraudSheet.open}>{copy.unknownChargesText}</LinkRow>
    </VStack>
  );
}

export function CreditReissueCardStep1() {
  const navigation = useFsNavigation();
  const copy = getCopy().reissueCardScreen;
  // Both cards are undefined until the cards are loaded. Later one may still be missing, as for a
  // guest whose only card is in the mail.
  const card = useActivatedCard(AccountType.credit);
  const waitingCard = usePendingActivationCard(AccountType.credit);
  const retryCards = useCardsRetry(AccountType.credit);
  // Stays undefined until the guest chooses, which keeps the footer button disabled unless a card
  // waits for activation.
  const [replaceReason, setReplaceReason] = useState<ReplaceReason>();

  const goOn = () => {
    // A replacement is on its way already, so it can only be activated.
    if (waitingCard) {
      // The waiting card itself decides which settings page follows the activation.
      const successRouteName = accountSettingsScreenType(waitingCard);
      return navigation.navigate('ActivateCard', { cardProduct: waitingCard.cardProduct, successRouteName });
    }
    // The footer is disabled without a card, but this check also narrows the type for the lines
    // below.
    if (!card) return;
    // The PIN page stands between steps one and three, so it is told where to go on success. The
    // reason is passed twice: inside successRouteParams for step three, and beside it for the PIN
    // page itself.
    navigation.navigate('ChangePIN', {
      successRouteName: 'creditReissueCardStep3',
      successRouteParams: { replaceReason },
      cardProduct: card.cardProduct,
      closeScreenName: accountSettingsScreenType(card),
      reissueFlow: true,
      replaceReason,
    });
  };

  // The footer button works at once when a card is waiting; otherwise it needs both a card and a
  // reason. The skeleton is connected only while neither card is known, and ReasonChoice is what
  // it holds during that time.
  return (
    <BaseScreen
      variant="standard"
      title={copy.title}
      rightSlotDefaultClose={false}
      paddingX="4"
      noFooter={false}
      footerButtonText={waitingCard ? copy.cardNotActivatedScreen.activateCardCTAButton : copy.nextCTAButton}
      disableFooterButton={!waitingCard && !(card && replaceReason)}
      onFooterButtonPress={goOn}
    >
      {retryCards ? (
        <FailedState onRetry={retryCards} />
      ) : (
        <SkeletonArea connect={!card && !waitingCard}>
          {waitingCard ? (
            <CardNotActivated />
          ) : (
            <ReasonChoice
              reason={replaceReason}
              onChoose={setReplaceReason}
              onOpenSettings={card && (() => navigation.navigate(accountSettingsScreenType(card)))}
            />
          )}
        </SkeletonArea>
      )}
    </BaseScreen>
  );
}
