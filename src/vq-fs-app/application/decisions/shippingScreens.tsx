/*
 * Asks the applicant to confirm the address that the card is sent to, for the everyday account and
 * for credit. Both exported screens are thin wrappers that hand a product to one shared step,
 * which loads the applicant's record and shows name and address from it. Confirming passes the
 * shipping step of that product's own list. A wrong address leads to the residential address in
 * the profile instead.
 */
import { useBusyAction } from '@/core/utils/useBusyAction';
import { Card, HStack, Icons, Text, VStack } from '@/vq-design-system/src';
import { AccountType } from '../../api/table/banking/accounts';
import { FailedState } from '../../components/content/FailedState';
import { CardPlaceholder } from '../../components/content/placeholders';
import { LinkButton } from '../../components/controls/LinkButton';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { StepScreen } from '../components/StepScreen';
import { KYCStepsCredit, KYCStepsDeposit } from '../model/applicationEnums';
import { formatAddress } from '../model/kycAddress';
import { getKYCApplication } from '../model/kycApi';
import type { Product } from '../model/stepLists';
import { useRecord } from '../steps/useRecord';
import { useStepFlow } from '../steps/useStepFlow';

/**
 * The props are the product itself, so they go to passStep unchanged, together with the
 * sub-account type if there is one.
 */
function ShippingStep(product: Product) {
  const copy = getCopy().confirmShippingAddressScreen;
  const navigation = useFsNavigation();
  // The body shows one of three things: the retry state after a failure, a placeholder while there
  // is no data, or the address. A failure comes first, so data that is still held isn't shown
  // beside it.
  const { data, isLoading, hasFailed, reload } = useRecord(getKYCApplication);
  const { passStep } = useStepFlow();
  const isCredit = product.accountType === AccountType.credit;
  // Credit and deposit keep separate step enums. The step has to come from the enum that fits the
  // product passed along with it.
  const [confirm, isBusy] = useBusyAction(() =>
    passStep(isCredit ? KYCStepsCredit.shippingAddress : KYCStepsDeposit.shippingAddress, product),
  );
  useBackHandler();

  // Confirming is disabled during loading and after a failure, so that the applicant doesn't agree
  // to an address that isn't on the screen.
  return (
    <StepScreen
      accountType={product.accountType}
      title={isCredit ? copy.creditTitle : copy.depositTitle}
      text={isCredit ? copy.creditText : copy.depositText}
      header={{ hideBackButton: true }}
      action={{ label: copy.confirm, disabled: isLoading || hasFailed, loading: isBusy, onPress: confirm }}
    >
      {hasFailed && <FailedState onRetry={reload} />}
      {!hasFailed && !data && <CardPlaceholder />}
      {!hasFailed && data && (
        <VStack space="2">
          <Card p="4">
            <HStack space="3">
              <Icons.Mailbox />
              <VStack space="1" flex={1}>
                <Text variant="labelMd">{copy.address}</Text>
                <Text>{`${data.firstName} ${data.lastName}\n${formatAddress(data, true)}`}</Text>
              </VStack>
            </HStack>
          </Card>
          <LinkButton
            label={copy.wrongAddress}
            onPress={() => navigation.navigate('ProfileResidentialAddress')}
          />
        </VStack>
      )}
    </StepScreen>
  );
}

export const ConfirmShippingAddressScreen = () => <ShippingStep accountType={AccountType.deposit} />;

/**
 * Credit has to carry the sub-account type over from the route, since secured and unsecured cards
 * are different products. The deposit screen above passes none.
 */
export function CreditConfirmShippingAddressScreen() {
  const { subAccountType } = useFsParams('CreditConfirmShippingAddress');
  return <ShippingStep accountType={AccountType.credit} subAccountType={subAccountType} />;
}
