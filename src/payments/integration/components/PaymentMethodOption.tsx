/*
 * Turns a payment method into a row by looking up its type in a map of components. Entries that
 * add a method bring their own pressable, so they get the handler directly; the other rows are
 * wrapped here in a pressable that acts as a radio button. A remove button can stand beside a
 * credit card.
 */
import type { ComponentType } from 'react';
import { CartPaymentCardType, PaymentMethodType } from '@/api/gateway/enums';
import { RadioIndicator } from '@/ui/controls/RadioIndicator';
import { Box, HStack } from '@/universal-components';
import { RemoveMethodButton } from '../../components/method-select/RemoveMethodButton';
import { isCreditCardMethod, type PaymentMethod, PaymentMethodOptionTypes } from '../model/methods';
import {
  AddCreditCardOption,
  AddGiftCardOption,
  type AddOptionProps,
  AddPaymentMethodOption,
  CashOption,
  CreditOption,
  GiftCardOption,
  type MethodRowProps,
  StyledMethodTypeWrapper,
} from './methodRows';

/**
 * One props type for the whole map, so that a looked-up component can be drawn without knowing
 * which it is.
 */
type RowComponent = ComponentType<MethodRowProps & AddOptionProps & { isDisabled?: boolean }>;

/** These take presses themselves. */
const addEntries: Partial<Record<string, RowComponent>> = {
  [PaymentMethodOptionTypes.ADD_CREDIT_CARD]: AddCreditCardOption,
  [PaymentMethodOptionTypes.ADD_GIFT_CARD]: AddGiftCardOption,
  [PaymentMethodOptionTypes.ADD_PAYMENT_METHOD]: AddPaymentMethodOption,
};

/**
 * The two wallets share CreditOption with cards, which tells them apart by the method's type. A
 * type without an entry here draws no row.
 */
export const paymentMethodOptionMap: Partial<Record<string, RowComponent>> = {
  ...addEntries,
  [PaymentMethodType.APPLE_PAY]: CreditOption,
  [PaymentMethodType.GOOGLE_PAY]: CreditOption,
  [PaymentMethodType.SCHEME]: CreditOption,
  [PaymentMethodType.PREPAID]: GiftCardOption,
  [CartPaymentCardType.CASH]: CashOption,
};

const StyledMethodContainer = HStack.withConfig({
  width: 'full',
  alignItems: 'center',
  justifyContent: 'space-between',
  borderColor: 'token.border-color-default',
});

interface PaymentMethodOptionProps {
  paymentMethod: PaymentMethod;
  /** Without it the row only shows the method. */
  onPress?: (method: PaymentMethod) => void;
  selected?: boolean;
  hideBorder?: boolean;
  /** Draws a radio button, for rows that stand side by side. */
  isRadio?: boolean;
  /**
   * Wins over onDelete when both are given.
   */
  disableDelete?: boolean;
  onDelete?: () => Promise<void>;
}

/** One way to pay, or an entry that adds one, as a row. */
export function PaymentMethodOption({
  paymentMethod: method,
  onPress,
  selected = false,
  hideBorder,
  isRadio,
  disableDelete,
  onDelete,
}: PaymentMethodOptionProps) {
  // An unknown type ends here, before any container is drawn, so it leaves no empty row or border.
  const Content = paymentMethodOptionMap[method.type];
  if (!Content) return null;
  // Stays undefined without onPress, which disables the radio row and leaves out its indicator.
  const press = onPress && (() => onPress(method));
  // Needs a handler, no disableDelete and a credit card: a gift card with onDelete still gets no
  // button. The row's content then keeps a wider margin, 8 instead of 5, beside the button.
  const isRemovable = !disableDelete && onDelete && isCreditCardMethod(method);
  return (
    <StyledMethodContainer borderBottomWidth={hideBorder ? 0 : 1}>
      {method.type in addEntries ? (
        <Content method={method} selected={selected} onPress={press} />
      ) : (
        <StyledMethodTypeWrapper
          role="radio"
          aria-checked={selected}
          disabled={!press}
          onPress={press}
          testID="payment-method-option"
        >
          <Content method={method} />
          <Box ml={isRemovable ? '8' : '5'}>
            {isRadio && press && <RadioIndicator isSelected={selected} />}
          </Box>
        </StyledMethodTypeWrapper>
      )}
      {/* Beside the row and not in it: screen readers don't look inside a button. */}
      {isRemovable && (
        <Box position="absolute" right="10">
          <RemoveMethodButton alias={method.last4} onRemove={onDelete} />
        </Box>
      )}
    </StyledMethodContainer>
  );
}
