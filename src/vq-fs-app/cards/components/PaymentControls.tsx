import { useRef } from 'react';
import { HStack, Icons, Text, useSkeleton, VStack } from '@/vq-design-system/src';
import { useActivatedCard, useCardsContext } from '../../accounts/cardSelectors';
import { useCardsRetry } from '../../accounts/useCardsRetry';
import { outdateCards, useFetchCards } from '../../accounts/useFetchCards';
import { logFsFailure } from '../../analytics/logFsFailure';
import { freezeCard } from '../../api/banking/cards';
import { newRequestId, OutcomeUnknownError, sendOnce } from '../../api/sendOnce';
import type { AccountType } from '../../api/table/banking/accounts';
import type { Card, CardControls } from '../../api/table/banking/cards';
import { FailedState } from '../../components/content/FailedState';
import { useToast } from '../../components/controls/useToast';
import { getCopy } from '../../copy/copy';
import { FreezeSpending } from './FreezeSpending';

const controlsFor = (isFrozen: boolean): CardControls => ({
  isFrozen,
  allowOnlinePayments: !isFrozen,
  allowInStorePayments: !isFrozen,
  allowATMWithdrawals: !isFrozen,
});

/** Shows a change at once. After the last request it shows the state that the server has confirmed. */
function useFreeze(accountType: AccountType) {
  const { updateAccountCard } = useCardsContext();
  const { fetchAndSetAccountCards } = useFetchCards();
  const toast = useToast();
  const requests = useRef({ underWay: 0, confirmed: false, anyFailed: false });
  const latest = useRef<Promise<unknown>>(undefined);

  return async ({ id, accountId, isFrozen: wasFrozen }: Card, isFrozen: boolean) => {
    const { creditCardSettings, cardCare } = getCopy();
    const { frozenText, unFrozenText } = creditCardSettings.creditCardFreeze;
    if (requests.current.underWay === 0)
      requests.current = { underWay: 0, confirmed: wasFrozen, anyFailed: false };
    requests.current.underWay += 1;
    // Under an id of its own, so that a request that is given up as lost can't freeze or unfreeze the card later.
    const send = () =>
      sendOnce(newRequestId(), (requestId) => freezeCard(id, controlsFor(isFrozen), requestId));
    // One after the other, so that the last press decides.
    const answer = latest.current ? latest.current.then(send, send) : send();
    latest.current = answer;
    outdateCards(accountId);
    updateAccountCard(accountId, id, { isFrozen });
    // The failure of an earlier try may still be on the screen.
    toast.closeAll();
    toast.success({ message: isFrozen ? frozenText : unFrozenText });

    await answer.then(
      () => {
        requests.current.confirmed = isFrozen;
      },
      (error) => {
        logFsFailure('Unable to change the card’s controls')(error);
        requests.current.anyFailed = true;
        toast.closeAll();
        const failed = isFrozen ? cardCare.freezeFailed : cardCare.unfreezeFailed;
        toast.caution({ message: error instanceof OutcomeUnknownError ? cardCare.freezeUnknown : failed });
      },
    );
    requests.current.underWay -= 1;
    if (requests.current.underWay > 0) return;
    outdateCards(accountId);
    updateAccountCard(accountId, id, { isFrozen: requests.current.confirmed });
    // The server may have made the change although the request failed.
    if (requests.current.anyFailed) await fetchAndSetAccountCards(accountType, accountId);
  };
}

export function PaymentControls({ accountType }: { accountType: AccountType }) {
  const card = useActivatedCard(accountType);
  const retryCards = useCardsRetry(accountType);
  const freeze = useFreeze(accountType);
  const { data, SkeletonArea, connector } = useSkeleton({
    realData: card?.isFrozen ?? false,
    placeHolderData: false,
    isLoadingPredicate: () => !card,
  });
  if (card)
    return <FreezeSpending isCardFrozen={data} onToggleFreeze={(isFrozen) => freeze(card, isFrozen)} />;

  if (retryCards) return <FailedState onRetry={retryCards} />;

  const copy = getCopy().creditCardSettings;
  return (
    <SkeletonArea connect={connector}>
      <HStack alignItems="center" space="3" py="3">
        <Icons.Snowflake />
        <VStack flex={1} alignItems="flex-start" space="1">
          <Text variant="labelMd">{copy.freezeCardTitle}</Text>
          <Text variant="bodyS">{copy.creditCardFreeze.freezeCardInstantlyText}</Text>
        </VStack>
      </HStack>
    </SkeletonArea>
  );
}
