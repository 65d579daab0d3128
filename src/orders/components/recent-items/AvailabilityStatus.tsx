/*
 * Shows an icon and a short text for an item's availability, taking the wording from
 * getAvailabilityStatusMessage and the casing from the locale.
 */
import { useIntl } from 'react-intl';
import { ItemAvailabilityStatus } from '@/menu/model/menuObject';
import { HStack, Icon, Text } from '@/universal-components';
import { type Availability, getAvailabilityStatusMessage } from '../../model/availabilityMessage';

export function AvailabilityStatus({
  hideWhenAvailable = false,
  ...availability
}: Availability & { hideWhenAvailable?: boolean }) {
  // The locale steers the casing below: with `fr-CA` the message stays as written, with `en-US`
  // each word gets a capital.
  const { formatMessage, locale } = useIntl();
  const isAvailable = availability.availabilityStatus === ItemAvailabilityStatus.AVAILABLE;
  // Stands after the hook call, since React needs the same hooks to run on every render.
  if (isAvailable && hideWhenAvailable) return null;
  return (
    <HStack alignItems="center" space="1">
      <Icon
        color="token.text-default"
        size="4"
        testID={isAvailable ? 'item-available' : 'item-unavailable'}
        variant={isAvailable ? 'check' : 'error'}
      />
      <Text
        color="token.text-default"
        flexShrink={1}
        fontSize="xs"
        textTransform={locale.startsWith('fr') ? 'none' : 'capitalize'}
      >
        {getAvailabilityStatusMessage({ ...availability, formatMessage })}
      </Text>
    </HStack>
  );
}
