/*
 * Shows the donation in the totals, with an optional info button that opens a dialog about it.
 * DonationsRow holds the open flag. DonationsModal is controlled from outside and reports through
 * onCloseCallback when its button is pressed, the dialog is dismissed or the navigation state
 * changes.
 */
import { type PropsWithChildren, useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useStableCallback } from '@/core/utils/useStableCallback';
import ActionButton from '@/ui/buttons/ActionButton';
import Dialog from '@/ui/dialogs/Dialog';
import { Currency } from '@/ui/money/Currency';
import { HStack, Icon } from '@/universal-components';
import { CurrencyLineSkeleton, DonationLabel, IconContainer, Total, TotalsRow } from './rows';
import type { DonationModalContent } from './useDonations';

interface DonationsModalProps extends PropsWithChildren {
  isOpen: boolean;
  onCloseCallback: () => void;
  title: string;
  modalAppearanceEventMessage: string;
  testID: string;
  /**
   * Falls back to the translated okay text.
   */
  buttonText?: string;
}

export function DonationsModal({
  isOpen,
  onCloseCallback,
  title,
  buttonText,
  children,
  ...props
}: DonationsModalProps) {
  const { formatMessage } = useIntl();
  // A link in the body opens a page, which the dialog would cover.
  const closeWhenLeft = useStableCallback(onCloseCallback);
  // The listener lives just as long as the dialog is open. addListener returns the function that
  // removes it, and the effect hands that back as its cleanup. DonationsRow passes a new
  // onCloseCallback in each render, so with that as a dependency the effect would subscribe again
  // each time.
  useEffect(
    () => (isOpen ? navigationRef.addListener('state', closeWhenLeft) : undefined),
    [isOpen, closeWhenLeft],
  );
  // The rest props carry the event message and the test id. They come first, so the props named
  // here win.
  return (
    <Dialog
      {...props}
      actions={
        <ActionButton fullWidth mt={4} onPress={onCloseCallback}>
          {buttonText ?? formatMessage({ id: 'okayButtonText' })}
        </ActionButton>
      }
      body={children}
      heading={title}
      onDismiss={onCloseCallback}
      showDialog={isOpen}
    />
  );
}

interface DonationsRowProps {
  isLoading?: boolean;
  totalCents: number;
  message: string;
  /** If given, a button with this label opens `modalContent`. */
  iconAriaLabel?: string;
  modalContent?: DonationModalContent;
}

export function DonationsRow({
  isLoading,
  totalCents,
  message,
  iconAriaLabel,
  modalContent,
}: DonationsRowProps) {
  const [isOpen, setIsOpen] = useState(false);
  // Without modalContent the button leaves the flag false, so no dialog springs open if the
  // content arrives later. The dialog stands outside the loading branch, so it can stay open while
  // the amount reloads.
  return (
    <TotalsRow>
      {isLoading ? (
        <CurrencyLineSkeleton />
      ) : (
        <HStack alignItems="center" justifyContent="space-between" width="full">
          <HStack alignItems="center" flexShrink={1}>
            <DonationLabel>{message}</DonationLabel>
            {iconAriaLabel ? (
              <IconContainer
                accessibilityLabel={iconAriaLabel}
                ml={-8}
                onPress={() => setIsOpen(Boolean(modalContent))}
              >
                <Icon size="xs" variant="infoFill" width="$3.5" />
              </IconContainer>
            ) : null}
          </HStack>
          <Total testID="total-donation">
            <Currency amount={totalCents} />
          </Total>
        </HStack>
      )}
      {modalContent && (
        <DonationsModal
          isOpen={isOpen}
          modalAppearanceEventMessage={modalContent.modalAppearanceEventMessage}
          onCloseCallback={() => setIsOpen(false)}
          testID="kelms-camps-donation-modal"
          title={modalContent.title}
        >
          {modalContent.body}
        </DonationsModal>
      )}
    </TotalsRow>
  );
}
