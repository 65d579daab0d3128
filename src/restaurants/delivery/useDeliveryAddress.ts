import { useEffect, useReducer, useRef } from 'react';
import { useIntl } from 'react-intl';
import type { MessageId } from '@/core/locale/messageId';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useStableCallback } from '@/core/utils/useStableCallback';
import type { PostalAddress } from '../location/parsePlaceAddress';
import { usePlaceIdDetails } from '../location/usePlaceIdDetails';
import { ActionStatus, addressReducer, type DeliveryAddressChoice, idleState } from './deliveryAddress';
import { isInvalidPhoneNumberError } from './useDeliveryQuoteSucceeds';
import { type DeliveryAnswer, useDeliverySearch } from './useDeliverySearch';
import { useSelectDeliveryStore } from './useSelectDeliveryStore';

const QUOTE_ERROR_EVENT = 'Error: Delivery Quote Error';

/** The road from a chosen address to a selected store. However it ends, it leaves "PENDING". */
export function useDeliveryAddress() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const getPlace = usePlaceIdDetails();
  const search = useDeliverySearch();
  const selectDeliveryStore = useSelectDeliveryStore();
  const [state, dispatch] = useReducer(addressReducer, idleState);

  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const reset = () => dispatch({ type: ActionStatus.IDLE });
  const fail = (id: MessageId, details?: { error?: unknown; modalAppearanceEventMessage?: string }) =>
    dispatch({ type: ActionStatus.ERROR, error: { message: formatMessage({ id }), ...details } });

  const handleDeliverySearchResult = useStableCallback(
    async (result: DeliveryAnswer, choice: DeliveryAddressChoice) => {
      // A guest who has gone back keeps their store, and stays where they are.
      if (!isShown.current) return;
      const { store, deliveryQuote, deliveryQuoteError, storeStatus, nextEarliestOpen } = result;
      if (store && deliveryQuote === 'QUOTE_SUCCESSFUL') {
        await selectDeliveryStore(store, choice);
        reset();
      } else if (deliveryQuote === 'QUOTE_UNAVAILABLE') {
        dispatch({ type: ActionStatus.QUOTE_UNAVAILABLE });
      } else if (deliveryQuote === 'QUOTE_ERROR') {
        const id = deliveryQuoteError ? 'deliveryPhoneNumberRefused' : 'pleaseTryAgainLater';
        fail(id, { modalAppearanceEventMessage: QUOTE_ERROR_EVENT });
      } else {
        reset();
        navigate(routes[storeStatus], { state: { nextEarliestOpen: nextEarliestOpen?.toISOString() } });
      }
    },
  );

  const findStore = async (choice: DeliveryAddressChoice, address: PostalAddress) => {
    const place = !choice.coordinates && choice.placeId ? await getPlace(choice.placeId) : undefined;
    const coordinates = choice.coordinates ?? place?.coordinates;
    if (!coordinates) throw new Error('Unable to get coordinates from selected address');
    const located = { ...choice, address, coordinates };
    await handleDeliverySearchResult(await search(located), located);
  };

  const completeDelivery = useStableCallback(async (choice: DeliveryAddressChoice) => {
    if (state.status === ActionStatus.PENDING) return;
    if (!choice.address) return fail('deliveryAddressMissingError');
    dispatch({ type: ActionStatus.PENDING, address: choice });
    await findStore(choice, choice.address).catch((error: unknown) =>
      fail(isInvalidPhoneNumberError(error) ? 'deliveryPhoneNumberRefused' : 'deliveryAddressUseError', {
        error,
      }),
    );
  });

  return { state, completeDelivery, reset };
}
