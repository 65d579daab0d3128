/*
 * Reduces the `flow` parameter to one of three reasons, and lets that reason choose both the
 * wording and the buttons. Only 'unreadable' offers another try, together with the list of
 * documents; the other two offer the way home and support. Closing the screen and the back handler
 * share goHome.
 */
import { AccountType } from '../../api/table/banking/accounts';
import { OutcomeScreen } from '../../components/screen/OutcomeScreen';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { navigateTo, useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { KYCMethodFailure } from '../../sign-up/model/signUpConstants';
import { REFRESHED_HOME } from '../model/stepTargets';
import { DocumentationList } from './documentLists';

/** The flow also comes from links, so it may be any text. */
function reasonOf(flow: string) {
  // Text that matches none of the named values ends as 'unreadable', so an unfamiliar link still
  // gets a message and a way to retry.
  if (flow === KYCMethodFailure.OnfidoStatus) return 'refused';
  return flow === KYCMethodFailure.Credit || flow === KYCMethodFailure.ZUBCredit ? 'credit' : 'unreadable';
}

export function KYCFailureScreen() {
  // Without an account type in the parameters, a retry goes on as a deposit application.
  const { flow, accountType = AccountType.deposit, subAccountType } = useFsParams('KYCFailureScreen');
  const { kycFailureScreen: copy, accountVerificationScreen } = getCopy();
  const navigation = useFsNavigation();
  const goHome = () => navigateTo(navigation, REFRESHED_HOME);
  useBackHandler(goHome);

  // The reason is also a key into the copy, so a new one needs a title and a text there.
  const reason = reasonOf(flow);
  const canRetry = reason === 'unreadable';
  const retry = () => navigation.navigate('photoVerificationMethods', { accountType, subAccountType });
  return (
    <OutcomeScreen
      tone="failure"
      headerTitle={accountVerificationScreen.headerTitle}
      title={copy[reason].title}
      message={copy[reason].text}
      onClose={goHome}
      primary={
        canRetry ? { label: copy.tryAgain, onPress: retry } : { label: copy.returnHome, onPress: goHome }
      }
      secondary={
        canRetry ? undefined : { label: copy.contactSupport, onPress: () => navigation.navigate('Chatbot') }
      }
    >
      {canRetry && <DocumentationList />}
    </OutcomeScreen>
  );
}
