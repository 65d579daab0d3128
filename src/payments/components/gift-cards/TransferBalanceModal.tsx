/*
 * Moves the balance of another prepaid card onto the user's own in three stages: a form, a review
 * and a confirmation. `useBalanceTransfer` holds the stage, the typed values and the two requests,
 * and the components only draw what it returns. A lookup leads to the review, and a successful
 * transfer to the confirmation. A failed transfer returns to the form with a message. The card
 * under review is kept apart from the form, so the transfer uses exactly the card that was looked
 * up.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { ENABLE_NO_PIN_CHECK_PREPAID_MERGE } from '@/core/constants/appConstants';
import { isRefusal } from '@/core/errors/graphQLErrors';
import { sanitizeNumber } from '@/core/forms/fieldChecks';
import { useLocale } from '@/core/locale/intlContext';
import type { MessageId } from '@/core/locale/messageId';
import { navigationRef } from '@/core/navigation/navigationRef';
import { routes } from '@/core/navigation/routes';
import { useBusyAction } from '@/core/utils/useBusyAction';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { TextInput } from '@/ui/inputs/TextInput';
import { TextInputMask } from '@/ui/inputs/TextInputMask';
import { Modal } from '@/ui/modal/Modal';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { Box, HStack, Text } from '@/universal-components';
import { useKelmCardMerge } from '../../hooks/gift-cards/useKelmCardMerge';
import { usePrepaidsBalance } from '../../hooks/prepaids';
import { useVerificationGate } from '../../hooks/useVerificationGate';
import { readKelmCardBalance } from '../../model/accountsQuery';
import { getGiftCardFormErrors, onGiftCardFormChange } from '../../model/cards/giftCardForm';
import { giftCardNumberMask } from '../../model/cards/masks';
import { CARD_ALIAS_TRANSLATION_ID } from '../../model/paymentMethod';
import { describeTransferFailure, findTransferObstacle, TransferBalanceStep } from '../../model/transfer';
import { usePaymentContext } from '../../paymentContext';
import { Actions, Heading, Info, Page } from '../layout';
import { PaymentMethodsGate } from '../PaymentMethodsGate';
import { SuccessMessage } from '../SuccessMessage';
import { GiftCardImage } from './GiftCardImage';
import { TransferSummary } from './TransferSummary';

const ErrorText = Text.withConfig({ color: 'token.text-active', textAlign: 'center' });

/**
 * `numberError` belongs to the number field, while `failure` is the id of a message shown under
 * both fields.
 */
interface Form {
  cardNumber: string;
  isCardNumberValid: boolean;
  pin: string;
  numberError?: string;
  failure?: MessageId;
}

const emptyForm: Form = { cardNumber: '', isCardNumberValid: false, pin: '' };

/** The card whose balance was looked up, whatever is typed meanwhile. */
interface Source {
  cardNumber: string;
  pin: string;
}

/** The steps, each with what it shows. */
type Stage =
  | { step: typeof TransferBalanceStep.FORM }
  | {
      step: typeof TransferBalanceStep.REVIEW;
      source: Source;
      transferBalance: number;
      currentBalance: number;
    }
  | { step: typeof TransferBalanceStep.CONFIRM; newBalance: number };

const firstStage: Stage = { step: TransferBalanceStep.FORM };

interface TransferBalanceModalProps {
  /** Goes back when left out. */
  onDismiss?: () => void;
}

/**
 * Does nothing when there is no screen to go back to, or no navigator yet.
 */
const goBack = () => navigationRef.current?.canGoBack() && navigationRef.current.goBack();

/** The steps of a transfer: looking up the other card's balance, a review, and the transfer itself. */
function useBalanceTransfer() {
  const { formatMessage } = useIntl();
  const client = useApolloClient();
  const { region, feCountryCode } = useLocale();
  const { logEvent } = useMParticleContext();
  const { getPrepaidPaymentMethod, getBalanceFromPaymentMethods } = usePaymentContext();
  const { getPrepaidsBalance } = usePrepaidsBalance({ region });
  const merge = useKelmCardMerge();
  const { hasToVerify, askToVerify, verificationDialog } = useVerificationGate();
  const kelmCard = getPrepaidPaymentMethod();
  const [stage, setStage] = useState(firstStage);
  const [form, setForm] = useState(emptyForm);
  // The number of a card whose transfer wasn't answered. If it turns out to be empty, the money has moved.
  const [unanswered, setUnanswered] = useState<string>();

  // Updates from the latest state, since it runs after requests: digits typed in the meantime are
  // kept. Called without an argument, it clears the message.
  const setFailure = (failure?: MessageId) => setForm((typed) => ({ ...typed, failure }));

  // A response without a balance counts as 0. An obstacle leaves the stage as it is and shows its
  // message; otherwise the old message is cleared and both balances are stored with the stage, so
  // the review shows the figures that were checked.
  const review = (source: Source, transferBalance = 0) => {
    const currentBalance = getBalanceFromPaymentMethods(kelmCard);
    const failure = findTransferObstacle(transferBalance, currentBalance);
    setFailure(failure);
    if (!failure) setStage({ step: TransferBalanceStep.REVIEW, source, transferBalance, currentBalance });
  };

  const [lookUp, isLookingUp] = useBusyAction(async () => {
    // Verification comes before anything else. This press then ends here, without validating the
    // form or looking up a card.
    if (hasToVerify) return askToVerify();
    const { hasErrors, formErrors } = getGiftCardFormErrors(form, {}, formatMessage);
    // Set even when the check passes, which removes the error of an earlier attempt.
    setForm((typed) => ({ ...typed, numberError: formErrors.cardNumber }));
    if (hasErrors) return;
    if (!ENABLE_NO_PIN_CHECK_PREPAID_MERGE && !form.pin) return setFailure('transferPinWrong');
    // A card can't be transferred onto itself. Without a card of the user's own, the right side is
    // undefined and the check passes.
    if (form.cardNumber === kelmCard?.prepaid?.cardNumber) return setFailure('transferSameCard');
    // Copied before the request, so the review gets the card that was looked up even if the fields
    // change meanwhile.
    const { cardNumber, pin } = form;
    await getPrepaidsBalance({ cardNumber })
      .then(async ({ data }) => {
        const balance = data?.prepaidsBalance.currentBalance;
        // Say a transfer of 25 got no answer. If the same card now reads 0, the money has arrived
        // and the confirmation follows. If it still reads 25, the review opens again for another
        // try. A card that reads 0 without such a history goes through `review` like any other.
        const hasMoved = balance === 0 && cardNumber === unanswered;
        if (!hasMoved) return review({ cardNumber, pin }, balance);
        // There is no merge response to take the new balance from, so it is read separately. If
        // that fails, the `catch` below reports it like a failed lookup.
        const newBalance = await readKelmCardBalance(client, feCountryCode);
        setStage({ step: TransferBalanceStep.CONFIRM, newBalance });
      })
      .catch((error) => setFailure(describeTransferFailure(error)));
  });

  // An empty PIN is sent as undefined. The error handler is the second argument of `then`, so an
  // exception in the success handler is not mistaken for a failed transfer.
  const [transfer, isTransferring] = useBusyAction(({ cardNumber, pin }: Source) =>
    merge(cardNumber, pin || undefined).then(
      ({ currentBalance }) => {
        logEvent(CustomEventNames.GIFT_CARD_BALANCE_TRANSFER, EventTypes.Other, {
          'Current Balance': currentBalance,
        });
        setStage({ step: TransferBalanceStep.CONFIRM, newBalance: currentBalance });
      },
      (error) => {
        setFailure(describeTransferFailure(error));
        // A refusal is an answer: the transfer didn't happen. After any other error the outcome is
        // unknown, so the number is remembered for the next lookup to settle.
        if (!isRefusal(error)) setUnanswered(cardNumber);
        // The message is drawn only by the form, so the stage has to go back for it to be seen.
        // The number and PIN are still filled in there.
        setStage(firstStage);
      },
    ),
  );

  const changeNumber = (text: string) => {
    const { state } = onGiftCardFormChange('cardNumber', text, form, {});
    // A new number makes both messages obsolete, so they go with the first edit.
    setForm({ ...state, numberError: undefined, failure: undefined });
  };

  return {
    stage,
    form,
    isLookingUp,
    isTransferring,
    changeNumber,
    changePin: (text: string) => setForm({ ...form, pin: sanitizeNumber(text) }),
    lookUp,
    transfer,
    // Only the stage is reset. The typed card stays in the form, ready to be changed.
    startOver: () => setStage(firstStage),
    verificationDialog,
  };
}

interface StepProps {
  steps: ReturnType<typeof useBalanceTransfer>;
}

/**
 * The way to support is a link inside the failure text, so it appears only once something has gone
 * wrong.
 */
function CardForm({ steps, onSupportPress }: StepProps & { onSupportPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <>
      <Info>{formatMessage({ id: 'transferInstructions' })}</Info>
      <HStack space="3">
        <Box flex={3}>
          <TextInputMask
            label={formatMessage({ id: 'giftCardNumber' })}
            value={steps.form.cardNumber}
            onChangeText={steps.changeNumber}
            errorMessage={steps.form.numberError}
            mask={giftCardNumberMask}
            placeholder=""
            keyboardType="numeric"
            required
            testID="transfer-card-number"
          />
        </Box>
        <Box flex={1}>
          <TextInput
            label={formatMessage({ id: 'giftCardPin' })}
            value={steps.form.pin}
            onChangeText={steps.changePin}
            keyboardType="numeric"
            maxLength={8}
            secureTextEntry
            required={!ENABLE_NO_PIN_CHECK_PREPAID_MERGE}
            testID="transfer-card-pin"
          />
        </Box>
      </HStack>
      {steps.form.failure && (
        <ErrorText role="alert">
          {formatMessage({ id: steps.form.failure })}{' '}
          <ErrorText role="link" underline fontWeight="bold" onPress={onSupportPress}>
            {formatMessage({ id: 'transferGetHelp' })}
          </ErrorText>
        </ErrorText>
      )}
      <Actions>
        <ActionButton fullWidth isLoading={steps.isLookingUp} onPress={steps.lookUp} testID="transfer-review">
          {formatMessage({ id: 'continue' })}
        </ActionButton>
      </Actions>
    </>
  );
}

interface ReviewProps extends StepProps {
  /**
   * Selects the one stage that has a `source`, so the card and both balances are certain to be
   * there.
   */
  stage: Extract<Stage, { source: Source }>;
}

/**
 * Passes `source` to the transfer and never reads the form. The way back is disabled while the
 * transfer runs, so its result can't pull the user out of a form just reopened.
 */
function Review({ steps, stage: { source, transferBalance, currentBalance } }: ReviewProps) {
  const { formatMessage } = useIntl();
  return (
    <>
      <TransferSummary
        cardNumber={source.cardNumber}
        transferBalance={transferBalance}
        currentBalance={currentBalance}
      />
      <Actions>
        <ActionButton
          fullWidth
          isLoading={steps.isTransferring}
          onPress={() => steps.transfer(source)}
          testID="transfer-confirm"
        >
          {formatMessage({ id: 'transfer' })}
        </ActionButton>
        <ActionButton
          fullWidth
          variant={ActionButtonVariants.TEXT_ONLY}
          disabled={steps.isTransferring}
          onPress={steps.startOver}
        >
          {formatMessage({ id: 'transferOtherCard' })}
        </ActionButton>
      </Actions>
    </>
  );
}

/** Moves another card's balance onto the KelmCard. It needs no screen around it. */
export function TransferBalanceModal({ onDismiss = goBack }: TransferBalanceModalProps) {
  const { formatMessage } = useIntl();
  const { formatCurrencyForUser } = useUIContext();
  const steps = useBalanceTransfer();

  // Closing comes first. In the other order, the default `onDismiss` would go back from the
  // support screen just opened.
  const contactSupport = () => {
    onDismiss();
    navigationRef.current?.navigate(routes.support);
  };

  const { stage } = steps;
  // The confirmation replaces the whole page, including the gate and the verification dialog, and
  // needs only the new balance.
  if (stage.step === TransferBalanceStep.CONFIRM) {
    return <SuccessMessage amount={formatCurrencyForUser(stage.newBalance)} onClose={onDismiss} />;
  }

  const cardAlias = formatMessage({ id: CARD_ALIAS_TRANSLATION_ID });
  return (
    <PaymentMethodsGate>
      <Page>
        <GiftCardImage />
        <Heading>{formatMessage({ id: 'transferBalanceFromPrepaidCard' }, { cardAlias })}</Heading>
        {stage.step === TransferBalanceStep.REVIEW ? (
          <Review steps={steps} stage={stage} />
        ) : (
          <CardForm steps={steps} onSupportPress={contactSupport} />
        )}
      </Page>
      {steps.verificationDialog}
    </PaymentMethodsGate>
  );
}

/** The same over whatever is on the screen, as `openTransferBalanceDialog` shows it. */
export const TransferBalanceDialog = ({ onDismiss }: Required<TransferBalanceModalProps>) => (
  <Modal onDismiss={onDismiss} mParticleEventData={{ modalAppearanceEventMessage: 'Transfer balance' }}>
    <TransferBalanceModal onDismiss={onDismiss} />
  </Modal>
);
