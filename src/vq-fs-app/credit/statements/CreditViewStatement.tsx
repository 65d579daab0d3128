/*
 * Shows one statement's PDF inside the app, titled with its closing date, with a button that
 * downloads and shares it. The PDF address and date arrive in the route parameters, so nothing is
 * fetched again to open the page.
 */
import { useBusyAction } from '@/core/utils/useBusyAction';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { getTestID } from '../../components/getTestID';
import { BaseScreen } from '../../components/screen/BaseScreen';
import { getCopy, getLanguage } from '../../copy/copy';
import { useFsParams } from '../../navigation/useFsNavigation';
import { PdfDocument } from '../../pdf/PdfDocument';
import { formatStatementClosingDate } from '../model/statementDates';
import { useCreditStatements } from './useCreditStatements';

export function CreditViewStatement() {
  const { statementPdfResponse, language = getLanguage() } = useFsParams('creditViewStatement');
  const { closingDate, statementPdf } = statementPdfResponse;
  const { downloadAndShare } = useCreditStatements();
  // Shares under a file name built from the closing date: 2024-02-15 gives
  // `2024-02-15-credit-statement.pdf`. A failed download ends in a toast from the hook, not in an
  // error here.
  const [share] = useBusyAction(() => downloadAndShare(closingDate, statementPdf));

  return (
    <BaseScreen
      variant="standard"
      title={formatStatementClosingDate(closingDate, language)}
      rightSlotDefaultClose={false}
      primaryRightSlot={
        <PressableIcon
          variant="Upload"
          accessibilityLabel={getCopy().creditCardSettings.shareStatement}
          onPress={() => share()}
          testID={getTestID('share-statement')}
        />
      }
      noScrollView
    >
      <PdfDocument url={statementPdf} />
    </BaseScreen>
  );
}
