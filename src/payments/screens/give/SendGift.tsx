/*
 * Loads the gifts on offer and the guest's card, holds the form, sends the gift and reports how
 * that went. A press on send validates first, then goes through sendGiftOnce, and the result
 * becomes an Outcome for a dialog or, once the page has lost focus, a toast. Success empties the
 * form; an unclear result locks it through isInDoubt. SendGiftView draws the form from this state.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useSendGiftMutation } from '@/api/main/generated/gifts.hooks';
import { isRefusal } from '@/core/errors/graphQLErrors';
import { isEmailValid } from '@/core/forms/fieldChecks';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { logFailure } from '@/core/logging/logFailure';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useLoyaltyActiveCard } from '@/loyalty/useLoyaltyActiveCard';
import { useDialogModal } from '@/ui/dialogs/useDialogModal';
import { LoadFailedState } from '@/ui/empty-state/LoadFailedState';
import { useToast } from '@/ui/toasts/toastContext';
import { AlertDialog, Skeleton } from '@/universal-components';
import { Page } from '../../components/layout';
import { type Gift, useFeatureGift } from '../../hooks/useFeatureGift';
import { readLastGift, sendGiftOnce } from '../../model/sentGift';
import { GiftSentErrorBody, GiftSentSuccessBody, type Outcome, textOfOutcome } from './giftSentBodies';
import { SendGiftView } from './SendGiftView';

const emptyForm = { email: '', gift: undefined as Gift | undefined, showsErrors: false };

export function SendGift() {
  const intl = useIntl();
  const { formatMessage } = intl;
  // A function rather than a value, so the code after the await can ask for the focus at that
  // moment, not at the time of the press.
  const { isFocused } = useNavigation();
  const { createToast } = useToast();
  const { featureGift, featureGiftLoading, refetchFeatureGift } = useFeatureGift();
  const { activeCard, loyaltyDetails, loading, refetchActiveCard } = useLoyaltyActiveCard();
  const [sendGift] = useSendGiftMutation({ fetchPolicy: 'no-cache' });
  const [OutcomeDialog, showOutcome, outcome, closeOutcome] = useDialogModal<Outcome>();
  const [form, setForm] = useState(emptyForm);
  // While nobody knows whether the gift was sent, the same can be sent again but not changed.
  const [isInDoubt, setIsInDoubt] = useState(false);

  const cardId = activeCard?.cardId ?? '';
  const [send, isSending] = useBusyAction(async () => {
    const { gift } = form;
    // The trimmed address is what is checked, sent and named in the outcome; the field keeps what
    // was typed.
    const email = form.email.trim();
    // Without a gift or a valid address nothing is sent, and the errors start to show. They then
    // follow the fields as the guest corrects them.
    if (!gift || !isEmailValid(email)) return setForm({ ...form, showsErrors: true });
    const result = await sendGiftOnce({ cardId, giftId: gift.giftId, email }, (input) =>
      sendGift({ variables: { input } }),
    ).then(
      ({ data }) => ({ remainingPoints: data?.sendGift.remainingPoints }),
      (error) => {
        defaultLogger.error({ error, message: 'Error sending gift' });
        // A refusal is a definite no, so the guest may change the form. Any other error leaves
        // open whether the gift went out.
        return { isInDoubt: !isRefusal(error) };
      },
    );
    const sent = 'remainingPoints' in result;
    const outcome = { email, giftName: gift.name?.locale ?? '', ...result };
    // Set after each attempt that was sent off, so a retry that ends in success or a refusal
    // unlocks the form again.
    setIsInDoubt('isInDoubt' in result && result.isInDoubt);
    if (isFocused()) showOutcome(outcome);
    else createToast(sent ? 'success' : 'error', textOfOutcome(intl, outcome));
    if (sent) setForm(emptyForm);
    // Runs after failures too, because a gift in doubt may already have cost points.
    await refetchActiveCard();
  });

  // Looks at the data before the loading flags, so a refetch that keeps the old data doesn't
  // replace the form with skeletons.
  if (!featureGift || !loyaltyDetails) {
    return featureGiftLoading || loading ? (
      <Page>
        <Skeleton height="48" borderRadius={12} />
        <Skeleton height="48" borderRadius={12} />
      </Page>
    ) : (
      <LoadFailedState
        heading={formatMessage({ id: 'somethingWrong' })}
        subheading={formatMessage({ id: 'giftsLoadingError' })}
        onRetry={() =>
          Promise.all([refetchFeatureGift(), refetchActiveCard()]).catch(
            logFailure('The gifts could not be read'),
          )
        }
      />
    );
  }

  // Blank input, spaces included, counts as missing: '  ' picks the required message, 'sam@' the
  // invalid one.
  const emailError = form.email.trim() ? 'giftRecipientEmailInvalid' : 'giftRecipientEmailRequired';
  const remainingPoints = outcome?.remainingPoints;
  // Left out while a send runs, so that news of the previous gift isn't taken for the answer to
  // this one.
  const lastGift = isSending ? undefined : readLastGift(cardId);
  // The name comes from the gifts now on offer. If the last one is no longer among them, there is
  // no name and the view gets no lastGift.
  const lastGiftName = featureGift.gifts.find(({ giftId }) => giftId === lastGift?.giftId)?.name?.locale;
  return (
    <>
      <SendGiftView
        feature={featureGift}
        points={loyaltyDetails.points}
        lastGift={lastGift && lastGiftName ? { email: lastGift.email, giftName: lastGiftName } : undefined}
        gift={form.gift}
        giftError={form.showsErrors && !form.gift ? formatMessage({ id: 'selectGiftError' }) : undefined}
        onChooseGift={(gift) => setForm({ ...form, gift })}
        email={form.email}
        emailError={
          form.showsErrors && !isEmailValid(form.email) ? formatMessage({ id: emailError }) : undefined
        }
        onChangeEmail={(email) => setForm({ ...form, email })}
        isInDoubt={isInDoubt}
        isSending={isSending}
        onSend={send}
      />
      <OutcomeDialog
        heading={formatMessage({ id: remainingPoints === undefined ? 'somethingWrong' : 'giftSent' })}
        modalAppearanceEventMessage={remainingPoints === undefined ? 'Error: Gift Not Sent' : 'Gift sent'}
        bodyComponent={
          outcome && (
            <AlertDialog.Body>
              {remainingPoints === undefined ? (
                <GiftSentErrorBody {...outcome} onLeave={closeOutcome} />
              ) : (
                <GiftSentSuccessBody {...outcome} remainingPoints={remainingPoints} />
              )}
            </AlertDialog.Body>
          )
        }
      />
    </>
  );
}
