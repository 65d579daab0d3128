/*
 * Renders the privacy texts for a deposit account and for a secured credit check. In both, a link
 * that opens the policy inside the app is built once and placed twice among the copy. They differ
 * in how the policy's language is chosen.
 */
import { Text, VStack } from '@/vq-design-system/src';
import { TextLink } from '../../components/controls/TextLink';
import { useUser } from '../../contexts/userContext';
import { getCopy, getLanguage, Language } from '../../copy/copy';
import { privacyPolicyUrl } from '../../links/webSites';
import { useInAppLink } from '../components/useInAppLink';

export function DepositPrivacyAgreement() {
  const copy = getCopy().DepositPrivacyAgreement;
  // The argument is fixed, so neither the app's language nor the Quebec mark is consulted here.
  const openPolicy = useInAppLink(privacyPolicyUrl(false));
  const link = (
    <TextLink variant="linkS" onPress={openPolicy}>
      {copy.zubFinancialLink}
    </TextLink>
  );
  return (
    <VStack space="3">
      <Text variant="headingXs" accessibilityRole="header">
        {copy.heading}
      </Text>
      <Text variant="bodyS">{copy.firstContentText}</Text>
      <Text variant="bodyS">
        {copy.secondContentText} {link}. {copy.thirdContentText}
      </Text>
      <Text variant="bodyS">{copy.fourthContentText}</Text>
      <Text variant="bodyS">
        {copy.fifthContentText} {link}. {copy.sixthContentText}
      </Text>
      <Text variant="bodyS">{copy.seventhContentText}</Text>
    </VStack>
  );
}

export function SecuredCreditCheckAgreement() {
  const copy = getCopy().SecuredCreditCheckAgreement;
  const isQuebecUser = useUser().fsProfileUser?.isQuebecUserSelected;
  // Either condition is enough: a Quebec user gets the French policy even when reading English.
  // Without a profile, the language alone decides.
  const openPolicy = useInAppLink(privacyPolicyUrl(isQuebecUser || getLanguage() === Language.Fr));
  const link = <TextLink onPress={openPolicy}>{copy.zubPrivacyPolicy}</TextLink>;
  return (
    <Text>
      {copy.byContinuing} {link}. {copy.doNotImpact} {link} {copy.forMoreInfo}
    </Text>
  );
}
