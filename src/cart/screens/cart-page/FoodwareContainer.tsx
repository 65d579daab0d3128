/*
 * Offers foodware in a row that opens to a list of checkboxes. A ticked item is an extra line of
 * the cart, written through useExtras, and the row itself sums up the foodware lines found there.
 * The flag is checked in the outer component, so that the hooks of Foodware run only when it is
 * on.
 */
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useToggleState } from '@/core/utils/useToggleState';
import { useMenuOptionsContext } from '@/menu/menuOptionsContext';
import Styles from '@/ui/legacy-styles/styles';
import { Box, Checkbox, Divider, Skeleton } from '@/universal-components';
import useFoodware from '../../accessors/useFoodware';
import { useCartContext } from '../../cartContext';
import { DisclosureRow } from '../../components/DisclosureRow';
import { useExtras } from '../add-extras/useExtras';

function FoodwareChoice({ id }: { id: string }) {
  // The feature lists ids, while the cart needs the whole menu object. The prefix belongs to the
  // lookup key: the id "abc" is asked for as "item-abc".
  const { data: item, loading } = useMenuOptionsContext().getMenuObject(`item-${id}`);
  const { findExtra, setExtraQuantity } = useExtras();
  // An item that is still missing once loading has ended is left out silently, and the other
  // choices stay usable.
  if (!item) return loading ? <Skeleton height="5" my="3" rounded="md" width="40" /> : null;
  // Number(true) is 1 and Number(false) is 0, so ticking sets a quantity of 1 and unticking
  // removes the line.
  return (
    <Box justifyContent="center" minHeight={44}>
      <Checkbox
        isChecked={findExtra(item) !== undefined}
        onChange={(isTicked) => setExtraQuantity(item, Number(isTicked))}
      >
        {item.name?.locale}
      </Checkbox>
    </Box>
  );
}

/** Cutlery and napkins come only when the guest asks for them. */
export function Foodware() {
  const { formatMessage } = useIntl();
  const { featureFoodware, isFoodware } = useFoodware();
  const { cartEntries } = useCartContext();
  const [isOpen, toggle] = useToggleState();
  if (!featureFoodware?.items?.length) return null;

  // Read from the cart, so the summary is right even while the list is closed. With nothing chosen
  // the join gives an empty string, which is falsy, and the message for "none" takes its place.
  const chosen = cartEntries.filter(isFoodware).map(({ name }) => name);
  return (
    <Box bg={Styles.color.cardBackground} testID="foodware">
      <DisclosureRow
        detail={chosen.join(', ') || formatMessage({ id: 'foodwareNone' })}
        icon="restaurant"
        isExpanded={isOpen}
        onPress={toggle}
        title={formatMessage({ id: 'foodwareHeading' })}
      />
      {isOpen && (
        <Box pb="2">
          {featureFoodware.items.map(({ _id }) => (
            <FoodwareChoice id={_id} key={_id} />
          ))}
        </Box>
      )}
      <Divider bg="token.border-color-default" />
    </Box>
  );
}

export default function FoodwareContainer() {
  return useFlag(LaunchDarklyFlag.ENABLE_FOODWARE_ITEMS) ? <Foodware /> : null;
}
