/*
 * Shows a void cheque for the everyday account and shares it as a PDF. One HTML string, built from
 * the account, feeds both the web view and the printer, so the two can't differ. Without an
 * account there is no string, and with it the page and the share icon are missing too.
 */
import { useWindowDimensions } from 'react-native';
import { printToFile } from '@/platform/files/printToFile';
import { shareFile } from '@/platform/files/shareFile';
import { WebView } from '@/platform/web-view/WebView';
import { Box, Text } from '@/vq-design-system/src';
import { useAccounts, useEverydayAccount } from '../../accounts/accountSelectors';
import { logFsFailure } from '../../analytics/logFsFailure';
import { useToast } from '../../components/controls/useToast';
import { Header, RightIconEnum } from '../../components/screen/Header';
import { useUser } from '../../contexts/userContext';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { getDirectDepositSetupTemplate } from './directDepositTemplate';

/** Shows the whole cheque on a small phone. */
const LEAST_HEIGHT = 500;

export function DirectDepositSetUpScreen() {
  const navigation = useFsNavigation();
  const toast = useToast();
  const { height } = useWindowDimensions();
  // Tells "not yet known" from "no account": while loading, the box is just tinted, and the
  // message about a missing account waits until loading has ended.
  const { isLoading } = useAccounts();
  const account = useEverydayAccount();
  const name = useUser().fsProfileUser?.userName ?? '';
  const copy = getCopy().directDeposit;

  // Never filled with sample data: somebody's pay would go to a wrong account.
  const html =
    account &&
    getDirectDepositSetupTemplate(
      { name },
      {
        accountNumber: account.accountNumber,
        branchTransitNumber: account.transitNumber,
        financialInstitutionNumber: account.institutionNumber,
      },
    );

  // Prints to a file first, as sharing needs its URI. A failure in either step ends in the same
  // `catch`.
  const share = (page: string) =>
    printToFile(page)
      .then((uri) => shareFile(uri, { UTI: '.pdf', mimeType: 'application/pdf' }))
      .catch((error) => {
        logFsFailure('Unable to share the void cheque')(error);
        toast.caution({ message: copy.shareFailed });
      });

  // The box takes 60% of the window's height but asks for at least 500: a height of 700 gives 420
  // and so 500, while 1000 gives 600. It may still shrink when the screen has less room.
  return (
    <Box flex={1} bgColor="base.donutLight">
      <Header
        title={copy.title}
        navigateBack={() => navigation.goBack()}
        {...(html && { rightIconType: RightIconEnum.Share, onRightIconPress: () => share(html) })}
      />
      <Box
        height={Math.max(0.6 * height, LEAST_HEIGHT)}
        flexShrink={1}
        mb="4"
        mt="8%"
        mx="4%"
        borderRadius="md"
        overflow="hidden"
        bg={isLoading ? 'surface_4' : undefined}
      >
        {html && (
          <WebView title={copy.pageTitle} source={{ html }} javaScriptEnabled={false} testID="void-cheque" />
        )}
        {!html && !isLoading && <Text textAlign="center">{copy.noAccount}</Text>}
      </Box>
    </Box>
  );
}
