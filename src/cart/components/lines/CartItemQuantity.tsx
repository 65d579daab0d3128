/*
 * Renders the stepper of a cart line and holds back its reports, so that a burst of presses
 * reaches the cart as one change. A press goes through change, which raises the shown count, tells
 * the parent and restarts a timer. Once the presses pause, the timer calls the callback given to
 * usePressedQuantity, which logs the click, updates the cart and emits the content event. Until
 * then the count here can be ahead of the quantity in the item.
 */
import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { CustomEventNames, EventTypes, useMParticleContext } from '@/core/analytics/analyticsContext';
import { ClickEventComponentNames } from '@/core/analytics/eventVocabulary';
import { emitEvent } from '@/core/events/eventBus';
import { AppEventName } from '@/core/events/eventNames';
import { AttributeName } from '@/core/performance/traceNames';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import { NumberInput } from '@/ui/inputs/NumberInput';
import Styles from '@/ui/legacy-styles/styles';
import { HStack, Text } from '@/universal-components';
import type { CartEntry } from '../../model/cartEntry';
import { getMenuObjectCartQuantity, MAX_CART_QUANTITY, MIN_CART_QUANTITY } from '../../model/cartQuantity';
import { useOrderContext } from '../../orderContext';
import { useRedeemReward } from '../rewards/useRedeemReward';

type QuantityDirection = 'increment' | 'decrement';

/**
 * The two callbacks run at different times: updateCartItemQuanityLocally on each press,
 * updateQuantity once the presses have paused.
 */
interface CartItemQuantityProps {
  item: CartEntry;
  updateQuantity: (quantity: number, direction: QuantityDirection) => void;
  updateCartItemQuanityLocally: (quantity: number) => void;
}

const REPORT_AFTER_MS = 700;
const showQuantityLabel = true;

const countLook = () => ({
  borderWidth: 1,
  borderColor: 'token.border-color-default',
  height: '7',
  minWidth: '7',
  mx: '1',
});
const stepperLook = ({ disabled }: { disabled: boolean }) => ({
  variant: 'ghost' as const,
  width: 44,
  height: 44,
  _icon: { size: 'xs', color: disabled ? 'token.icon-disabled' : 'token.icon-active' },
});

/** Counts each press at once, and reports the count after the last one, even if the row has unmounted by then. */
function usePressedQuantity(
  quantity: number,
  onReport: (quantity: number, direction: QuantityDirection) => void,
) {
  // count is what the row shows, reported is the last value handed to onReport or taken from the
  // cart, and inCart is the quantity seen in the latest props. Keeping the three apart lets the
  // code tell the echo of its own report from a change made elsewhere.
  const [{ count, reported, inCart }, setCounts] = useState({
    count: quantity,
    reported: quantity,
    inCart: quantity,
  });
  // No effect clears this timer on unmount, since that would lose presses that haven't been
  // reported yet.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The product page changes quantities too.
  if (quantity !== inCart) {
    // If the new quantity is the reported one, the cart has merely caught up and later presses
    // stay: after reporting 3 and a further press to 4, an incoming 3 leaves 4 on the screen. A
    // different number, say 5, replaces the count. Setting inCart here also makes the condition
    // false on the next pass, without which this update during render would loop.
    setCounts({ count: quantity === reported ? count : quantity, reported: quantity, inCart: quantity });
  }

  const report = useStableCallback((value: number) => {
    // Changes reported alone, so a press made in the meantime keeps its count.
    setCounts((counts) => ({ ...counts, reported: value }));
    // The direction compares with the last reported value, not with the last press: from 2 up to 5
    // and back to 4 is one report of 4, an increment.
    onReport(value, value < reported ? 'decrement' : 'increment');
  });
  const setCount = (value: number) => {
    setCounts((counts) => ({ ...counts, count: value }));
    // Without this, each press would send its own report. Presses to 3, 4 and 5 that are less than
    // 700 ms apart end in a single report of 5.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => report(value), REPORT_AFTER_MS);
  };
  return [count, setCount] as const;
}

export default function CartItemQuantity({
  item,
  updateQuantity,
  updateCartItemQuanityLocally,
}: CartItemQuantityProps) {
  const { name, isExtra, quantity = 0 } = item;
  const { formatMessage } = useIntl();
  const { logORXEvent } = useMParticleContext();
  const { cartEntries } = useOrderContext();
  const { incentiveNotInMenu, hasSufficientBalance, limitPerOrderMet } = useRedeemReward(item);
  // Keeps the alert out of the tree until the first press, so that merely opening the cart
  // announces nothing.
  const [hasChanged, setHasChanged] = useState(false);

  // Runs once per pause, so the analytics count bursts of presses and not single ones. The event
  // goes out last, after the cart has been asked to change.
  const [count, setCount] = usePressedQuantity(quantity, (value, direction) => {
    logORXEvent({
      name: CustomEventNames.CLICK_EVENT,
      type: EventTypes.Other,
      attributes: {
        component: ClickEventComponentNames.BUTTON,
        text: direction === 'decrement' ? 'Checkout Product Decrementor' : 'Checkout Product Incrementor',
      },
    });
    updateQuantity(value, direction);
    emitEvent(AppEventName.CART_CONTENT_UPDATE, {
      attributes: [{ name: AttributeName.CART_UPDATE_SOURCE, value: 'quantity_change' }],
    });
  });
  const change = (value: number) => {
    setCount(value);
    setHasChanged(true);
    updateCartItemQuanityLocally(value);
  };

  // Counts what the screen shows, because the cart doesn't know of the latest presses yet.
  const { maxCartQuantityMet } = getMenuObjectCartQuantity({
    menuObject: item,
    cartEntries: cartEntries.map((line) =>
      line.cartId === item.cartId ? { ...line, quantity: count } : line,
    ),
  });

  // Three things stop the increment: a reward that is not in the menu while the balance is too
  // low, the limit per order, or the cart's maximum computed with the shown count. An extra has
  // the whole input disabled.
  return (
    <HStack accessibilityLabel={`${count}-${name}`} alignItems="center" py="1" role="group" space="2">
      {showQuantityLabel && (
        <Text color={Styles.color.black} fontSize="sm" variant="copyOne">
          {`${formatMessage({ id: item.labelAsPerPerson ? 'people' : 'quantity' })}${formatMessage({ id: 'colon' })}`}
        </Text>
      )}
      <NumberInput
        ariaLabel={`${count}-${name}`}
        decrementAriaLabel={formatMessage({ id: 'decrementName' }, { name })}
        disabled={isExtra}
        disableIncrement={
          (incentiveNotInMenu && !hasSufficientBalance) || limitPerOrderMet || maxCartQuantityMet
        }
        displayedValue={count}
        displayValueStyleProps={countLook}
        hideNumberInput
        incrementAriaLabel={formatMessage({ id: 'incrementName' }, { name })}
        incrementorStyleProps={stepperLook}
        max={MAX_CART_QUANTITY}
        min={MIN_CART_QUANTITY}
        onChange={change}
        testID="modifier-number-input"
        value={count}
      />
      {hasChanged && (
        <VisuallyHidden
          accessibilityLabel={formatMessage(
            { id: 'quantityUpdatedAlert' },
            { quantity: count, itemName: name },
          )}
          role="alert"
        />
      )}
    </HStack>
  );
}
