/*
 * Fetches the picture of an account's activated card as a data URI that an image can show
 * directly. Each call reads the cards, gets a token for the one that matches, and trades that
 * token for the bytes. A failure at any of these steps is logged and leaves the state as it was.
 */
import { useCallback, useState } from 'react';
import { useAccount } from '../accounts/accountSelectors';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getCardImage, getCards, getCardToken } from '../api/banking/cards';
import type { AccountType } from '../api/table/banking/accounts';
import { CardStatus } from '../api/table/banking/cards';
import { accountType2CardProduct } from './model/cardProducts';

async function readCardImage(environment: string, accountType: AccountType, accountId: string) {
  const cards = await accepted(getCards(accountType, accountId));
  const card = cards.find(
    ({ cardProduct, status }) =>
      cardProduct === accountType2CardProduct[accountType] && status === CardStatus.ACTIVATED,
  );
  // Without an activated card of the right product, no token is asked for.
  if (!card) return undefined;
  const { token } = await accepted(getCardToken(card.id, 'image'));
  const bytes = new Uint8Array(await accepted(getCardImage(token, environment)));
  // btoa takes a string with one character per byte. The bytes 77, 97 and 110 become "Man", and
  // then "TWFu".
  const base64 = btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
  // An empty picture gives an empty string and not a bare prefix, so the check in fetchCardImage
  // drops it.
  return base64 && `data:image/png;base64,${base64}`;
}

/** The picture shows the card's numbers, so it is kept nowhere but in its component. */
export function useFetchCardImage(environment: string, accountType: AccountType) {
  const accountId = useAccount(accountType)?.id;
  const [cardImage, setCardImage] = useState<string>();

  const fetchCardImage = useCallback(async () => {
    if (!accountId) return;
    const image = await readCardImage(environment, accountType, accountId).catch(
      logFsFailure('Unable to fetch the card image'),
    );
    if (image) setCardImage(image);
  }, [environment, accountType, accountId]);

  return { cardImage, fetchCardImage };
}
