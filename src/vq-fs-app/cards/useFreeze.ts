import { useRef } from 'react';
import { useCardsContext } from '../accounts/cardSelectors';
import { outdateCards, useFetchCards } from '../accounts/useFetchCards';
import { OutcomeUnknownError } from '../api/sendOnce';
import type { AccountType } from '../api/table/banking/accounts';
import type { Card } from '../api/table/banking/cards';
import { useToast } from '../components/controls/useToast';
import { getCopy } from '../copy/copy';
import { freezeInTurn } from './model/freezeQueue';

/** Shows a change at once, and in the end what the server has confirmed. */
export function useFreeze(accountType: AccountType) {
  const { updateAccountCard } = useCardsContext();
  const { fetchAndSetAccountCards } = useFetchCards();
  const toast = useToast();
  const latestPress = useRef(0);

  return async (card: Card, isFrozen: boolean) => {
    const { id, accountId } = card;
    const { creditCardSettings, cardCare } = getCopy();
    const { frozenText, unFrozenText } = creditCardSettings.creditCardFreeze;
    const news = { message: isFrozen ? frozenText : unFrozenText };
    const show = (isNowFrozen: boolean) => {
      outdateCards(accountId);
      updateAccountCard(accountId, id, { isFrozen: isNowFrozen });
    };
    latestPress.current += 1;
    const press = latestPress.current;
    const outcome = freezeInTurn(card, isFrozen);
    show(isFrozen);
    // An earlier press’s news may still be on the screen.
    toast.closeAll();
    toast.success(news);

    const last = await outcome;
    if (!last) return;
    show(last.isFrozen);
    if (last.error) toast.closeAll();
    // The server may have made the change although the request failed, or by an earlier one whose answer was lost.
    const cards = last.anyFailed ? await fetchAndSetAccountCards(accountType, accountId) : [];
    // The guest may have pressed again during that reading.
    if (!last.error || press !== latestPress.current) return;
    const failed = isFrozen ? cardCare.freezeFailed : cardCare.unfreezeFailed;
    if (cards.some((known) => known.id === id && known.isFrozen === isFrozen)) toast.success(news);
    else
      toast.caution({ message: last.error instanceof OutcomeUnknownError ? cardCare.freezeUnknown : failed });
  };
}
