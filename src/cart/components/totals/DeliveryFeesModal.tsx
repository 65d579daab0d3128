/*
 * Explains the delivery charges in a dialog, one fee at a time with its amount and a short text.
 * DeliveryFeesModal takes the amounts ready-made from its parent and looks up the active fee tier
 * for the numbers that the texts quote. Each entry is drawn by Fee. The dialog keeps no open state
 * of its own: the parent's flag shows it, and the button, a dismissal and the link call onClose.
 */
import type { PropsWithChildren } from 'react';
import { useIntl } from 'react-intl';
import { platform } from '@/core/config/environment';
import type { ServiceMode } from '@/core/constants/ordering';
import type { MessageId } from '@/core/locale/messageId';
import { centsToDollarString } from '@/core/money/money';
import { outsidePath } from '@/core/navigation/destination';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import Dialog from '@/ui/dialogs/Dialog';
import Styles from '@/ui/legacy-styles/styles';
import LinkBase from '@/ui/links/LinkBase';
import { Currency } from '@/ui/money/Currency';
import { useUIContext } from '@/ui/ui-helpers/uiHelperContext';
import { AlertDialog, HStack, Text, VStack } from '@/universal-components';
import { useActiveTieredDeliveryFees } from './useActiveTieredDeliveryFees';

interface DeliveryFeesModalProps {
  open: boolean;
  onClose: () => void;
  serviceMode: ServiceMode | null;
  /**
   * Used to find the tier, not shown in the dialog.
   */
  subTotalCents: number;
  /** Without the three other fees. */
  deliveryFeeCents: number;
  serviceFeeCents: number;
  geographicalFeeCents: number;
  smallCartFeeCents: number;
  isLoading?: boolean;
}

/**
 * The label is a message id, which Fee translates.
 */
type FeeProps = PropsWithChildren<{ label: MessageId; amount: number; isLoading?: boolean; testID: string }>;

/**
 * The description is optional: with no children, or with false, just the label and the amount are
 * drawn.
 */
function Fee({ label, amount, isLoading, testID, children }: FeeProps) {
  const { formatMessage } = useIntl();
  return (
    <VStack space="1" testID={testID}>
      <HStack alignItems="center" flexWrap="wrap" space="1">
        <Text
          bold
          variant="copyOne"
        >{`${formatMessage({ id: label })}${formatMessage({ id: 'colon' })}`}</Text>
        <Currency amount={amount} isBold isLoading={isLoading} />
      </HStack>
      {children ? <Text variant="copyOne">{children}</Text> : null}
    </VStack>
  );
}

export function DeliveryFeesModal({
  open,
  onClose,
  serviceMode,
  subTotalCents,
  isLoading,
  ...fees
}: DeliveryFeesModalProps) {
  // The rest props hold exactly the four amounts, as the other props are named above.
  const { deliveryFeeCents, serviceFeeCents, geographicalFeeCents, smallCartFeeCents } = fees;
  const { formatMessage } = useIntl();
  const { formatCurrencyForLocale } = useUIContext();
  // The tier supplies the percentage and the threshold in the texts; the amounts themselves come
  // from the props.
  const { smallCartFeeThreshold, tier } = useActiveTieredDeliveryFees({
    platform: platform(),
    serviceMode,
    subTotalCents,
  });
  // This has to come after the hooks, since open changes between renders and React needs the same
  // hooks each time.
  if (!open) return null;

  // The link goes into the description as a value of the message, so each translation can place it
  // where its sentence needs it. Pressing it also calls onClose, as following a link doesn't
  // change the open flag by itself.
  const link = (
    <LinkBase
      color={Styles.color.primary}
      isInline
      isUnderlined
      key="terms"
      onPress={onClose}
      to={outsidePath(formatMessage({ id: 'routes.deliveryTerms' }))}
    >
      {formatMessage({ id: 'here' })}
    </LinkBase>
  );
  // The delivery fee is listed even at 0, while the other three need an amount above 0. A small
  // cart fee without a threshold above 0 keeps its entry but has no description, because the &&
  // gives Fee false as its child. A tier without a service percentage is quoted as 0.
  return (
    <Dialog
      actions={
        <ActionButton
          fullWidth
          onPress={onClose}
          testID="delivery-fees-modal-ok-btn"
          variant={ActionButtonVariants.TEXT_ONLY}
        >
          {formatMessage({ id: 'okayButtonText' })}
        </ActionButton>
      }
      heading={formatMessage({ id: 'deliveryFees' })}
      modalAppearanceEventMessage="Delivery Fees Modal"
      onDismiss={onClose}
      showDialog
      testID="delivery-fees-modal"
    >
      <AlertDialog.Body>
        <VStack maxWidth={320} space="4">
          <Fee amount={deliveryFeeCents} isLoading={isLoading} label="deliveryFee" testID="delivery-fee-item">
            {formatMessage({ id: 'deliveryFeeDescription' }, { link })}
          </Fee>
          {geographicalFeeCents > 0 && (
            <Fee
              amount={geographicalFeeCents}
              isLoading={isLoading}
              label="geographicalFee"
              testID="geographical-fee-item"
            >
              {formatMessage(
                { id: 'geographicalFeeDescription' },
                { geographicalFeeAmount: centsToDollarString(geographicalFeeCents) },
              )}
            </Fee>
          )}
          {serviceFeeCents > 0 && (
            <Fee amount={serviceFeeCents} isLoading={isLoading} label="serviceFee" testID="service-fee-item">
              {formatMessage({ id: 'serviceFeeDescription' }, { percent: tier.serviceFeePercent ?? 0 })}
            </Fee>
          )}
          {smallCartFeeCents > 0 && (
            <Fee
              amount={smallCartFeeCents}
              isLoading={isLoading}
              label="smallCartFee"
              testID="small-cart-fee-item"
            >
              {smallCartFeeThreshold > 0 &&
                formatMessage(
                  { id: 'smallCartFeeDescription' },
                  { amount: formatCurrencyForLocale(smallCartFeeThreshold) },
                )}
            </Fee>
          )}
        </VStack>
      </AlertDialog.Body>
    </Dialog>
  );
}
