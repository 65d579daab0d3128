import { useIntl } from 'react-intl';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { useNavigation } from '@/core/navigation/path-based/useNavigation';
import { routes } from '@/core/navigation/routes';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { Box, Center, ScrollView, Text } from '@/universal-components';
import { Illustrations } from '@/vq-design-system/src';
import { KelmCardLinkButton } from '../../components/KelmCardLinkButton';
import { Actions, Info, Page } from '../../components/layout';
import PaymentMethodOption from '../../components/method-select/PaymentMethodOption';
import { useVerificationGate } from '../../hooks/useVerificationGate';
import { filterOutUnsupportedPaymentMethods, getPaymentMethodOptionProps } from '../../model/accountList';
import { filterPaymentMethods } from '../../model/methodList';
import { getMethodId, isPhoneWallet, type PaymentMethod } from '../../model/paymentMethod';
import { usePaymentContext } from '../../paymentContext';

export const ADD_PAYMENT_METHOD_OR_RELOAD = 'addPaymentMethodOrReload.vq';

function MethodRow({ method, isLast }: { method: PaymentMethod; isLast: boolean }) {
  const { navigate } = useNavigation();
  const {
    deletePaymentMethod,
    defaultPaymentMethodId,
    setDefaultPaymentMethodId,
    prepaidReloadPaymentMethodId,
    setDefaultReloadPaymentMethodId,
  } = usePaymentContext();
  const accountIdentifier = getMethodId(method);
  const isNativePayment = isPhoneWallet(accountIdentifier);
  const options = getPaymentMethodOptionProps({
    enableDirectPay: useFlag(LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY),
    enableDoubleVaultingFromPaymentMethods: useFlag(
      LaunchDarklyFlag.ENABLE_DOUBLE_VAULTING_FROM_PAYMENT_METHODS,
    ),
    prepaidReloadPaymentMethodId,
    setDefaultReloadPaymentMethodId,
    defaultPaymentMethodId,
    setDefaultPaymentMethodId,
    accountIdentifier,
    isNativePayment,
    method,
  });
  return (
    <PaymentMethodOption
      {...options}
      method={method}
      showDefault
      hideBorder={isLast}
      removable={!method.prepaid && !isNativePayment && !method.cash}
      readonly={isNativePayment}
      deletePaymentMethod={deletePaymentMethod}
      isDefaultPaymentMethod={accountIdentifier === defaultPaymentMethodId}
      onRevault={() => navigate(routes.addCard, { state: { accountToDelete: accountIdentifier } })}
    />
  );
}

/** The guest's methods, and the buttons that add to them. */
export function PaymentMethodFlatListWithButton() {
  const { formatMessage } = useIntl();
  const { logAddPaymentMethodClick } = useMParticleContext();
  const { paymentMethods, isVrPayment } = usePaymentContext();
  const { hasToVerify, askToVerify, verificationDialog } = useVerificationGate();
  const enableDirectPay = useFlag(LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY);
  const enableGiftCard = useFlag(LaunchDarklyFlag.ENABLE_GIFT_CARD);
  const methods = filterPaymentMethods({
    paymentMethods: filterOutUnsupportedPaymentMethods(paymentMethods),
    enableDirectPay,
    enableVqDirectPayApplePay: useFlag(LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY_APPLE_PAY),
    enableVqDirectPayGooglePay: useFlag(LaunchDarklyFlag.ENABLE_VQ_DIRECT_PAY_GOOGLE_PAY),
  });
  const caption = formatMessage({ id: 'accountDefault' });

  return (
    <Page flex={1} gap="4">
      {methods.length > 0 ? (
        <Box flex={1}>
          <Text variant="copyTwo" textAlign="right" mb="2" mr="2">
            {caption}
          </Text>
          <ScrollView testID="account-saved-payments">
            <Box
              role="radiogroup"
              accessibilityLabel={caption}
              bg="white"
              borderRadius={12}
              overflow="hidden"
            >
              {methods.map((method, index) => (
                <MethodRow key={getMethodId(method)} method={method} isLast={index === methods.length - 1} />
              ))}
            </Box>
          </ScrollView>
        </Box>
      ) : (
        <Center flex={1} gap="4">
          <Illustrations.GiftCardSmall />
          <Info>{formatMessage({ id: 'noPaymentMethodOnFile' })}</Info>
        </Center>
      )}
      <Actions>
        {!isVrPayment && (
          <ActionButton
            fullWidth
            variant={ActionButtonVariants.OUTLINE}
            to={hasToVerify ? undefined : routes.addCard}
            onPress={hasToVerify ? askToVerify : logAddPaymentMethodClick}
            testID="add-new-payment-method"
          >
            {formatMessage({ id: enableDirectPay ? 'addNewPaymentMethod' : ADD_PAYMENT_METHOD_OR_RELOAD })}
          </ActionButton>
        )}
        {enableGiftCard && <KelmCardLinkButton />}
      </Actions>
      {verificationDialog}
    </Page>
  );
}
