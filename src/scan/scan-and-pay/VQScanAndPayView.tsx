/*
 * Draws the scan-and-pay section in one of three forms: a skeleton, an invitation to add a payment
 * method, or a switch with a body under it. VQScanAndPayView chooses by isLoading first and then
 * by currentView, and passes its whole props on to ActiveBody when the list of methods is needed.
 * Choices leave through the callbacks in the props. The switch position and the selected method
 * aren't stored here, so the picture changes when the parent passes new values. The verification
 * dialog is the exception: its state comes from a hook inside NoPaymentMethod.
 */
import { useIntl } from 'react-intl';
import SanityBlockRenderer from '@/content/SanityBlockRenderer';
import { WarningMessage } from '@/payments/components/method-select/notices';
import PaymentMethodSelect, { HoverTheme } from '@/payments/components/method-select/PaymentMethodSelect';
import { useVerificationGate } from '@/payments/hooks/useVerificationGate';
import type { PaymentMethod } from '@/payments/model/paymentMethod';
import { hiddenAccessibilityPlatformProps } from '@/ui/accessibility/hiddenAccessibilityPlatformProps';
import ActionButton from '@/ui/buttons/ActionButton';
import { Box, Icon, Switch } from '@/universal-components';
import type { ScanAndPayContent } from '../scanAndPayContext';
import {
  ScanAndPayContentSkeleton,
  ScanAndPayLayout,
  type ScanAndPayLayoutProps,
  ScanAndPayLayoutSkeleton,
} from './ScanAndPayLayout';

/**
 * The type of currentView is derived from these values, which needs `as const` to keep them
 * literal. A value added here is accepted by the prop at once, but shows the switch with nothing
 * below it until VQScanAndPayView gets a branch for it.
 */
export const ScanAndPayViews = {
  NO_PAYMENT_METHOD: 'noPaymentMethod',
  INACTIVE: 'inactive',
  ACTIVE: 'active',
} as const;

const paragraphStyles = { fontSize: 'sm', m: '0' } as const;
const linkStyles = { fontSize: 'sm', underline: true } as const;

const Body = (props: { content: unknown; scanPage?: boolean }) => (
  <SanityBlockRenderer textProps={paragraphStyles} linkProps={linkStyles} {...props} />
);

interface AddMethodProps {
  addPaymentMethodButtonText: string;
  openAddPaymentMethodModal: () => void;
}

/**
 * What remains in `layout` is spread after headerElement, so a headerElement from the caller would
 * replace the card icon. VQScanAndPayView passes just testID and title this way.
 */
export function NoPaymentMethod({
  bodyText,
  addPaymentMethodButtonText,
  openAddPaymentMethodModal,
  ...layout
}: AddMethodProps & ScanAndPayLayoutProps & { bodyText: unknown }) {
  // A press leads either to the verification or to the modal, depending on hasToVerify at that
  // moment. The hook hands over its dialog as an element, which has to stay in the tree below for
  // askToVerify to have something to show.
  const { hasToVerify, askToVerify, verificationDialog } = useVerificationGate();
  const icon = (
    <Icon variant="defaultCard" color="token.icon-default" size={32} {...hiddenAccessibilityPlatformProps} />
  );
  return (
    <ScanAndPayLayout headerElement={icon} {...layout}>
      <Body content={bodyText} />
      <Box minWidth="3/5" alignSelf="flex-start" mt="$3">
        <ActionButton
          fullWidth
          onPress={() => (hasToVerify ? askToVerify() : openAddPaymentMethodModal())}
          testID="button-add-new-payment-method"
        >
          {addPaymentMethodButtonText}
        </ActionButton>
      </Box>
      {verificationDialog}
    </ScanAndPayLayout>
  );
}

interface VQScanAndPayViewProps extends AddMethodProps {
  currentView: (typeof ScanAndPayViews)[keyof typeof ScanAndPayViews];
  /**
   * Replaces the whole section with a skeleton, whereas isUpdating keeps the title and the switch
   * in place and replaces the body alone.
   */
  isLoading: boolean;
  isUpdating: boolean;
  scanAndPayTextContent: ScanAndPayContent;
  toggleChecked: boolean;
  toggleScanAndPay: (isOn: boolean) => void;
  /**
   * Undefined in the active view makes ActiveBody put a warning above the list.
   */
  selectedPaymentMethod: PaymentMethod | undefined;
  nonSelectedPaymentMethods: readonly PaymentMethod[];
  updateScanAndPayPaymentMethod: (accountIdentifier: string) => void;
}

/** When the chosen card has been deleted, the list stands open so that the guest can choose another. */
function ActiveBody(props: VQScanAndPayViewProps) {
  const { formatMessage } = useIntl();
  return (
    <>
      {!props.selectedPaymentMethod && (
        <WarningMessage message={formatMessage({ id: 'scanAndPayChooseMethod' })} />
      )}
      <Box py="$2" mb="$3">
        <PaymentMethodSelect
          selectedMethod={props.selectedPaymentMethod}
          nonSelectedMethods={props.nonSelectedPaymentMethods}
          onOptionClick={props.updateScanAndPayPaymentMethod}
          hoverTheme={HoverTheme.LIGHT}
          onNavigatePress={props.openAddPaymentMethodModal}
        />
      </Box>
      <Body content={props.scanAndPayTextContent.activeStateBody} />
    </>
  );
}

export function VQScanAndPayView(props: VQScanAndPayViewProps) {
  const { formatMessage } = useIntl();
  const { currentView, isUpdating, scanAndPayTextContent: content } = props;
  const title = content.header ?? '';
  if (props.isLoading) return <ScanAndPayLayoutSkeleton />;
  // Tested before isUpdating, so the invitation stays as it is during an update, without a
  // skeleton or a switch.
  if (currentView === ScanAndPayViews.NO_PAYMENT_METHOD) {
    return (
      <NoPaymentMethod
        testID="scan-and-pay-no-payment-method"
        title={title}
        bodyText={content.noPaymentMethodStateBody}
        addPaymentMethodButtonText={props.addPaymentMethodButtonText}
        openAddPaymentMethodModal={props.openAddPaymentMethodModal}
      />
    );
  }

  // The label uses || because a missing header has already become an empty title: with header
  // null, title is '' and the translated message is read out instead. During an update the switch
  // is disabled, so a second change can't start from it before the first is finished.
  const toggle = (
    <Switch
      testID="scan-and-pay-toggle"
      accessibilityLabel={title || formatMessage({ id: 'scanToEarnRewardsAndPay' })}
      isChecked={props.toggleChecked}
      isDisabled={isUpdating}
      onToggle={props.toggleScanAndPay}
    />
  );
  // The three conditions exclude each other. While isUpdating is true the skeleton stands in for
  // both bodies, so the text of the old state isn't shown beside a switch that is being changed.
  return (
    <ScanAndPayLayout testID="scan-and-pay-layout" title={title} headerElement={toggle}>
      {isUpdating && <ScanAndPayContentSkeleton />}
      {!isUpdating && currentView === ScanAndPayViews.INACTIVE && (
        <Body content={content.inactiveStateBody} scanPage />
      )}
      {!isUpdating && currentView === ScanAndPayViews.ACTIVE && <ActiveBody {...props} />}
    </ScanAndPayLayout>
  );
}
