/*
 * Validates the card form, stores the card and then either closes or explains the failure in a
 * dialog. A press runs `store`, whose outcome goes to `finish` or `fail`. The `isOver` ref is
 * shared by `finish` and the unmount handler, so one visit reports an added card or a dismissal,
 * but not both. The form is held back by `PaymentMethodsGate` until the processor is known.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useIntl } from 'react-intl';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { logFailure } from '@/core/logging/logFailure';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { useBusyAction } from '@/core/utils/useBusyAction';
import ActionButton from '@/ui/buttons/ActionButton';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { useCardForm } from '../../hooks/useCardForm';
import { useStoreCard } from '../../hooks/useStoreCard';
import { getKnownMethods, readStoredMethods } from '../../integration/model/storedMethods';
import { describeStoringFailure } from '../../model/cards/storingFailure';
import { addedCardId } from '../../model/handOver';
import { isThreeDSSignal } from '../../model/threeDS';
import { usePaymentContext } from '../../paymentContext';
import { Actions, Heading, Page } from '../layout';
import { PaymentMethodsGate } from '../PaymentMethodsGate';
import { CreditCardFormInputs } from './CreditCardFormInputs';
import { ThreeDSChallengeModal } from './threeDSViews';

interface AddPaymentMethodModalProps {
  /**
   * Called after the new card's id has been handed over, and before the screen goes back.
   */
  onCardAdded?: () => void;
  /** In a sheet the form has its own heading, and its host closes it. */
  isSheet?: boolean;
  /** The guest has left without adding a card. */
  onDismiss?: () => void;
  /** The stored method that the new card replaces. */
  accountToDelete?: string;
}

/** Stores a new card. */
export function AddPaymentMethodModal({
  onCardAdded,
  isSheet = false,
  onDismiss,
  accountToDelete,
}: AddPaymentMethodModalProps) {
  const { formatMessage } = useIntl();
  const client = useApolloClient();
  const { goBack } = useNavigation();
  const { cleanThreeDSFlow } = usePaymentContext();
  const form = useCardForm();
  const { storeCard, encryptionView } = useStoreCard(form);
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Adding Payment Method Failure',
  });

  // True once the visit has ended, by success or by leaving. It is a ref because the unmount
  // cleanup and a pending save must see the current value, and nothing is drawn from it.
  const isOver = useRef(false);
  // An effect event, so the cleanup calls the latest `onDismiss` although the effect has no
  // dependencies.
  const leave = useEffectEvent(() => {
    if (!isOver.current) onDismiss?.();
    isOver.current = true;
  });
  // The ref outlives an effect that React runs again, as in Strict Mode, so each run starts the
  // visit anew.
  useEffect(() => {
    isOver.current = false;
    return () => leave();
  }, []);

  const finish = (id: string) => {
    // If the guest has left meanwhile, closing would close another screen.
    if (isOver.current) return;
    // Must come before `onCardAdded` and `goBack`: either may unmount the form, and `leave` would
    // then report a dismissal after a success.
    isOver.current = true;
    addedCardId.set(id);
    onCardAdded?.();
    form.reset();
    if (!isSheet) goBack();
  };

  // A 3-D Secure signal resets that flow and isn't logged as an error. In both cases the form
  // keeps its input and the guest sees a message chosen from the failure.
  const fail = (error: unknown) => {
    if (isThreeDSSignal(error)) cleanThreeDSFlow();
    else defaultLogger.error({ error, message: 'Error adding payment method' });
    openErrorDialog({ error, message: formatMessage({ id: describeStoringFailure(error) }) });
  };

  // The list is read again only if it is already known to the client. A failure there is caught,
  // so a card that has been stored isn't reported as failed.
  async function store() {
    const id = await storeCard(accountToDelete);
    // The newer payment page has a list of its own, in which the card must be by the time that this closes.
    if (getKnownMethods(client))
      await readStoredMethods(client).catch(logFailure('The stored methods could not be read', 'warn'));
    return id;
  }

  // An invalid form ends the action before any request. With both handlers in one `then`, `fail`
  // receives only what `store` rejects with, not an exception thrown in `finish`.
  const [submit, isSaving] = useBusyAction(async () => {
    if (form.validate()) await store().then(finish, fail);
  });

  return (
    <PaymentMethodsGate>
      <Page {...(isSheet && { px: '0' })}>
        {isSheet && <Heading>{formatMessage({ id: 'addNewPaymentMethod' })}</Heading>}
        <CreditCardFormInputs form={form} />
        <Actions>
          <ActionButton fullWidth isLoading={isSaving} onPress={submit} testID="save-payment-method">
            {formatMessage({ id: 'saveCard' })}
          </ActionButton>
        </Actions>
      </Page>
      {encryptionView}
      <ThreeDSChallengeModal />
      <ErrorDialog />
    </PaymentMethodsGate>
  );
}
