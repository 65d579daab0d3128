/*
 * Shows what a guest sees in place of an empty list: a picture, a title, a text and one button
 * that leads on. The state is picked from the list type together with sign-in or location
 * permission, as a key into a table of entries. Since the permission check is asynchronous, the
 * key is kept in state and set by an effect instead of being worked out while rendering. The
 * button label in the chosen entry doubles as the key of the action it runs.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useLocalization } from '@/core/locale/localizationContext';
import type { MessageId } from '@/core/locale/messageId';
import { ROUTES } from '@/core/navigation/routes';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAuthContext } from '@/identity/authContext';
import { Button, Text, VStack } from '@/vq-design-system/src';
import { goToSettings } from '../../components/GeolocationDeniedModal';
import { Illustration, illustrationPaths } from '../../components/store-list/illustrations';
import { useDevicePermissions } from '../hooks/useDevicePermissions';

export type EmptyListType = 'NEARBY' | 'FAVOURITES' | 'RECENTS';

const { bag, cup, donut, heart } = illustrationPaths;

/**
 * The label type has just the keys of the actions object in StoreListEmpty, so a new label needs
 * an action there too, or the lookup won't compile.
 */
const emptyState = (
  picture: typeof bag,
  title: MessageId,
  desc: MessageId,
  label: 'signIn' | 'deviceSettings' | 'chooseALocation',
) => ({
  img_d1: picture.brown,
  img_d2: picture.red,
  title,
  desc,
  button_label: label,
});

const emptyStates = {
  recents_auth: emptyState(
    donut,
    'storeLocatorEmptyStateRecentNoStoresTitle',
    'storeLocatorEmptyStateRecentNoStoresBody',
    'chooseALocation',
  ),
  recents: emptyState(
    cup,
    'storeLocatorEmptyStateRecentNoAuthTitle',
    'storeLocatorEmptyStateRecentNoAuthBody',
    'signIn',
  ),
  favourites_auth: emptyState(
    heart,
    'favouritesAuthEmptyScreenTitle',
    'favouritesAuthEmptyScreenDesc',
    'chooseALocation',
  ),
  favourites: emptyState(heart, 'favouritesEmptyScreenTitle', 'favouritesEmptyScreenDesc', 'signIn'),
  nearby_location: emptyState(
    bag,
    'storeLocatorEmptyStateNearbyNoLocationTitle',
    'storeLocatorEmptyStateNearbyNoLocationBody',
    'deviceSettings',
  ),
  nearby_unknown: emptyState(
    bag,
    'storeLocatorEmptyStateNearbyNoStoresTitle',
    'storeLocatorEmptyStateNearbyNoStoresBody',
    'chooseALocation',
  ),
};
type StateKey = keyof typeof emptyStates;

export function StoreListEmpty({ listType }: { listType: EmptyListType }) {
  const { getLocalizedStringById: text } = useLocalization();
  const { isAuthenticated } = useAuthContext();
  const { checkLocationPermission } = useDevicePermissions();
  const { navigate } = useNavigation();
  // Stands until the first choice arrives, so that there is something to draw at once.
  const [key, setKey] = useState<StateKey>('nearby_unknown');

  const choose = useEffectEvent(async (type: EmptyListType): Promise<StateKey> => {
    if (type === 'RECENTS') return isAuthenticated ? 'recents_auth' : 'recents';
    if (type === 'FAVOURITES') return isAuthenticated ? 'favourites_auth' : 'favourites';
    // Only a refusal sends the guest to the device settings; with any other status the offer is to
    // choose a location.
    return (await checkLocationPermission()) === 'DENIED' ? 'nearby_location' : 'nearby_unknown';
  });
  useEffect(() => {
    // Guards against a late answer. If the type goes from NEARBY to RECENTS while the permission
    // check is under way, its result must not replace the key chosen for RECENTS. The same flag
    // stops an update after unmounting.
    let isWanted = true;
    void choose(listType).then((chosen) => isWanted && setKey(chosen));
    return () => {
      isWanted = false;
    };
  }, [listType]);

  const state = emptyStates[key];
  const label = text(state.button_label);
  const actions = {
    signIn: () => navigate(ROUTES.SIGNIN),
    deviceSettings: goToSettings,
    chooseALocation: () => navigate(ROUTES.STORE_LOCATOR.ROOT),
  };
  return (
    <VStack space="3" p="6" alignItems="center">
      <Illustration width={120} brown={state.img_d1} red={state.img_d2} />
      <Text variant="headingMd" textAlign="center">
        {text(state.title)}
      </Text>
      <Text variant="bodyMd" textAlign="center">
        {text(state.desc)}
      </Text>
      <Button variant="primary" onPress={actions[state.button_label]} testID={`${label}-button`}>
        {label}
      </Button>
    </VStack>
  );
}
