/*
 * Loads a store from two sources and shows its details once both have answered. The content query
 * takes an id or a number; the live query needs the number, so with only an id it waits for the
 * content result, and with a number both run side by side. An error in either is handled before
 * loading, and loading before an unknown store, so the modal gets a store only when both records
 * are there to merge.
 */
import { useIntl } from 'react-intl';
import { useGetRestaurantsQuery } from '@/api/content/generated/restaurants.hooks';
import { useGetRestaurantQuery } from '@/api/main/generated/restaurants.hooks';
import { useMatchedParams } from '@/core/navigation/location/matchedParams';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { mergeRestaurantData } from '@/restaurants/model/mergeRestaurantData';
import { LoadingAnimation } from '@/ui/controls/LoadingAnimation';
import { EmptyState } from '@/ui/empty-state/EmptyState';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { Center } from '@/universal-components';
import { StoreInfoModal } from './StoreInfoModal';

/**
 * Defined outside the component, so each render passes on the same object.
 */
const storeDetails = { modalAppearanceEventMessage: 'Store Details' };

/**
 * Cancelling the dialog goes back, since nothing else is rendered on this screen.
 */
function FetchFailure() {
  const { goBack } = useNavigation();
  const [ErrorDialog] = useErrorModal({
    init: true,
    onCancel: goBack,
    modalAppearanceEventMessage: 'Error: Fetching Restaurant Info Failure',
  });
  return <ErrorDialog />;
}

/**
 * replace puts the locator in place of this screen in the history, so going back doesn't lead to
 * the unknown store again.
 */
function UnknownStore() {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  return (
    <EmptyState
      heading={formatMessage({ id: 'storeNotFoundHeading' })}
      subheading={formatMessage({ id: 'storeNotFoundBody' })}
      primaryButtonLabel={formatMessage({ id: 'chooseALocation' })}
      primaryButtonAction={() => navigate(routes.storeLocator, { replace: true })}
    />
  );
}

/** Finds a store by its id in the content system or by its number, given or taken from the route. */
export function StoreInfoModalContainer(props: { storeId?: string; storeNumber?: string }) {
  const { goBack } = useNavigation();
  // Matched parameters win over screen parameters of the same name, and the props win over both in
  // the next two lines.
  const params = { ...useScreenParams(routes.store), ...useMatchedParams() };
  const id = props.storeId ?? params.id;
  const number = props.storeNumber ?? params.storeNumber;

  // With neither id nor number both queries are skipped. Nothing loads or fails then, and the
  // render ends at UnknownStore.
  const content = useGetRestaurantsQuery({
    variables: { filter: { _id: id, number }, limit: 1 },
    skip: !id && !number,
  });
  const sanityStore = content.data?.allRestaurants[0];
  const storeId = number ?? sanityStore?.number;
  const live = useGetRestaurantQuery({
    variables: { storeId },
    fetchPolicy: 'cache-and-network',
    skip: !storeId,
  });
  const orxRestaurant = live.data?.restaurant;

  if (content.error || live.error) return <FetchFailure />;
  // Under cache-and-network, loading is true while cached data is being refreshed, so the
  // animation can show even when the live record is already in the cache.
  if (content.loading || live.loading)
    return (
      <Center flex={1}>
        <LoadingAnimation />
      </Center>
    );
  if (!sanityStore || !orxRestaurant) return <UnknownStore />;
  return (
    <StoreInfoModal
      store={mergeRestaurantData({ orxRestaurant, sanityStore })}
      onDismiss={goBack}
      mParticleEventData={storeDetails}
    />
  );
}
