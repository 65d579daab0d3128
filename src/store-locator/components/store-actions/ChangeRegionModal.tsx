/*
 * Fills the shared language selector with texts about two regions, the guest's own and the
 * store's, and limits its choice to regions that the store belongs to. It holds no state: the
 * parent mounts it to show it and unmounts it in `onDismiss`.
 */
import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import type { Restaurant } from '@/restaurants/model/restaurant';
import LanguageSelectorModal from '@/ui/language-selector/LanguageSelectorModal';
import { getRestaurantCountry2Char, isInRegion } from '../../model/storePlace';

/** Offers the region of a store in another country. */
export function ChangeRegionModal({
  restaurant,
  onDismiss,
}: {
  restaurant: Restaurant;
  onDismiss: () => void;
}) {
  const { formatMessage } = useIntl();
  // Renamed because the message takes the two regions by name, as `userRegion` and
  // `restaurantRegion`.
  const { region: userRegion } = useLocale();
  return (
    <LanguageSelectorModal
      redirectToCurrentLocation
      heading={formatMessage({ id: 'locatorChangeRegionHeading' })}
      primaryText={formatMessage(
        { id: 'locatorChangeRegionPrimaryText' },
        { userRegion, restaurantRegion: getRestaurantCountry2Char(restaurant) },
      )}
      secondaryText={formatMessage({ id: 'locatorChangeRegionSelection' })}
      disclaimer={formatMessage({ id: 'locatorChangeRegionDisclaimer' })}
      regionFilter={(region) => isInRegion(restaurant, region)}
      onModalDismiss={onDismiss}
    />
  );
}
