/*
 * Lets the guest pick the order that a support request is about, or go on without one.
 * `SupportV2OrdersListPage` loads the orders, groups them by month and works out which to show;
 * `SupportV2OrdersListView` draws them and reports presses. If the guest comes from an order that
 * is in the list, that one stands alone until they ask for the others. Guests who aren't signed in
 * get a sign-in button in place of the list. Picking an order, or going on without one, opens the
 * support form with the topic's ids.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { useLocale } from '@/core/locale/intlContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { appendObjectToQueryString } from '@/core/navigation/queryString';
import { routes } from '@/core/navigation/routes';
import noop from '@/core/utils/noop';
import { type PastOrder, useUserOrders } from '@/orders/accessors/useUserOrders';
import { countUnits } from '@/orders/model/orderLines';
import ActionButton, { ActionButtonSizes, ActionButtonVariants, ActionLink } from '@/ui/buttons/ActionButton';
import { Box, FormControl, Select, Text } from '@/universal-components';
import { useAuthContext } from '../../authContext';
import { LoadFailedView, LoadingView } from '../../components/pageStates';
import { ArrowButton } from '../../screens/account/ArrowButton';
import { PageHeading, PageSubHeading, SupportShell } from '../components/layout';
import { formatOrderDay, getDropdownOptions, groupOrdersByYearAndMonth } from '../model/orderMonths';
import { useSupportTopic } from '../useSupportTopic';

/**
 * The limit for the request. The month filter is built from the orders that come back, so it
 * offers no month beyond them.
 */
const MOST_ORDERS = 50;

interface SupportV2OrdersListViewProps {
  dropdownOptions: readonly { label: string; value: string }[];
  items: readonly PastOrder[];
  /**
   * A key such as "2026-03", equal to the `value` of one of the options.
   */
  selectedYearAndMonth: string;
  onYearAndMonthChange: (month: string) => void;
  onSelectOrder?: (order: PastOrder) => void;
  onClickSignin?: () => void;
  isAuthenticated?: boolean;
}

/**
 * An empty `dropdownOptions` hides the month filter, which the page uses when it shows a single
 * order. `items` are drawn as given, already narrowed to the month, and only for a guest who is
 * signed in.
 */
export function SupportV2OrdersListView({
  dropdownOptions,
  items,
  selectedYearAndMonth,
  onYearAndMonthChange,
  onSelectOrder = noop,
  onClickSignin = noop,
  isAuthenticated = false,
}: SupportV2OrdersListViewProps) {
  const { formatMessage } = useIntl();
  const { locale } = useLocale();
  return (
    <>
      <ActionLink
        to={routes.support}
        alignSelf="flex-start"
        size={ActionButtonSizes.SMALL}
        variant={ActionButtonVariants.OUTLINE}
      >
        {formatMessage({ id: 'backToTopics' })}
      </ActionLink>
      <PageHeading testID="section-heading" mt="4">
        {formatMessage({ id: 'recentOrders' })}
      </PageHeading>
      <PageSubHeading mb="4">{formatMessage({ id: 'refundEligibilityInfo' })}</PageSubHeading>
      {isAuthenticated ? (
        <Box>
          {dropdownOptions.length > 0 && (
            <FormControl mb="2">
              <FormControl.Label>{formatMessage({ id: 'filterByMonth' })}</FormControl.Label>
              <Select
                testID="year-and-month-filter"
                selectedValue={selectedYearAndMonth}
                onValueChange={onYearAndMonthChange}
              >
                {dropdownOptions.map((option) => (
                  <Select.Item key={`${option.value}+${option.label}`} {...option} />
                ))}
              </Select>
            </FormControl>
          )}
          {items.map((order) => (
            <ArrowButton
              key={order.orxOrderId}
              testID="order-list-item-link"
              py="3"
              onPress={() => onSelectOrder(order)}
            >
              <Text fontWeight="bold">{formatOrderDay(order, locale)}</Text>
              {`\n${formatMessage({ id: 'xItems' }, { xItems: countUnits(order.cart.cartEntries) })}`}
            </ArrowButton>
          ))}
        </Box>
      ) : (
        <ActionButton fullWidth testID="sign-in-button" onPress={() => onClickSignin()}>
          {formatMessage({ id: 'signInToViewOrders' })}
        </ActionButton>
      )}
    </>
  );
}

export function SupportV2OrdersListPage() {
  const { formatMessage } = useIntl();
  const { locale } = useLocale();
  const { navigate } = useNavigation();
  const { isAuthenticated, loading: isAuthLoading, setOriginLocation } = useAuthContext();
  const { categoryId = '', subcategoryId, orderId } = useSupportTopic();
  const { orders, loading, error, refetch } = useUserOrders({ limit: MOST_ORDERS });
  // Stays undefined until the guest uses the filter, so that the month shown can follow the orders
  // as they load.
  const [chosenMonth, setChosenMonth] = useState<string>();
  const [isOtherOrder, setIsOtherOrder] = useState(false);
  const knownOrder = orders.find(({ orxOrderId }) => orxOrderId === orderId);
  // With an order id, that very order has to be found; without one, any order will do.
  const isMissing = orderId ? !knownOrder : orders.length === 0;
  // Waits only while something is missing. A reload with the needed orders at hand leaves the list
  // in place, and an id that isn't found stops mattering once loading ends.
  if (isMissing && (loading || isAuthLoading)) return <LoadingView />;
  // An error with orders at hand is passed over in favour of those orders. A retry that fails
  // again is swallowed, as the view already tells of the failure.
  if (orders.length === 0 && error) return <LoadFailedView onRetry={() => refetch().catch(noop)} />;

  // A guest who comes from an order has said already which one it is about.
  const onlyOrder = isOtherOrder ? undefined : knownOrder;
  const months = groupOrdersByYearAndMonth(orders);
  // `includes` compares by identity, which works because `knownOrder` and the groups hold the same
  // objects from `orders`.
  const monthOfOrder = Object.keys(months).find((month) => knownOrder && months[month]?.includes(knownOrder));
  // The guest's choice goes first, then the month of the order they came from, then the list's
  // first month. With orders in March and February and a known one in February, "2026-02" is shown
  // until the filter is used. Without orders the key is empty and the list too.
  const month = chosenMonth ?? monthOfOrder ?? Object.keys(months)[0] ?? '';
  // Called without an id when the guest goes on without an order; the form then gets the topic
  // alone.
  const openForm = (id?: string) =>
    navigate(routes.supportForm, { state: { categoryId, subcategoryId, orderId: id } });
  // Stores this page with its topic and order as the origin before leaving for sign-in, because
  // the ids live in the route and would be lost with it.
  const signIn = () => {
    setOriginLocation(
      appendObjectToQueryString(routes.supportOrders, { categoryId, subcategoryId, orderId }),
    );
    navigate(routes.signIn);
  };
  // The text button has two jobs. Beside a single order it first reveals the others, provided
  // there are any; otherwise it opens the form without an order. Its key changes between the two,
  // so it is mounted anew rather than reused.
  return (
    <>
      <SupportV2OrdersListView
        dropdownOptions={onlyOrder ? [] : getDropdownOptions(months, locale)}
        items={onlyOrder ? [onlyOrder] : (months[month] ?? [])}
        selectedYearAndMonth={month}
        onYearAndMonthChange={setChosenMonth}
        onSelectOrder={(order) => openForm(order.orxOrderId)}
        onClickSignin={signIn}
        isAuthenticated={isAuthenticated}
      />
      {isAuthenticated && orders.length === 0 && (
        <Text my="2">{formatMessage({ id: 'supportNoOrders' })}</Text>
      )}
      {isAuthenticated && (
        <ActionButton
          key={onlyOrder?.orxOrderId}
          fullWidth
          mt="4"
          variant={ActionButtonVariants.TEXT_ONLY}
          onPress={() => (onlyOrder && orders.length > 1 ? setIsOtherOrder(true) : openForm())}
        >
          {formatMessage({ id: 'supportWithoutOrder' })}
        </ActionButton>
      )}
    </>
  );
}

export const SupportOrders = () => (
  <SupportShell>
    <SupportV2OrdersListPage />
  </SupportShell>
);
