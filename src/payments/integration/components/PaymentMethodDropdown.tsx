/*
 * Shows the selected payment method as a row that opens and closes a list of the other options.
 * The component keeps only whether the list is open; the selection is the caller's and comes back
 * as a prop. A press on the selected row toggles the list, while a press on an option reports it
 * and closes the list.
 */
import { Fragment, useState } from 'react';
import { useIntl } from 'react-intl';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { Divider } from '@/universal-components';
import {
  PaymentMethodSelect as Frame,
  DisplayToggle as PaymentMethodDropdownToggle,
  ToggleWrapper,
} from '../../components/method-select/selectParts';
import { getDropdownOptions, type PaymentMethod } from '../model/methods';
import { Loading } from './Loading';
import { PaymentMethodOption } from './PaymentMethodOption';

interface PaymentMethodDropdownProps {
  loading: boolean;
  paymentMethods: readonly PaymentMethod[];
  /** Without one the list stands open. */
  selectedPaymentMethod: PaymentMethod | undefined;
  /** Also gets the two entries that add a method; the caller decides what they do. */
  handleSelection: (method: PaymentMethod) => void;
  enableAddCreditCardOption?: boolean;
  enableAddGiftCardOption?: boolean;
}

/** The chosen method, which opens to show the others. */
export function PaymentMethodDropdown({
  loading,
  paymentMethods,
  selectedPaymentMethod,
  handleSelection,
  enableAddCreditCardOption = true,
  enableAddGiftCardOption = true,
}: PaymentMethodDropdownProps) {
  const { formatMessage } = useIntl();
  // Hooks run before the early return for loading, because their order must be the same in each
  // render.
  const enableGiftCard = useFlag(LaunchDarklyFlag.ENABLE_GIFT_CARD);
  const [isOpen, setIsOpen] = useState(false);
  if (loading) return <Loading />;

  // The gift card entry needs both the caller's consent and the flag; the credit card entry needs
  // only the caller's.
  const options = getDropdownOptions(paymentMethods, selectedPaymentMethod, {
    creditCard: enableAddCreditCardOption,
    giftCard: enableAddGiftCardOption && enableGiftCard,
  });
  // With no options there is nothing to open, so a press on the selected row does nothing.
  const toggle = () => options.length > 0 && setIsOpen(!isOpen);
  // Closing only resets isOpen. Until the caller passes a selected method, the list stays in view.
  const choose = (method: PaymentMethod) => {
    handleSelection(method);
    setIsOpen(false);
  };

  return (
    <Frame
      role="radiogroup"
      accessibilityLabel={formatMessage({ id: 'paymentMethods' })}
      testID="payment-method-dropdown"
    >
      {selectedPaymentMethod && (
        <>
          <PaymentMethodOption
            paymentMethod={selectedPaymentMethod}
            selected
            hideBorder
            disableDelete
            onPress={toggle}
          />
          {options.length > 0 && (
            <ToggleWrapper>
              <PaymentMethodDropdownToggle collapsed={!isOpen} onPress={toggle} />
            </ToggleWrapper>
          )}
        </>
      )}
      {(isOpen || !selectedPaymentMethod) &&
        options.map((method) => (
          <Fragment key={method.id}>
            <Divider thickness={1} m="0" bg="token.border-color-default" />
            <PaymentMethodOption paymentMethod={method} hideBorder disableDelete onPress={choose} />
          </Fragment>
        ))}
    </Frame>
  );
}
