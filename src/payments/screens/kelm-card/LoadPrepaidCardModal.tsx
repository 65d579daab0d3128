/*
 * Loads a first amount onto a KelmCard, paid with a saved method or a newly typed card, and then
 * shows the balance. A press on the button passes the verification gate, then the check of a typed
 * card, then useFirstLoad, which is given getFundingAccountId to find the account to charge. A
 * balance, from that load or from the navigation state, switches the screen from form to success.
 * The two wrappers at the end differ only in their title.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useTimeout } from '@/core/utils/useTimeout';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { CreditCardFormInputs } from '../../components/card-form/CreditCardFormInputs';
import { KelmCardFace } from '../../components/GiftCardInfo';
import { Actions, Info, Page, Section, SectionHeading } from '../../components/layout';
import { WarningMessage } from '../../components/method-select/notices';
import PaymentMethodSelect from '../../components/method-select/PaymentMethodSelect';
import { PaymentMethodsGate } from '../../components/PaymentMethodsGate';
import { SuccessMessage } from '../../components/SuccessMessage';
import { useCardForm } from '../../hooks/useCardForm';
import { usePrepaidsPaymentMethods } from '../../hooks/usePrepaidsPaymentMethods';
import { useStoreCard } from '../../hooks/useStoreCard';
import { useVerificationGate } from '../../hooks/useVerificationGate';
import { useWalletNotice } from '../../hooks/wallets/useWalletNotice';
import { getMethodId } from '../../model/paymentMethod';
import { INITIAL_LOAD_AMOUNT } from '../../model/reload';
import { usePaymentContext } from '../../paymentContext';
import { ADD_PREPAID_CARD } from '../gift-cards/messageIds';
import { PaymentScreen } from '../PaymentScreen';
import { useFirstLoad } from './useFirstLoad';

/**
 * Which step applies is worked out from the balance on each render and not kept in state.
 */
export const LoadPrepaidCardStep = { FORM: 0, SUCCESS: 1 } as const;

const DISMISS_AFTER_MS = 3000;

const TextButton = ActionButton.withConfig({ fullWidth: true, variant: ActionButtonVariants.TEXT_ONLY });

function SuccessStep({ balance }: { balance: number }) {
  const { formatCurrencyForUser } = useUIContext();
  const { goBack: close } = useNavigation();
  // The screen leaves by itself after 3000 ms, or 3 seconds; the message's onClose does the same
  // sooner.
  useTimeout(close, DISMISS_AFTER_MS);
  return <SuccessMessage amount={formatCurrencyForUser(balance)} onClose={close} />;
}

/** Gets the guest a KelmCard. The KelmCard page also comes here, only to show that a reload has worked. */
export function LoadPrepaidCardModal({ loadAmount }: { loadAmount: number }) {
  const { formatMessage } = useIntl();
  const { formatCurrencyForUser } = useUIContext();
  const reloaded = useScreenParams(routes.accountLoadPrepaidCard);
  const { setPrepaidReloadPaymentMethodId } = usePaymentContext();
  const methods = usePrepaidsPaymentMethods();
  const walletNotice = useWalletNotice(methods);
  const { hasToVerify, askToVerify, verificationDialog } = useVerificationGate();
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Load Prepaid Card Failure',
  });
  const form = useCardForm();
  const { storeCard, encryptionView } = useStoreCard(form);
  const [wantsNewCard, setWantsNewCard] = useState(false);
  const { allowOneTimePaymentMethod, allowReloadPaymentMethodSelection } = methods;
  // The card form shows if one-time methods are allowed and the guest either asked for a new card
  // or can't select a saved method. So with allowOneTimePaymentMethod true and
  // allowReloadPaymentMethodSelection false, it shows even while wantsNewCard is false.
  const isTyping = allowOneTimePaymentMethod && (wantsNewCard || !allowReloadPaymentMethodSelection);
  const methodId = isTyping ? '' : getMethodId(methods.selectedReloadPaymentMethod);

  // Gives the account to charge: the selected method at once, or a typed card after storing it.
  // The new id is returned directly because the setters take effect in a later render, and
  // methodId in this one is still ''.
  async function getFundingAccountId() {
    if (!isTyping) return methodId;
    // If storing throws, the steps below don't run, so the typed card stays in the form for
    // another try.
    const id = await storeCard();
    // Another try charges the stored card, and doesn't store it again.
    setPrepaidReloadPaymentMethodId(id);
    setWantsNewCard(false);
    form.reset();
    return id;
  }

  const firstLoad = useFirstLoad({ loadAmount, methodId, getFundingAccountId, openErrorDialog });
  const submit = () => {
    // Verification goes first, and this branch then starts no load. The form is validated only for
    // a typed card, since a saved method doesn't use it.
    if (hasToVerify) askToVerify();
    else if (!isTyping || form.validate()) firstLoad.load();
  };

  // With forceSuccess the amount comes from the page that did the reload, and nothing is loaded
  // here.
  const balance = reloaded.forceSuccess ? reloaded.loadAmount : firstLoad.balance;
  // Tests for undefined, so a balance of 0 would also count as success.
  const step = balance === undefined ? LoadPrepaidCardStep.FORM : LoadPrepaidCardStep.SUCCESS;
  // Stands below the hooks, which must run on every render. An undefined balance can't get here,
  // but TypeScript doesn't see that from step, hence the ?? 0.
  if (step === LoadPrepaidCardStep.SUCCESS) return <SuccessStep balance={balance ?? 0} />;

  const amount = formatCurrencyForUser(loadAmount);
  // The button that flips wantsNewCard needs both permissions, as otherwise there is nothing to
  // switch between. The dialogs and encryptionView stand outside the conditional parts, so
  // switching leaves them in place.
  return (
    <PaymentMethodsGate>
      <Page>
        <KelmCardFace totalCents={loadAmount} />
        <Info>{formatMessage({ id: 'loadKelmCardInstructions' }, { amount })}</Info>
        {isTyping && <CreditCardFormInputs form={form} />}
        <Section>
          {!isTyping && allowReloadPaymentMethodSelection && (
            <>
              <SectionHeading>{formatMessage({ id: 'reloadMethodHeading' })}</SectionHeading>
              <PaymentMethodSelect
                selectedMethod={methods.selectedReloadPaymentMethod}
                nonSelectedMethods={methods.nonSelectedReloadPaymentMethods}
                onOptionClick={setPrepaidReloadPaymentMethodId}
              />
            </>
          )}
          {walletNotice && <WarningMessage message={walletNotice} />}
          {allowOneTimePaymentMethod && allowReloadPaymentMethodSelection && (
            <TextButton disabled={firstLoad.isLoading} onPress={() => setWantsNewCard(!wantsNewCard)}>
              {formatMessage({ id: wantsNewCard ? 'useSavedMethod' : 'useNewCard' })}
            </TextButton>
          )}
        </Section>
        <Actions>
          <ActionButton fullWidth isLoading={firstLoad.isLoading} onPress={submit} testID="load-kelm-card">
            {formatMessage({ id: 'loadAmountNow' }, { amount })}
          </ActionButton>
          <AddGiftCardLink />
        </Actions>
      </Page>
      {encryptionView}
      {verificationDialog}
      <ErrorDialog />
    </PaymentMethodsGate>
  );
}

/** A gift card becomes the guest's KelmCard, too. */
function AddGiftCardLink() {
  const { formatMessage } = useIntl();
  // replace puts the add-gift-card screen in this one's place, so going back from it doesn't
  // return to the load form.
  const { navigate } = useNavigation();
  return (
    <TextButton onPress={() => navigate(routes.addGiftCard, { replace: true })}>
      {formatMessage({ id: ADD_PREPAID_CARD })}
    </TextButton>
  );
}

export const LoadPrepaidCard = () => (
  <PaymentScreen title="kelmCard">
    <LoadPrepaidCardModal loadAmount={INITIAL_LOAD_AMOUNT} />
  </PaymentScreen>
);

/** On the way to an order. */
export const LoadPrepaidCardModalContainer = () => (
  <PaymentScreen title="payment">
    <LoadPrepaidCardModal loadAmount={INITIAL_LOAD_AMOUNT} />
  </PaymentScreen>
);
