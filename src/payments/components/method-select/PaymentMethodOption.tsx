/*
 * Lays out one payment method as a radio row with its icon, its words and a mark that shows
 * whether it is chosen. The row keeps no state: what is selected, disabled or removable comes in
 * as props, and presses go back out through callbacks. The remove button and the badge for an
 * unverified card are siblings of the pressable row, so each has a press target of its own.
 */
import { useIntl } from 'react-intl';
import { VisuallyHidden } from '@/ui/accessibility/VisuallyHidden';
import { RadioIndicator } from '@/ui/controls/RadioIndicator';
import { Box, Pressable } from '@/universal-components';
import { getMethodId, type PaymentMethod } from '../../model/paymentMethod';
import { MethodIcon } from './methodIcons';
import { UnverifiedMethod } from './notices';
import { RemoveMethodButton } from './RemoveMethodButton';
import { RenderMethodType } from './RenderMethodType';

/**
 * The add-card link and the list's toggle use this height too, so they line up with the rows. For
 * a row it is a minimum, and text that wraps makes it taller.
 */
export const PAYMENT_METHOD_OPTION_HEIGHT = 64;

const MethodContainer = Pressable.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  gap: '3',
  px: '4',
  py: '2',
  minHeight: PAYMENT_METHOD_OPTION_HEIGHT,
  _pressed: { bg: 'token.background-button-secondary-hover' },
});

export interface PaymentMethodOptionProps {
  method: PaymentMethod;
  selected?: boolean;
  onPress?: () => void;
  isDisabled?: boolean;
  /**
   * For a row that ends its frame, where a line of its own would sit against the frame's border.
   */
  hideBorder?: boolean;
  fullWidthDescription?: boolean;
  /** Has the row say whether it is the account's default. */
  showDefault?: boolean;
  /** Leaves room for the button that opens the list. */
  hasToggle?: boolean;
  isDefaultPaymentMethod?: boolean;
  removable?: boolean;
  readonly?: boolean;
  deletePaymentMethod?: (method: PaymentMethod) => Promise<void>;
  /**
   * Puts the badge under the row. Pressing it calls `onRevault`, not `onPress`.
   */
  revaultRequired?: boolean;
  onRevault?: () => void;
}

/** One way to pay, as a row. */
export default function PaymentMethodOption({
  method,
  selected = false,
  onPress,
  isDisabled = false,
  hideBorder = false,
  fullWidthDescription = false,
  showDefault = false,
  hasToggle = false,
  isDefaultPaymentMethod = false,
  removable = false,
  readonly = false,
  deletePaymentMethod,
  revaultRequired = false,
  onRevault,
}: PaymentMethodOptionProps) {
  const { formatMessage } = useIntl();
  // Holds the delete function itself if the row may be removed, and a falsy value otherwise. It
  // decides both whether the button appears and whether the words keep a margin clear of it. For
  // example, `removable` together with `readonly` gives `false`, so there is no button and the
  // margin is '0'.
  const onRemove = removable && !readonly && deletePaymentMethod;
  return (
    <Box borderBottomWidth={hideBorder ? 0 : 1} borderColor="token.border-color-default">
      <Box justifyContent="center">
        <MethodContainer
          role="radio"
          aria-checked={selected}
          disabled={isDisabled}
          onPress={onPress}
          testID="payment-method-option"
        >
          <MethodIcon method={method} />
          <Box flex={1} mr={onRemove ? '8' : '0'}>
            <RenderMethodType {...{ method, isDisabled, fullWidthDescription }} />
          </Box>
          {showDefault && isDefaultPaymentMethod && (
            <VisuallyHidden accessibilityLabel={formatMessage({ id: 'accountDefault' })} />
          )}
          <RadioIndicator isSelected={selected} isDisabled={isDisabled} />
          {hasToggle && <Box width="8" />}
        </MethodContainer>
        {/* Beside the row and not in it: screen readers don't look inside a button. */}
        {onRemove && (
          <Box position="absolute" right="10">
            <RemoveMethodButton
              alias={method.credit?.alias ?? ''}
              methodId={getMethodId(method)}
              onRemove={() => onRemove(method)}
            />
          </Box>
        )}
      </Box>
      {revaultRequired && (
        <Box pl="16" mt="-3" alignItems="flex-start">
          <UnverifiedMethod onPress={onRevault} />
        </Box>
      )}
    </Box>
  );
}
