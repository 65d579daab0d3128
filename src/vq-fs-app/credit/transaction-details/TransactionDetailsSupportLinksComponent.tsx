/*
 * Help links under a transaction: the help centre home, the chatbot and, where a dispute is
 * possible, the dispute article. Help pages open in the in-app browser with a shared title.
 */
import { Box, Text } from '@/vq-design-system/src';
import { CreditTransactionStatus } from '../../api/table/banking/creditTransactions';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { getHelpCentreHome } from '../../support/helpCentre';
import { LinkRow } from '../components/LinkRow';

const DISPUTE_ARTICLE = '/articles/12812966323867';

interface SupportLinksProps {
  isBankingCategory: boolean;
  transactionStatus: CreditTransactionStatus;
}

export function TransactionDetailsSupportLinksComponent({
  isBankingCategory,
  transactionStatus,
}: SupportLinksProps) {
  const navigation = useFsNavigation();
  const copy = getCopy().creditTransactionDetails.linksDetails;
  // Leaves pending and completed transactions without a banking category. A completed purchase
  // gets the link; a refund, or anything with a banking category, doesn't.
  const canBeDisputed =
    !isBankingCategory &&
    transactionStatus !== CreditTransactionStatus.refund &&
    transactionStatus !== CreditTransactionStatus.declined;
  // Without a path this opens the help centre home. Press handlers call it through an arrow
  // function, so that the press event isn't taken for the path.
  const openHelp = (path = '') =>
    navigation.navigate('inAppBrowser', { url: getHelpCentreHome() + path, title: copy.browserTitle });

  return (
    <Box>
      <Text variant="headingS" accessibilityRole="header" mb="1">
        {copy.needHelpTitle}
      </Text>
      <LinkRow onPress={() => openHelp()}>{copy.frequentlyAskedText}</LinkRow>
      <LinkRow onPress={() => navigation.navigate('Chatbot')}>{copy.contactSupportText}</LinkRow>
      {canBeDisputed && <LinkRow onPress={() => openHelp(DISPUTE_ARTICLE)}>{copy.disputeText}</LinkRow>}
    </Box>
  );
}
