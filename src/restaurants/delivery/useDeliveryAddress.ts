/*
 * Takes an address choice through locating, searching and selecting a store, and shows the
 * progress in one reducer state. `completeDelivery` marks the choice as pending, finds its
 * coordinates and hands the search's answer to the result handler. That handler selects the store,
 * reports a fault or navigates to the screen for the store status. Both check first whether they
 * may go on: one search runs at a time, and an answer is dropped once the screen is left.
 */
import {
  type GenericNavigation,
  type ParamListBase,
  useNavigation as useLibraryNavigation,
} from '@react-navigation/native';
import { useReducer } from 'react';
import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useIsMounted } from '@/core/utils/useIsMounted';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { usePlaceIdDetails } from '../location/usePlaceIdDetails';
import { StoreStatus } from '../model/deliverySearch';
import { ActionStatus, addressReducer, type DeliveryAddressChoice, idleState } from './deliveryAddress';
import { isInvalidPhoneNumberError } from './useDeliveryQuoteSucceeds';
import { type DeliveryAnswer, useDeliverySearch } from './useDeliverySearch';
import { useSelectDeliveryStore } from './useSelectDeliveryStore';

const QUOTE_ERROR_EVENT = 'Error: Delivery Quote Error';

/**
 * Finds and selects the store for a delivery address. When it ends the status is no longer "PENDING", whatever the
 * result.
 */
export function useDeliveryAddress() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const getPlace = usePlaceIdDetails();
  const search = useDeliverySearch();
  const [state, dispatch] = useReducer(addressReducer, idleState);

  const isMounted = useIsMounted();
  const { isFocused } = useLibraryNavigation<GenericNavigation<ParamListBase>>();
  // A screen beneath another one can stay mounted, so focus is checked too. It's a function
  // because the answer must be judged at the time it arrives.
  const isShown = () => isMounted() && isFocused();
  const selectDeliveryStore = useSelectDeliveryStore(isShown);

  const reset = () => dispatch({ type: ActionStatus.IDLE });
  const fail = (id: MessageId, details?: { error?: unknown; modalAppearanceEventMessage?: string }) =>
    dispatch({ type: ActionStatus.ERROR, error: { message: formatMessage({ id }), ...details } });

  const handleDeliverySearchResult = useStableCallback(
    async (result: DeliveryAnswer, choice: DeliveryAddressChoice) => {
      // If the guest has left the screen, the store stays as it was.
      if (!isShown()) return reset();
      const { store, deliveryQuote, deliveryQuoteError, storeStatus, nextEarliestOpen } = result;
      if (store && deliveryQuote === 'QUOTE_SUCCESSFUL') {
        // The selection is awaited before the reset, so the status stays "PENDING" and a second
        // search can't start meanwhile.
        await selectDeliveryStore(store, choice);
        reset();
      } else if (deliveryQuote === 'QUOTE_UNAVAILABLE') {
        dispatch({ type: ActionStatus.QUOTE_UNAVAILABLE });
      } else if (deliveryQuote === 'QUOTE_ERROR' || storeStatus === StoreStatus.OPEN) {
        // An open store without a successful quote counts as a failure too. An error text from the
        // quote leads to the message about the phone number.
        const id = deliveryQuoteError ? 'deliveryPhoneNumberRefused' : 'pleaseTryAgainLater';
        fail(id, { modalAppearanceEventMessage: QUOTE_ERROR_EVENT });
      } else {
        reset();
        // The store status is also the key of the route to open. The date travels as text, which
        // the closed screen parses again.
        navigate(routes[storeStatus], { state: { nextEarliestOpen: nextEarliestOpen?.toISOString() } });
      }
    },
  );

  const locate = async ({ coordinates, placeId }: DeliveryAddressChoice) => {
    // Known coordinates win, and the place is looked up only without them. A lookup that finds
    // nothing ends in the error below.
    const found = coordinates ?? (placeId ? (await getPlace(placeId))?.coordinates : undefined);
    if (!found) throw new Error('Unable to get coordinates from selected address');
    return found;
  };

  const completeDelivery = useStableCallback(async (choice: DeliveryAddressChoice) => {
    const { address } = choice;
    // This comes before any dispatch, so a second press leaves the running search and its state
    // alone.
    if (state.status === ActionStatus.PENDING) return;
    if (!address) return fail('deliveryAddressMissingError');
    dispatch({ type: ActionStatus.PENDING, address: choice });

    // `fail` returns nothing, so after a failed lookup `coordinates` is undefined and the function
    // stops with the error already shown.
    const coordinates = await locate(choice).catch((error: unknown) =>
      fail('deliveryAddressUseError', { error }),
    );
    if (!coordinates) return;
    const located = { ...choice, address, coordinates };
    // The catch stands after the handler, so it covers a failed selection as well as a failed
    // search, and neither leaves the status at "PENDING".
    await search(located)
      .then((result) => handleDeliverySearchResult(result, located))
      .catch((error: unknown) =>
        fail(isInvalidPhoneNumberError(error) ? 'deliveryPhoneNumberRefused' : 'pleaseTryAgainLater', {
          error,
        }),
      );
  });

  return { state, completeDelivery, reset };
}
