/*
 * Fetches credit statements and gets a chosen one in front of the guest. `fetchStatements` fills
 * the list; `fetchStatementAndCallView` fetches a PDF address and passes it to `viewStatement`,
 * which picks the in-app page, the system, or a toast by platform. Failures are logged and shown
 * as toasts here, so callers need no error handling for them. Each caller gets its own state.
 */
import { useState } from 'react';
import { Linking } from 'react-native';
import { getDocumentViewer } from '@/platform/files/documentViewer';
import { downloadToCache } from '@/platform/files/download';
import { shareFile } from '@/platform/files/shareFile';
import { useCreditAccount } from '../../accounts/accountSelectors';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { getStatementPdf, getStatements } from '../../api/banking/billing';
import { AccountType } from '../../api/table/banking/accounts';
import type { Statement, StatementDocument } from '../../api/table/banking/billing';
import { useToast } from '../../components/controls/useToast';
import { getCopy, getLanguage, Language } from '../../copy/copy';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';

export function useCreditStatements() {
  const navigation = useFsNavigation();
  const { language = getLanguage() } = useFsParams('creditStatements');
  const account = useCreditAccount();
  const toast = useToast();
  const copy = getCopy().creditStatementErrors;
  const [statements, setStatements] = useState<Statement[]>();
  const [isLoading, setIsLoading] = useState(false);

  // Returns a rejection handler for one kind of failure. The log text is always English, so that
  // it doesn't vary with the guest's language, while the toast uses the current copy.
  const report = (failure: keyof typeof copy) => (error: unknown) => {
    logFsFailure(getCopy(Language.En).creditStatementErrors[failure], 'warn')(error);
    toast.caution({ message: copy[failure] });
  };

  async function fetchStatements() {
    // Without an account the list stays undefined and loading stays false, which the screen shows
    // as a failure.
    if (!account) return;
    setIsLoading(true);
    await accepted(getStatements(account.type, account.id)).then(
      ({ list }) => setStatements(list),
      report('list'),
    );
    // Reached after failure too, because `report` handles the rejection.
    setIsLoading(false);
  }

  // Opens the share sheet only if the screen still has focus after the download. The sheet isn't
  // awaited, so the action counts as finished once it is requested, and its own failure is logged
  // without a toast.
  const downloadAndShare = (closingDate: string, address: string) =>
    downloadToCache(address, `${closingDate}-credit-statement.pdf`).then(
      (file) =>
        navigation.isFocused() &&
        void shareFile(file, { mimeType: 'application/pdf', UTI: '.pdf' }).catch(
          logFsFailure('The share sheet failed'),
        ),
      report('share'),
    );

  async function handToSystem({ closingDate, statementPdf }: StatementDocument) {
    if (await Linking.canOpenURL(statementPdf)) await Linking.openURL(statementPdf);
    else await downloadAndShare(closingDate, statementPdf);
  }

  async function viewStatement(statementPdfResponse: StatementDocument) {
    // The PDF request takes time; a guest who has moved on must not be pulled to a statement.
    if (!navigation.isFocused()) return;
    const viewer = getDocumentViewer();
    if (viewer === 'app') navigation.navigate('creditViewStatement', { statementPdfResponse, language });
    else if (viewer === 'system') await handToSystem(statementPdfResponse).catch(report('display'));
    else toast.caution({ message: copy.platform });
  }

  // `report('fetch')` is the second argument of `then`, so it covers the request alone and not
  // errors from `viewStatement`.
  const fetchStatementAndCallView = (statementId: string) =>
    accepted(getStatementPdf(AccountType.credit, statementId)).then(viewStatement, report('fetch'));

  return {
    statements,
    isLoading,
    fetchStatements,
    fetchStatementAndCallView,
    viewStatement,
    downloadAndShare,
  };
}
