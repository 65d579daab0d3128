/*
 * Explains a credit refusal in two paragraphs, each with a link that opens in the browser, one to
 * the credit bureau and one to the support site.
 */
import { Linking } from 'react-native';
import { Text, VStack } from '@/vq-design-system/src';
import { logFsFailure } from '../../analytics/logFsFailure';
import { TextLink } from '../../components/controls/TextLink';
import { getCopy, getLanguage, Language } from '../../copy/copy';
import { creditBureauUrl, supportSiteUrl } from '../../links/webSites';

/**
 * The catch hands a failed opening to the failure log, so a tap on a link can't end in an
 * unhandled rejection.
 */
const openInBrowser = (url: string) => Linking.openURL(url).catch(logFsFailure('A link did not open'));

export function CreditDeniedInfo() {
  const copy = getCopy().creditDeniedInfo;
  // The two sites name their French pages differently, '/fr' and '/hc/fr-ca'. Any other language
  // gets the root path of both.
  const isFrench = getLanguage() === Language.Fr;
  return (
    <VStack space="4">
      <Text>
        {copy.notApprovedInfo1}
        <TextLink onPress={() => openInBrowser(creditBureauUrl(isFrench ? '/fr' : '/'))}>
          {copy.notApprovedInfoLink}
        </TextLink>
        {copy.notApprovedInfo2}
      </Text>
      <Text>
        {copy.notApprovedAdditionalInfo}
        <TextLink onPress={() => openInBrowser(supportSiteUrl(isFrench ? '/hc/fr-ca' : '/'))}>
          {copy.notApprovedInfoLinkFooter}
        </TextLink>
        .
      </Text>
    </VStack>
  );
}
