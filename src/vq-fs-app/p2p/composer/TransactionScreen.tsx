/*
 * Keeps the composer's mode, amount, recipient and message in local state, while a split's
 * participants and memo come from the shared transaction store. Both sources are folded into one
 * payload during render, and useTransactionSheet shows that payload for confirmation and sends it.
 * Success comes back through a callback, which builds the toast from the payload that was sent and
 * then leaves the screen. The store outlives the screen, so unmounting resets it.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { useToast } from '../../components/controls/useToast';
import { useUser } from '../../contexts/userContext';
import { getCopy, getLanguage, interpolate } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useTransactionSheet } from '../confirmation/useTransactionSheet';
import { useKeypad } from '../keypad/useKeypad';
import { SplitTransactionEnum } from '../model/composer/composerStore';
import { payersOf, type TransactionPayload } from '../model/composer/transactionPayload';
import { centsText, isSendableAmount, typedCents, withPoint } from '../model/composer/typedAmount';
import type { ContactData } from '../model/people/contactData';
import { getReceiverInfo, getSplitParticipantsUser } from '../model/people/recipients';
import { P2PTransactionType } from '../model/transfers/transferKinds';
import { useCachedContact } from '../people/useCachedContact';
import { useRecipient } from '../people/useRecipient';
import { useHandOver } from '../sheets/useHandOver';
import { useTransactionMessage } from '../sheets/useTransactionMessage';
import { useTransactionHook } from '../transactionContext';
import { useFreshBalance } from '../useBalanceRefresh';
import { TransactionComposer } from './TransactionComposer';

/**
 * Partial, so that a route without an entry gives undefined and the screen falls back to Send.
 */
const MODE_BY_ROUTE: Partial<Record<string, P2PTransactionType>> = {
  request: P2PTransactionType.Request,
  splitTheBill: P2PTransactionType.Split,
};

/**
 * A split carries no single amount or receiver, so it returns early with a fixed text. That return
 * also narrows the payload to the kinds that have an amount and one contact.
 */
function describeSent(payload: TransactionPayload) {
  const copy = getCopy().p2pComposer;
  if (payload.transferType === 'Split') return copy.requestsSent;
  const amount = centsText(typedCents(payload.amount));
  const { contactName } = getReceiverInfo(payload.contact);
  return interpolate(payload.transferType === 'Send' ? copy.sent : copy.asked, { amount, name: contactName });
}

/** Sends money, asks for it, or splits a bill. The route names the mode to begin with. */
export function TransactionScreen() {
  const navigation = useFsNavigation();
  const toast = useToast();
  const handOver = useHandOver();
  const { fsProfileUser } = useUser();
  const { store, dispatch } = useTransactionHook();
  const { updateContacts } = useCachedContact();
  // The route counts only on the first render, as the initial state. After that the mode changes
  // through setType alone.
  const [type, setType] = useState(MODE_BY_ROUTE[useRoute().name] ?? P2PTransactionType.Send);
  // Held as typed text and converted where it is used: withPoint for the payload, typedCents for
  // what is displayed.
  const [amount, setAmount] = useState('');
  const [recipient, setRecipient] = useState<ContactData>();
  const [messageText, setMessageText] = useState('');

  useFreshBalance();
  useEffect(() => updateContacts(), [updateContacts]);
  // The effect does nothing on mount and returns the reset as its cleanup. Without it, the
  // recipients and memo of one split would still be in the store when the next composer opens.
  useEffect(() => () => dispatch({ type: SplitTransactionEnum.RESET }), [dispatch]);

  const recipientSheet = useRecipient(setRecipient, undefined, recipient);
  const openRecipientSheet = useStableCallback(recipientSheet.open);
  // With nobody chosen yet, the keypad's callback leads on to the recipient sheet. With a
  // recipient set, it does nothing.
  const amountSheet = useKeypad(amount, setAmount, getLanguage(), () => {
    if (!recipient) handOver(openRecipientSheet);
  });
  const messageSheet = useTransactionMessage({ messageText, setMessageText });

  // A split has a payload from the start, while the other modes have none until a recipient is
  // chosen. The amount isn't checked here: an empty one still gives a payload, and
  // actionButtonEnabled is what tests it.
  const payload: TransactionPayload | undefined =
    type === P2PTransactionType.Split
      ? {
          transferType: type,
          contact: getSplitParticipantsUser(store.recipients, fsProfileUser),
          message: store.memo ?? '',
        }
      : recipient && {
          transferType: type,
          amount: withPoint(amount),
          contact: recipient,
          message: messageText,
        };

  // `sent` is the payload that was submitted, so the toast stays right even if the composer's
  // state differs by now.
  const { openTransactionSheet, isInDoubt } = useTransactionSheet(payload, (sent, wasRepeat) => {
    const message = describeSent(sent);
    // A guest who meant to pay the same again must learn that they haven't.
    toast.success(
      wasRepeat
        ? { message: `${message} ${getCopy().p2pComposer.countedOnce}`, duration: 8000 }
        : { message },
    );
    navigation.goBack();
  });

  // Since a split's payload is never undefined, one in which nobody else pays has to be stopped
  // here, before the sheet opens.
  function handleConfirm() {
    if (payload?.transferType === 'Split' && payersOf(payload.contact).length === 0) {
      toast.warning({ message: getCopy().p2pComposer.nobodyElsePays });
    } else openTransactionSheet();
  }

  return (
    <TransactionComposer
      type={type}
      amount={amount}
      localizedAmount={centsText(typedCents(amount))}
      recipient={recipient}
      messageText={messageText}
      onAmountPress={amountSheet.open}
      onRecipientPress={recipientSheet.open}
      onRecipientClear={() => setRecipient(undefined)}
      onMessagePress={messageSheet.open}
      actionButtonEnabled={isSendableAmount(amount) && recipient !== undefined}
      isInDoubt={isInDoubt}
      onConfirmPress={handleConfirm}
      updateTransactionType={setType}
    />
  );
}
