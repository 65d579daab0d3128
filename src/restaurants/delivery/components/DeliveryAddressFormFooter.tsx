/*
 * Closes the address form with the notices, the submit button and, if there are saved addresses, a
 * button back to them. It keeps no state: the parent's flags decide what appears, and presses go
 * up through the callbacks.
 */
import { useIntl } from 'react-intl';
import ActionButton, { ActionButtonSizes, ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { Box, Text } from '@/universal-components';
import { DeliveryTerms, StoreChangeDisclaimer } from './deliveryNotices';
import { ButtonBlock } from './deliveryParts';

interface DeliveryAddressFormFooterProps {
  submitAddress: () => void;
  setCreateAddressView: (isCreating: boolean) => void;
  showDeliveryAddresses: boolean;
  /**
   * Also passed as isDisabled or not, the submit button is blocked while isLoading is true.
   */
  isDisabled: boolean;
  /**
   * Blocks the submit button and adds the checking message, but leaves the way back to the saved
   * addresses enabled.
   */
  isLoading: boolean;
}

export function DeliveryAddressFormFooter({
  submitAddress,
  setCreateAddressView,
  showDeliveryAddresses,
  isDisabled,
  isLoading,
}: DeliveryAddressFormFooterProps) {
  const { formatMessage } = useIntl();
  // The message is mounted only during the check, in a polite live region, so that a screen reader
  // can announce it without interrupting.
  return (
    <ButtonBlock>
      <Box>
        <StoreChangeDisclaimer />
        <DeliveryTerms />
      </Box>
      <ActionButton
        fullWidth
        size={ActionButtonSizes.LARGE}
        disabled={isLoading || isDisabled}
        isLoading={isLoading}
        onPress={() => submitAddress()}
        testID="deliver-here"
      >
        {formatMessage({ id: 'deliverHere' })}
      </ActionButton>
      {showDeliveryAddresses && (
        <ActionButton
          fullWidth
          variant={ActionButtonVariants.OUTLINE}
          onPress={() => setCreateAddressView(false)}
          testID="back-to-saved-addresses"
        >
          {formatMessage({ id: 'backToSavedAddresses' })}
        </ActionButton>
      )}
      {isLoading && (
        <Text fontSize="xs" textAlign="center" accessibilityLiveRegion="polite">
          {formatMessage({ id: 'deliveryCheckingMessage' })}
        </Text>
      )}
    </ButtonBlock>
  );
}
