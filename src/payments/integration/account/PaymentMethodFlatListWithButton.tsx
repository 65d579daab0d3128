import { useIntl } from 'react-intl';
import { useMParticleContext } from '@/core/analytics/analyticsContext';
import { LaunchDarklyFlag, useFlag } from '@/core/flags/flagContext';
import { routes } from '@/core/navigation/routes';
import ActionButton, { ActionButtonVariants } from '@/ui/buttons/ActionButton';
import { useErrorModal } from '@/ui/errors/useErrorModal';
import { Box, Center, ScrollView, Text } from '@/universal-components';
import { Illustrations } from '@/vq-design-system/src';
import { KelmCardLinkButton } from '../../components/KelmCardLinkButton';
import { Actions, Info, Page } from '../../components/layout';
import { useVerificationGate } from '../../hooks/useVerificationGate';
import { Loading } from '../components/Loading';
import { PaymentMethodOption } from '../components/PaymentMethodOption';
import { isCreditCardMethod, isGiftCardMethod, type PaymentMethod } from '../model/methods';
import { AddGiftCardButton, TransferGiftCardButton } from './giftCardButtons';

interface ListProps {
  availablePaymentMethods: readonly PaymentMethod[];
  defaultPaymentMethod: PaymentMethod | undefined;
  deletePaymentMethod: (request: { storedPaymentMethodId: string }) => Promise<boolean>;
  updateDefaultPaymentMethod: (method: PaymentMethod) => Promise<void>;
  loading: boolean;
}

function Buttons({ methods }: { methods: readonly PaymentMethod[] }) {
  const { formatMessage } = useIntl();
  const { logAddPaymentMethodClick } = useMParticleContext();
  const { hasToVerify, askToVerify, verificationDialog } = useVerificationGate();
  const enableGiftCard = useFlag(LaunchDarklyFlag.ENABLE_GIFT_CARD);
  const prepaidMethod = methods.find(isGiftCardMethod);
  return (
    <Actions>
      <ActionButton
        fullWidth
        variant={ActionButtonVariants.OUTLINE}
        to={hasToVerify ? undefined : routes.addCard}
        onPress={hasToVerify ? askToVerify : logAddPaymentMethodClick}
        testID="add-new-payment-method"
      >
        {formatMessage({ id: 'addNewPaymentMethod' })}
      </ActionButton>
      {enableGiftCard && !prepaidMethod && <AddGiftCardButton />}
      <TransferGiftCardButton prepaidMethod={prepaidMethod} />
      {enableGiftCard && <KelmCardLinkButton />}
      {verificationDialog}
    </Actions>
  );
}

/** The guest's stored methods, and the buttons that add to them. */
export function PaymentMethodFlatListWithButton({
  availablePaymentMethods,
  defaultPaymentMethod,
  deletePaymentMethod,
  updateDefaultPaymentMethod,
  loading,
}: ListProps) {
  const { formatMessage } = useIntl();
  const [ErrorDialog, openErrorDialog] = useErrorModal({
    modalAppearanceEventMessage: 'Error: Deleting Payment Method',
  });
  if (loading) return <Loading />;

  // A wallet or cash can be neither the default nor removed.
  const methods = availablePaymentMethods.filter(
    (method) => isCreditCardMethod(method) || isGiftCardMethod(method),
  );
  const caption = formatMessage({ id: 'accountDefault' });
  async function remove({ id }: PaymentMethod) {
    const isRemoved = await deletePaymentMethod({ storedPaymentMethodId: id });
    if (!isRemoved) openErrorDialog({ message: formatMessage({ id: 'paymentDeletingError' }) });
  }

  return (
    <Page flex={1} gap="4">
      {methods.length > 0 ? (
        <Box flex={1}>
          <Text variant="copyTwo" textAlign="right" mb="2" mr="2">
            {caption}
          </Text>
          <ScrollView testID="stored-payment-methods">
            <Box
              role="radiogroup"
              accessibilityLabel={caption}
              bg="white"
              borderRadius={12}
              overflow="hidden"
            >
              {methods.map((method) => (
                <PaymentMethodOption
                  key={method.id}
                  paymentMethod={method}
                  isRadio
                  selected={method.id === defaultPaymentMethod?.id}
                  hideBorder={method === methods.at(-1)}
                  onPress={updateDefaultPaymentMethod}
                  onDelete={() => remove(method)}
                />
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
      <Buttons methods={methods} />
      <ErrorDialog />
    </Page>
  );
}
