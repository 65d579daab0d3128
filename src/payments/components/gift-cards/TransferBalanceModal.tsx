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
import { DoubleTapGuard } from '@/ui/buttons/DoubleTapGuard';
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

/** `currentBalance` is the other card's while the guest reviews, and the KelmCard's afterwards. */
const initialValues = { cardNumber: '', isCardNumberValid: false, pin: '', currentBalance: 0 };

interface TransferBalanceModalProps {
  /** Goes back when left out. */
  onDismiss?: () => void;
}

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
  const [step, setStep] = useState<TransferBalanceStep>(TransferBalanceStep.FORM);
  const [values, setValues] = useState(initialValues);
  const [numberError, setNumberError] = useState<string>();
  const [failure, setFailure] = useState<MessageId>();
  // The number of a card whose transfer wasn't answered. If it turns out to be empty, the money has moved.
  const [unanswered, setUnanswered] = useState<string>();
  const kelmCard = getPrepaidPaymentMethod();
  // The balance before the transfer. The list of methods has the new one before the last step shows.
  const [ownBalance, setOwnBalance] = useState(0);

  const goTo = (next: TransferBalanceStep, currentBalance = 0) => {
    setValues((typed) => ({ ...typed, currentBalance }));
    setStep(next);
  };

  const review = (balance = 0) => {
    const own = getBalanceFromPaymentMethods(kelmCard);
    const obstacle = findTransferObstacle(balance, own);
    setFailure(obstacle);
    setOwnBalance(own);
    if (!obstacle) goTo(TransferBalanceStep.REVIEW, balance);
  };

  const [lookUp, isLookingUp] = useBusyAction(async () => {
    if (hasToVerify) return askToVerify();
    const { hasErrors, formErrors } = getGiftCardFormErrors(values, {}, formatMessage);
    setNumberError(formErrors.cardNumber);
    if (hasErrors) return;
    if (!ENABLE_NO_PIN_CHECK_PREPAID_MERGE && !values.pin) return setFailure('transferPinWrong');
    if (values.cardNumber === kelmCard?.prepaid?.cardNumber) return setFailure('transferSameCard');
    await getPrepaidsBalance({ cardNumber: values.cardNumber })
      .then(async ({ data }) => {
        const balance = data?.prepaidsBalance.currentBalance;
        const hasMoved = balance === 0 && values.cardNumber === unanswered;
        if (!hasMoved) return review(balance);
        goTo(TransferBalanceStep.CONFIRM, await readKelmCardBalance(client, feCountryCode));
      })
      .catch((error) => setFailure(describeTransferFailure(error)));
  });

  const [transfer, isTransferring] = useBusyAction(() =>
    merge(values.cardNumber, values.pin || undefined).then(
      ({ currentBalance }) => {
        logEvent(CustomEventNames.GIFT_CARD_BALANCE_TRANSFER, EventTypes.Other);
        goTo(TransferBalanceStep.CONFIRM, currentBalance);
      },
      (error) => {
        setFailure(describeTransferFailure(error));
        if (!isRefusal(error)) setUnanswered(values.cardNumber);
        goTo(TransferBalanceStep.FORM);
      },
    ),
  );

  const changeNumber = (text: string) => {
    setValues(onGiftCardFormChange('cardNumber', text, values, {}).state);
    setNumberError(undefined);
    setFailure(undefined);
  };

  return {
    step,
    values,
    numberError,
    failure,
    ownBalance,
    isLookingUp,
    isTransferring,
    changeNumber,
    changePin: (text: string) => setValues({ ...values, pin: sanitizeNumber(text) }),
    lookUp,
    transfer,
    startOver: () => goTo(TransferBalanceStep.FORM),
    verificationDialog,
  };
}

interface StepProps {
  steps: ReturnType<typeof useBalanceTransfer>;
}

function CardForm({ steps, onSupportPress }: StepProps & { onSupportPress: () => void }) {
  const { formatMessage } = useIntl();
  return (
    <>
      <Info>{formatMessage({ id: 'transferInstructions' })}</Info>
      <HStack space="3">
        <Box flex={3}>
          <TextInputMask
            label={formatMessage({ id: 'giftCardNumber' })}
            value={steps.values.cardNumber}
            onChangeText={steps.changeNumber}
            errorMessage={steps.numberError}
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
            value={steps.values.pin}
            onChangeText={steps.changePin}
            keyboardType="numeric"
            maxLength={8}
            secureTextEntry
            required={!ENABLE_NO_PIN_CHECK_PREPAID_MERGE}
            testID="transfer-card-pin"
          />
        </Box>
      </HStack>
      {steps.failure && (
        <ErrorText role="alert">
          {formatMessage({ id: steps.failure })}{' '}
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

function Review({ steps }: StepProps) {
  const { formatMessage } = useIntl();
  return (
    <>
      <TransferSummary
        cardNumber={steps.values.cardNumber}
        transferBalance={steps.values.currentBalance}
        currentBalance={steps.ownBalance}
      />
      <Actions>
        <DoubleTapGuard>
          <ActionButton
            fullWidth
            isLoading={steps.isTransferring}
            onPress={steps.transfer}
            testID="transfer-confirm"
          >
            {formatMessage({ id: 'transfer' })}
          </ActionButton>
        </DoubleTapGuard>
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

  const contactSupport = () => {
    onDismiss();
    navigationRef.current?.navigate(routes.support);
  };

  if (steps.step === TransferBalanceStep.CONFIRM) {
    return <SuccessMessage amount={formatCurrencyForUser(steps.values.currentBalance)} onClose={onDismiss} />;
  }

  const cardAlias = formatMessage({ id: CARD_ALIAS_TRANSLATION_ID });
  return (
    <PaymentMethodsGate>
      <Page>
        <GiftCardImage />
        <Heading>{formatMessage({ id: 'transferBalanceFromPrepaidCard' }, { cardAlias })}</Heading>
        {steps.step === TransferBalanceStep.FORM ? (
          <CardForm steps={steps} onSupportPress={contactSupport} />
        ) : (
          <Review steps={steps} />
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
