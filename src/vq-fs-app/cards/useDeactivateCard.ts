/*
 * Replaces the activated card of an account by one mailed to the holder's address, then leads on
 * to the next page. The address is read at the start, and deactivateCard does nothing until both
 * address and card are there. It sends the request, waits for renewAccountCards and only then
 * navigates. The flag deactivating is set before the sending and is cleared here only if the
 * request fails, so a waiting view can last until the page changes.
 */
import { useLayoutEffect, useState } from 'react';
import { useNow } from '@/core/time/clock';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { accountSettingsScreenType } from '../accounts/cardFunctions';
import { useActivatedCard } from '../accounts/cardSelectors';
import { useFetchCards } from '../accounts/useFetchCards';
import { logFsFailure } from '../analytics/logFsFailure';
import { reissueCard } from '../api/banking/cards';
import { OutcomeUnknownError } from '../api/sendOnce';
import type { AccountType } from '../api/table/banking/accounts';
import { type Card, CardProduct, ReplaceNotes, ReplaceReason } from '../api/table/banking/cards';
import { useSendOnce } from '../api/useSendOnce';
import { useToast } from '../components/controls/useToast';
import { getCopy } from '../copy/copy';
import type { NavigationTarget } from '../navigation/routes';
import { replaceWith, useFsNavigation } from '../navigation/useFsNavigation';
import { useShippingAddress } from './useShippingAddress';

/**
 * For a credit card the new PIN has been chosen before. For an everyday card that comes next, and needs a one-time
 * code.
 */
function afterReissue(card: Card, replaceReason: ReplaceReason): NavigationTarget {
  const { cardProduct } = card;
  if (cardProduct === CardProduct.CREDIT)
    return { route: 'creditReissueCardSuccess', params: { replaceReason } };
  // The same settings screen is the way out of both the code page and the PIN page after it.
  const settings = accountSettingsScreenType(card);
  return {
    route: 'OtpVerificationInit',
    params: {
      title: getCopy().ResetPINScreen.titles.set,
      submitNextScreenName: 'ResetPIN',
      submitNextRouteParams: { cardProduct, closeScreenName: settings, reissueFlow: true, replaceReason },
      submitCloseScreenName: settings,
      stepTotalCount: 2,
      stepCurrentIndex: 1,
    },
  };
}

export function useDeactivateCard(accountType: AccountType, replaceReason: ReplaceReason) {
  const navigation = useFsNavigation();
  const toast = useToast();
  const activatedCard = useActivatedCard(accountType);
  const { renewAccountCards } = useFetchCards();
  const { address, isLoading: isAddressLoading, fetchAddress } = useShippingAddress();
  const [deactivating, setDeactivating] = useState(false);
  const sendOnce = useSendOnce();
  // One value goes into the request and to the caller. toISOString gives it in UTC.
  const lostAt = useNow().toISOString();

  // In a layout effect, or the address would look like a failure for one frame.
  useLayoutEffect(() => {
    fetchAddress().catch(logFsFailure('Unable to fetch the shipping address'));
  }, [fetchAddress]);

  const [deactivateCard] = useBusyAction(async () => {
    if (!address || !activatedCard) return;
    // The fields are picked by name, so anything else the application's address holds is not sent
    // along.
    const { city, province, postalCode, country, buildingNumber, street, unitNumber } = address;
    const request = {
      replaceReason,
      replaceNotes: ReplaceNotes[replaceReason],
      lostAt,
      rush: false,
      shippingAddress: { city, province, postalCode, country, buildingNumber, street, unitNumber },
    };
    setDeactivating(true);
    // Only the request is covered. An error in the later steps must not tell the guest that the
    // reissue failed.
    try {
      // The card's id is the key for sendOnce, and the request id it hands back travels with the
      // call.
      await sendOnce(activatedCard.id, (requestId) => reissueCard(activatedCard.id, request, requestId));
    } catch (error) {
      logFsFailure('Unable to reissue the card')(error);
      setDeactivating(false);
      const { reissueFailed, reissueUnknown } = getCopy().cardCare;
      // An unknown outcome gets its own message, as the new card may already have been ordered.
      toast.caution({ message: error instanceof OutcomeUnknownError ? reissueUnknown : reissueFailed });
      return;
    }
    // A credit card skips this toast, because afterReissue takes it to a success page.
    if (activatedCard.cardProduct !== CardProduct.CREDIT) {
      // Only the PIN of the new card comes next, and the guest may leave before the page that tells the rest.
      const { damagedTextMessage, deactivatedTextMessage } = getCopy().reissueCardScreen.successScreen;
      const isDamaged = replaceReason === ReplaceReason.DAMAGED;
      toast.success({ message: isDamaged ? damagedTextMessage : deactivatedTextMessage, duration: 6000 });
    }
    await renewAccountCards(accountType, activatedCard.accountId);
    // activatedCard is still the card of the render in which the action began, so the renewal
    // above can't change which route is chosen.
    replaceWith(navigation, afterReissue(activatedCard, replaceReason));
  });

  // After a failed reading isAddressLoading is false and address is undefined, which lets the
  // caller tell failure from loading. It can then call fetchAddress again, and has to handle a
  // rejection itself. isLoading also stays true for as long as there is no activated card.
  return {
    activatedCard,
    address,
    isAddressLoading,
    isLoading: isAddressLoading || !activatedCard,
    fetchAddress,
    lostAt,
    deactivating,
    setDeactivating,
    deactivateCard,
  };
}
