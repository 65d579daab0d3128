/*
 * Shows the consent text for a credit check, worded by credit sub-type. The hook returns a
 * selector over the copy, which gives this component its check sentence and the credit check
 * screen its heading and body. Secured applicants read the secured privacy text, others a general
 * one with a policy link, and a Quebec notice follows if the customer in context is a Quebec user.
 */
import { Text, VStack } from '@/vq-design-system/src';
import { useCustomerContext } from '../../accounts/useFetchCustomer';
import { SubAccountType } from '../../api/table/banking/accounts';
import { usePrivacyPolicyLink } from '../../bank-link/usePrivacyPolicyLink';
import { TextLink } from '../../components/controls/TextLink';
import { getCopy } from '../../copy/copy';
import { useDynamicAirEnabled } from '../../flags/flagHooks';
import { useInAppLink } from '../components/useInAppLink';
import { SecuredCreditCheckAgreement } from './privacyTexts';

export function useCreditCheckAgreement() {
  const { Secured, Unsecured } = getCopy().creditCheckAgreement;
  // A missing sub-type counts as unsecured, so undefined and Unsecured give the same copy.
  const getCopyBasedOnCreditSubType = (type?: SubAccountType) =>
    !type || type === SubAccountType.Unsecured ? Unsecured : Secured;
  return { getCopyBasedOnCreditSubType };
}

export function CreditCheckAgreement({ subAccountType }: { subAccountType?: SubAccountType }) {
  const copy = getCopy().creditCheckAgreement;
  const { softThenHard, hard } = useCreditCheckAgreement().getCopyBasedOnCreditSubType(subAccountType);
  // While the flag is undefined the check sentence is left out, so neither wording appears before
  // the flag has a value.
  const hasSoftCheckFirst = useDynamicAirEnabled();
  // `usePrivacyPolicyLink` also loads the customer into the context.
  const openPolicy = useInAppLink(usePrivacyPolicyLink());
  const { customer } = useCustomerContext();

  return (
    <VStack space="4">
      {hasSoftCheckFirst !== undefined && <Text>{hasSoftCheckFirst ? softThenHard : hard}</Text>}
      {subAccountType === SubAccountType.Secured ? (
        <SecuredCreditCheckAgreement />
      ) : (
        <Text>
          {copy.privacyIntro} <TextLink onPress={openPolicy}>{copy.privacyLink}</TextLink>.
        </Text>
      )}
      {customer?.isQuebecUser && <Text>{copy.quebec}</Text>}
      <Text variant="bodyS" color="secondary_2">
        {copy.sample}
      </Text>
    </VStack>
  );
}
