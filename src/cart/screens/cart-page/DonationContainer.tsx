/*
 * Lets the guest add one donation to the order, with a checkbox and a group of amounts. The choice
 * isn't held here but read from the cart, and each change becomes an add or a removal there, so
 * the controls follow the cart line. DonationContainer turns the menu's items into options,
 * useDonation changes the cart, and DonationAtCheckout draws what it is given. A menu object's _id
 * serves as the toggle's value and ties the option to its line.
 */
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { outsidePath } from '@/core/navigation/destination';
import { useFeatureMenu } from '@/menu/hooks/useFeatureMenu';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import type { MenuObject } from '@/menu/model/menuObject';
import { toMenuObject } from '@/menu/model/normalize';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import {
  Checkbox,
  HStack,
  Text,
  ToggleButtonGroup,
  type ToggleButtonOption,
  VStack,
} from '@/universal-components';
import { useCartContext } from '../../cartContext';
import { createCartEntry } from '../../model/createCartEntry';

/**
 * The id of the message that holds the recipient's name, not the id of a donation item.
 */
const DonationId = 'foundation';

/** The guest's donation, which is a line of the cart. `donationItems` is undefined until the menu has loaded. */
export function useDonation({ donationItems }: { donationItems?: readonly MenuObject[] }) {
  const { selectedDonationCartEntry: selected, addItemToCart, removeFromCart } = useCartContext();
  const { pricingFunction } = useMenuOptionsContext();

  // While donationItems is undefined nothing counts as withdrawn, or a chosen donation would be
  // lost before the menu has loaded. An empty list does count as loaded: with [], a selected
  // donation is withdrawn.
  const isWithdrawn = selected && donationItems && !donationItems.some(({ _id }) => _id === selected._id);
  // An effect, since the cart mustn't be changed during render. Once the line is gone, selected is
  // empty and there is nothing more to do.
  useEffect(() => {
    if (isWithdrawn) removeFromCart(selected);
  }, [isWithdrawn, selected, removeFromCart]);

  const handleAddDonationCartEntry = (item: MenuObject) => {
    // Choosing the current amount again changes nothing, so the line isn't replaced by an equal
    // one.
    if (item._id === selected?._id) return;
    // Built before the old line goes, so that an error in here leaves the current donation in
    // place.
    const line = { ...createCartEntry({ item, price: pricingFunction(item) }), isDonation: true };
    // A swap, which keeps the order to one donation: with "a" in the cart and "b" chosen, "a" is
    // removed and "b" added.
    if (selected) removeFromCart(selected);
    addItemToCart(line);
  };
  // Ticking starts with the first item as the amount. If there are no items, ticking does nothing
  // and the box stays clear, because it follows the cart line.
  const handleOnEnableDonationChange = (isTicked: boolean) => {
    const first = donationItems?.[0];
    if (isTicked && first) handleAddDonationCartEntry(first);
    if (!isTicked && selected) removeFromCart(selected);
  };

  return {
    selectedDonationCartEntry: selected,
    handleAddDonationCartEntry,
    handleRemoveDonationCartEntry: removeFromCart,
    handleOnEnableDonationChange,
  };
}

interface DonationAtCheckoutProps {
  onCheckboxChange: (isTicked: boolean) => void;
  onToggleChange: (value: string) => void;
  selectedDonationId?: string;
  donationOptions: readonly ToggleButtonOption[];
  donationLink: string;
}

export function DonationAtCheckout({
  onCheckboxChange,
  onToggleChange,
  selectedDonationId,
  donationOptions,
  donationLink,
}: DonationAtCheckoutProps) {
  const { formatMessage } = useIntl();
  const isTicked = selectedDonationId !== undefined;
  const foundation = formatMessage({ id: DonationId });
  // Without an address the plain name is shown. The checkbox's label uses the plain name in either
  // case, as an accessibility label has to be a string and can't contain an element.
  const link = donationLink ? (
    <LinkBase
      color={Styles.color.black}
      isInline
      isUnderlined
      key="terms"
      testID="donation-at-checkout-link"
      to={outsidePath(donationLink)}
    >
      {foundation}
    </LinkBase>
  ) : (
    foundation
  );
  const amountLabel = formatMessage({ id: 'selectDonationAmount' });
  return (
    <VStack mt="$4" space="3" width="full">
      {/* Beside the box, since a screen reader can't reach a link inside one. */}
      <HStack alignItems="center" space="3">
        <Checkbox
          accessibilityLabel={formatMessage({ id: 'donateTo' }, { link: foundation })}
          isChecked={isTicked}
          name="checkbox"
          onChange={onCheckboxChange}
          testID="donation-at-checkout-checkbox"
          value={String(isTicked)}
        />
        <Text flex={1} variant="copyOne">
          {formatMessage({ id: 'donateTo' }, { link })}
        </Text>
      </HStack>
      {isTicked && (
        <ToggleButtonGroup
          accessibilityHint={amountLabel}
          accessibilityLabel={amountLabel}
          onChangeValue={onToggleChange}
          options={donationOptions}
          value={selectedDonationId}
        />
      )}
    </VStack>
  );
}

export function DonationContainer() {
  const { featureMenu } = useFeatureMenu();
  // Undefined while there is no menu, but an empty list if the menu has no donations; useDonation
  // relies on the difference. Items that toMenuObject can't convert are dropped.
  const donationItems =
    featureMenu && (featureMenu.donationItemsAtCheckout ?? []).flatMap((item) => toMenuObject(item) ?? []);
  const { selectedDonationCartEntry, handleAddDonationCartEntry, handleOnEnableDonationChange } = useDonation(
    { donationItems },
  );
  // Must stay below useDonation. With an empty list the hook still has to run, to take a withdrawn
  // donation out of the cart.
  if (!donationItems?.length) return null;

  // The toggle group reports just an id, so the item is looked up again. An id that matches no
  // item is ignored.
  const chooseAmount = (id: string) => {
    const item = donationItems.find(({ _id }) => _id === id);
    if (item) handleAddDonationCartEntry(item);
  };
  return (
    <DonationAtCheckout
      donationLink={featureMenu?.donationTermAndConditionUrl?.locale ?? ''}
      donationOptions={donationItems.map(({ _id, name }) => ({ value: _id, label: name?.locale ?? '' }))}
      onCheckboxChange={handleOnEnableDonationChange}
      onToggleChange={chooseAmount}
      selectedDonationId={selectedDonationCartEntry?._id}
    />
  );
}
