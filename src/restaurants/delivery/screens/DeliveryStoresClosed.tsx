/*
 * Tells the guest that delivery is closed for now and offers the way back. The opening time
 * arrives as a screen parameter in text form, is parsed to a date, and is worded according to
 * whether it falls on the present day.
 */
import { isSameDay } from 'date-fns/isSameDay';
import { useIntl } from 'react-intl';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import { useScreenParams } from '@/core/navigation/useScreenParams';
import { useNow } from '@/core/time/clock';
import { formatTimeOfDay } from '@/core/time/dateTexts';
import { BaseScreen } from '@/ui/screens/BaseScreen';
import { Text } from '@/universal-components';
import { NoDelivery } from '../components/DeliveryUnavailable';

/** The stores that deliver to the address are all closed: says when the first opens again. */
export function DeliveryStoresClosed() {
  const { formatMessage, formatDate, locale } = useIntl();
  const { goBack } = useNavigation();
  // `useDeliveryAddress` sends this as an ISO string. It's undefined when no opening is known, and
  // the line about it is then left out.
  const { nextEarliestOpen } = useScreenParams(routes.deliveryStoresClosed);
  const today = useNow();

  // With an opening at 17:00 today the text for today is used; the same hour tomorrow takes the
  // other text. Both messages get the weekday and the time.
  const describe = (opening: Date) =>
    formatMessage(
      { id: isSameDay(opening, today) ? 'deliveryResumesToday' : 'deliveryResumesOn' },
      { day: formatDate(opening, { weekday: 'long' }), time: formatTimeOfDay(opening, locale) },
    );

  return (
    <BaseScreen title={formatMessage({ id: 'delivery' })} noScrollView primaryRightSlot={null}>
      <NoDelivery
        title={formatMessage({ id: 'deliveryClosedHeading' })}
        close={goBack}
        testID="delivery-stores-closed"
      >
        <Text textAlign="center">{formatMessage({ id: 'deliveryClosedBody' })}</Text>
        {nextEarliestOpen && (
          <Text textAlign="center" bold>
            {describe(new Date(nextEarliestOpen))}
          </Text>
        )}
      </NoDelivery>
    </BaseScreen>
  );
}
