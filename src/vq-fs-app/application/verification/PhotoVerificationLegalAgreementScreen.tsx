/*
 * Asks for consent to the privacy policy before the identity photos are taken. Agreeing runs the
 * action from useConsentStep, which is given the consent, the step and the product, and the button
 * shows its progress. A deposit applicant gets the agreement on the screen itself, and any other
 * applicant a link to the policy.
 */
import { Box, Illustrations, Text } from '@/vq-design-system/src';
import { AccountType } from '../../api/table/banking/accounts';
import { usePrivacyPolicyLink } from '../../bank-link/usePrivacyPolicyLink';
import { LinkButton } from '../../components/controls/LinkButton';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { useFsParams } from '../../navigation/useFsNavigation';
import { DepositPrivacyAgreement } from '../agreements/privacyTexts';
import { useConsentStep } from '../agreements/useConsentStep';
import { StepScreen } from '../components/StepScreen';
import { useInAppLink } from '../components/useInAppLink';
import { Consents, KYCSteps } from '../model/applicationEnums';

/**
 * A component of its own, so that its hooks run only when the link is shown; the screen itself
 * couldn't call them conditionally.
 */
function PrivacyLink() {
  const openPolicy = useInAppLink(usePrivacyPolicyLink());
  return <LinkButton label={getCopy().photoVerificationLegalAgreementScreen.link} onPress={openPolicy} />;
}

export function PhotoVerificationLegalAgreementScreen() {
  const { accountType, subAccountType } = useFsParams('photoVerificationLegalAgreement');
  const copy = getCopy().photoVerificationLegalAgreementScreen;
  const product = { accountType, subAccountType };
  // The screen doesn't navigate by itself: moving on is left to this action.
  const [agree, isBusy] = useConsentStep(
    Consents.ZUB_FINANCIAL_PRIVACY_POLICY,
    KYCSteps.onfidoLegalAgreement,
    product,
  );
  // No way back: the earlier steps have already been sent.
  useBackHandler();

  // Hiding the header's button closes only one way back. The handler above is needed for the
  // device's own back action.
  return (
    <StepScreen
      accountType={accountType}
      title={copy.title}
      text={copy.text}
      header={{ hideBackButton: true }}
      action={{ label: copy.agree, loading: isBusy, onPress: agree }}
    >
      <Box alignItems="center">
        <Illustrations.FaceIdlarge width={140} height={140} />
      </Box>
      <Text>{copy.consent}</Text>
      {accountType === AccountType.deposit ? <DepositPrivacyAgreement /> : <PrivacyLink />}
    </StepScreen>
  );
}
