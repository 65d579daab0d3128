/*
 * Draws three gift card pages. One adds a card in a single step; the other two belong to a
 * transfer, where the first looks up the balance and the second shows it and moves it. Each page
 * takes its state and handlers from a hook of its own and keeps no state itself. The hook also
 * supplies the ErrorDialog, which the page has to draw for errors to appear.
 */
import { useIntl } from 'react-intl';
import ActionButton from '@/ui/buttons/ActionButton';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Divider, Text } from '@/universal-components';
import { AddGiftCardInput } from '../../components/gift-cards/AddGiftCardInput';
import { GiftCardImage } from '../../components/gift-cards/GiftCardImage';
import { Actions, Heading, Info } from '../../components/layout';
import { ModalPage } from '../components/ModalPage';
import { SaveAndContinueButton } from '../components/SaveAndContinueButton';
import {
  useFirstDataAddGiftCard,
  useFirstDataSuccessTransferGiftCard,
  useFirstDataTransferGiftCard,
} from '../hooks/giftCards';
import { CARD_ALIAS_TRANSLATION_ID } from '../model/messageIds';

/** Puts a gift card's money on the KelmCard in one step. */
export function AddGiftCardModal() {
  const { formatMessage } = useIntl();
  // The hook reports the number in two ways: giftCardNumberErrors feeds the message at the field,
  // while isValidGiftCardNumber alone decides whether the button can be pressed.
  const { ErrorDialog, ...card } = useFirstDataAddGiftCard();
  return (
    <ModalPage
      appearance="Add gift card"
      header={
        <Heading testID="modal-heading">{formatMessage({ id: 'addNewPaymentMethodGiftCard' })}</Heading>
      }
      testID="add-giftcard-form"
    >
      <GiftCardImage />
      <AddGiftCardInput
        label={formatMessage({ id: 'giftCardNumber' })}
        errorMessage={card.giftCardNumberErrors.giftCardNumber}
        onChange={card.handleCardNumberChange}
        testID="add-giftcard-input"
      />
      <SaveAndContinueButton
        disabled={!card.isValidGiftCardNumber}
        isLoading={card.mergePrepaidLoading}
        onPress={card.addGiftCard}
      />
      <ErrorDialog />
    </ModalPage>
  );
}

/** Looks up a gift card's balance, and gives way to the page that moves it. */
export function TransferGiftCardModal() {
  const { formatMessage } = useIntl();
  // The transferCard of this hook shares its name with the one on the success page, but they come
  // from different hooks: this one leads to that page, and that one moves the money.
  const { ErrorDialog, ...card } = useFirstDataTransferGiftCard();
  const cardAlias = formatMessage({ id: CARD_ALIAS_TRANSLATION_ID });
  return (
    <ModalPage appearance="Transfer gift card" testID="transfer-giftcard-form">
      <Heading testID="modal-heading">
        {formatMessage({ id: 'transferBalanceFromPrepaidCard' }, { cardAlias })}
      </Heading>
      <GiftCardImage />
      <AddGiftCardInput
        label={formatMessage({ id: 'giftCardNumber' })}
        errorMessage={card.giftCardNumberErrors.giftCardNumber}
        onChange={card.handleCardNumberChange}
        testID="transfer-giftcard-input"
      />
      <Actions>
        <ActionButton
          fullWidth
          disabled={!card.isValidGiftCardNumber}
          isLoading={card.isLoading}
          onPress={card.transferCard}
          testID="transfer-now"
        >
          {formatMessage({ id: 'transfer' })}
        </ActionButton>
      </Actions>
      <ErrorDialog />
    </ModalPage>
  );
}

/**
 * Keeps digits and capital letters, and puts a space after each full group of four: "1234-5678-90"
 * becomes "1234 5678 90" and a line break. Small letters are dropped, not raised. A length that
 * divides by four leaves a space before the break.
 */
const showCardNumber = (typed: string) => `${typed.replace(/[^\dA-Z]/g, '').replace(/.{4}/g, '$& ')}\n`;

/** Shows what the gift card holds, and moves it when the guest agrees. */
export function SuccessTransferGiftCardModal() {
  const { formatMessage } = useIntl();
  const { formatCurrencyForUser } = useUIContext();
  // An undefined transferCardBalance counts as zero and leads to the choice for an empty card.
  // currentBalance has no default, because a zero would be shown as if it were the guest's real
  // balance.
  const {
    ErrorDialog,
    transferCardBalance = 0,
    currentBalance,
    ...card
  } = useFirstDataSuccessTransferGiftCard();
  const cardAlias = formatMessage({ id: CARD_ALIAS_TRANSLATION_ID });
  const amount = formatCurrencyForUser(transferCardBalance);
  // One button serves both cases. With a balance above zero it moves the money; with zero there is
  // nothing to move, so it offers another card and calls handleDismiss.
  const choice =
    transferCardBalance > 0
      ? ({
          prompt: 'wouldYouLikeToAddToPrepaidCard',
          label: 'yesTransfer',
          onPress: card.transferCard,
        } as const)
      : ({
          prompt: 'wouldYouLikeToAddADifferentCard',
          label: 'yesAddNewCard',
          onPress: card.handleDismiss,
        } as const);
  // Passed into the message as an element, so that the number alone is bold. With an element among
  // its values formatMessage gives an array of parts, and React wants a key on elements in an
  // array.
  const cardNumber = (
    <Text key="number" fontWeight="bold">
      {showCardNumber(card.cardNumber)}
    </Text>
  );

  return (
    <ModalPage appearance="Success transfer gift card">
      <GiftCardImage />
      <Heading testID="modal-heading">{formatMessage({ id: 'prepaidCardBalance' }, { cardAlias })}</Heading>
      <Info testID="card-balance">{formatMessage({ id: 'theCardBalanceIs' }, { cardNumber })}</Info>
      <Info fontSize="3xl" lineHeight={36} fontWeight="bold" testID="transfer-balance">
        {amount}
      </Info>
      <Divider />
      {/* Opened by a link, the flow doesn't know it. */}
      {currentBalance !== undefined && (
        <Info fontSize="sm" fontWeight="bold">
          {formatMessage({ id: 'yourBalanceIs' }, { currentBalance: formatCurrencyForUser(currentBalance) })}
        </Info>
      )}
      <Info>{formatMessage({ id: choice.prompt }, { amount, cardAlias })}</Info>
      <Actions width="full" maxWidth={400} alignSelf="center">
        <ActionButton fullWidth isLoading={card.isLoading} onPress={choice.onPress} testID="confirm-now">
          {formatMessage({ id: choice.label }, { amount, cardAlias })}
        </ActionButton>
      </Actions>
      <ErrorDialog />
    </ModalPage>
  );
}
