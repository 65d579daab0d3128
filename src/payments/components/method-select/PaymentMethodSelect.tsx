/*
 * Shows the chosen payment method and, when opened, the other methods and perhaps an entry for
 * adding a card. The parent owns the selection: a press is reported through `onOptionClick`, and
 * the new choice is expected back as `selectedMethod`. Only whether the list is open is decided
 * here, and that is reset when the id of the selected method changes.
 */
import { useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import { RotateAnimatedView } from '@/ui/motion/RotateAnimatedView';
import { Box, Icon, Pressable } from '@/universal-components';
import { getMethodId, type PaymentMethod } from '../../model/paymentMethod';
import { AddNewCardLink, type HoverTheme } from './AddNewCardLink';
import PaymentMethodOption from './PaymentMethodOption';
import { useAddPaymentMethodSheet } from './useAddPaymentMethodSheet';

export { HoverTheme } from './AddNewCardLink';

const CLOSE_AFTER_MS = 200;

export const PaymentMethodsContainer = Box.withConfig({
  width: 'full',
  bg: 'white',
  borderWidth: 1,
  borderColor: 'rgba(0, 0, 0, 0.1)',
  borderRadius: 4,
  overflow: 'hidden',
});

interface PaymentMethodSelectProps {
  selectedMethod?: PaymentMethod;
  nonSelectedMethods: readonly PaymentMethod[];
  onOptionClick: (methodId: string) => void;
  /** If given, there is an entry to add a card. The function itself isn't called, since the entry opens a sheet. */
  onNavigatePress?: () => void;
  hoverTheme?: HoverTheme;
  /** Names the sheet for analytics. */
  currentTab?: string;
}

/** The chosen method, which opens to show the others. */
export default function PaymentMethodSelect({
  selectedMethod,
  nonSelectedMethods,
  onOptionClick,
  onNavigatePress,
  hoverTheme,
  currentTab,
}: PaymentMethodSelectProps) {
  const { formatMessage } = useIntl();
  const openAddSheet = useAddPaymentMethodSheet(currentTab);
  // Ids are compared below, not objects, so a fresh copy of the same method leaves the list as the
  // guest had it.
  const selectedId = selectedMethod && getMethodId(selectedMethod);
  const [open, setOpen] = useState(!selectedMethod);
  const [shownId, setShownId] = useState(selectedId);
  // Setting state during render makes React render again before the old state reaches the screen.
  // `setShownId` has to be part of it, or the ids would differ on each pass and the rendering
  // would never settle. A change from one method to another closes the list, and a change to none
  // opens it.
  if (shownId !== selectedId) {
    setShownId(selectedId);
    setOpen(!selectedMethod);
  }

  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this a pending close would still fire after the component is gone.
  useEffect(() => () => clearTimeout(closing.current), []);
  const choose = (method: PaymentMethod) => {
    onOptionClick(getMethodId(method));
    // A second press replaces the pending close. With the selection unchanged, presses at 0 and
    // 150 ms close the list at 350 ms, not at 200.
    clearTimeout(closing.current);
    // If the parent changes the selection sooner, the reset above closes the list at that moment.
    closing.current = setTimeout(() => setOpen(false), CLOSE_AFTER_MS);
  };

  // The entry for a new card counts as a row, so the toggle appears even if that is all there is
  // to show. The count also finds the row that ends the list: with three methods and no entry,
  // index 2 equals 3 - 1 and loses its border; with the entry the count is 4, and all three keep
  // theirs.
  const rowCount = nonSelectedMethods.length + (onNavigatePress ? 1 : 0);
  const toggle = () => rowCount > 0 && setOpen(!open);
  // If no method is selected there is nothing to press, so the list is open.
  const showsList = open || !selectedMethod;

  return (
    <PaymentMethodsContainer
      role="radiogroup"
      accessibilityLabel={formatMessage({ id: 'paymentMethods' })}
      testID="payment-methods-container"
    >
      {selectedMethod && (
        <Box>
          <PaymentMethodOption
            method={selectedMethod}
            selected
            hasToggle={rowCount > 0}
            onPress={toggle}
            hideBorder={!open}
          />
          {rowCount > 0 && (
            <Pressable
              role="button"
              accessibilityLabel={formatMessage({ id: 'otherPaymentMethods' })}
              aria-expanded={open}
              aria-controls="payment-methods"
              onPress={toggle}
              position="absolute"
              top={0}
              bottom={0}
              right={0}
              width={56}
              alignItems="center"
              justifyContent="center"
              testID="payment-options-display-toggle"
            >
              <RotateAnimatedView isRotated={open}>
                <Icon variant="select" title="Select" size={24} {...hiddenAccessibilityPlatformProps} />
              </RotateAnimatedView>
            </Pressable>
          )}
        </Box>
      )}
      <Box nativeID="payment-methods">
        {showsList &&
          nonSelectedMethods.map((method, index) => (
            <PaymentMethodOption
              key={getMethodId(method)}
              method={method}
              hideBorder={index === rowCount - 1}
              onPress={() => choose(method)}
            />
          ))}
        {showsList && onNavigatePress && (
          <AddNewCardLink hoverTheme={hoverTheme} onPress={openAddSheet}>
            {formatMessage({ id: 'addNewPaymentMethod' })}
          </AddNewCardLink>
        )}
      </Box>
    </PaymentMethodsContainer>
  );
}
