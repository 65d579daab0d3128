/*
 * Supplies the deposit approval screen with its texts, state and handlers. Accepting resumes the
 * application's step flow, declining goes through a confirmation sheet, and the document links
 * look up an address in the chosen tab's language before opening it. The language of the text and
 * that of the PDFs are chosen separately.
 */
import { useRef, useState } from 'react';
import { Linking, type ScrollViewInstance } from 'react-native';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { useAccount, useAccounts } from '../accounts/accountSelectors';
import { useCustomerContext } from '../accounts/useFetchCustomer';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getAgreement } from '../api/customer/agreement';
import { AccountType } from '../api/table/banking/accounts';
import { AgreementType } from '../api/table/customer/agreement';
import { useStepFlow } from '../application/steps/useStepFlow';
import { useScrollToEnd } from '../bank-link/useScrollToEnd';
import { useToast } from '../components/controls/useToast';
import { ExitConfirmationVariant } from '../components/screen/exitConfirmationVariant';
import { useExitConfirmationSheet } from '../components/screen/useExitConfirmationSheet';
import { getCopy, getLanguage, Language } from '../copy/copy';
import { useFsNavigation } from '../navigation/useFsNavigation';

/** In the order of their tabs. */
const DOCUMENT_LANGUAGES = [Language.En, Language.Fr];

/**
 * The API writes languages in capitals, so `FR` is lowered before it is compared with `fr`. A
 * refused request and a missing language both reject, which lets the caller handle them in one
 * place.
 */
async function findDocument(type: AgreementType, wanted: Language) {
  const { list } = await accepted(getAgreement(type));
  const document = list.find(({ language }) => language.toLowerCase() === wanted);
  if (!document) throw new Error(`There is no ${type} in "${wanted}"`);
  return document.agreementUrl;
}

export function useDepositApprovedScreen() {
  const navigation = useFsNavigation();
  const toast = useToast();
  const { customer } = useCustomerContext();
  // The app's language only picks the first tab, 0 for English or 1 for French. A later change of
  // language doesn't move it.
  const [selectedTabIndex, switchSelectedLang] = useState(DOCUMENT_LANGUAGES.indexOf(getLanguage()));
  const { resume } = useStepFlow();
  const [moveOn, isAcceptLoading] = useBusyAction(() => resume({ accountType: AccountType.deposit }));
  // An empty list counts as known, undefined doesn't. Without this check, declining would be
  // offered during loading to a customer who already has the account.
  const areAccountsKnown = useAccounts().accounts !== undefined;
  const hasAccount = useAccount(AccountType.deposit) !== undefined;
  const scrollRef = useRef<ScrollViewInstance>(null);
  // The scroll handler is renamed on its way out; the rest, `scrollEndReached` included, is passed
  // on unchanged.
  const { hasScrolledToEnd, ...scrolling } = useScrollToEnd();
  const { title, exitLabel } = getCopy().ExitModal.declineDepositVariant;
  const declineSheet = useExitConfirmationSheet({
    variant: ExitConfirmationVariant.DeclineDeposit,
    title,
    exitLabel,
    maxHeight: 410,
    onExit: () => navigation.navigate('home'),
  });

  // Uses the tab selected at the time of the press. If the guest has left the screen by the time
  // the address arrives, nothing opens. The catch covers the request, a missing language and
  // `openURL` itself, so the guest gets the same message for each.
  const open = (type: AgreementType) =>
    findDocument(type, DOCUMENT_LANGUAGES[selectedTabIndex])
      .then((address) => (navigation.isFocused() ? Linking.openURL(address) : undefined))
      .catch((error: unknown) => {
        logFsFailure('Unable to open the agreement')(error);
        toast.caution({ message: getCopy().documentsScreen.failed });
      });

  return {
    copyAgreementLang: getCopy(customer?.isQuebecUser ? Language.Fr : getLanguage()).depositApprovedScreen,
    selectedTabIndex,
    switchSelectedLang,
    openDepositAccountAgreement: () => open(AgreementType.DepositAccountAgrement),
    openDepositAccountDisclosure: () => open(AgreementType.DepositAccountDisclosure),
    scrollRef,
    ...scrolling,
    hasScrollToEnd: hasScrolledToEnd,
    // Does nothing while the scroll view isn't mounted.
    onScrollToBottomPress: () => scrollRef.current?.scrollToEnd({ animated: true }),
    onDeclinePress: declineSheet.open,
    /** An account that exists can’t be declined any more. */
    canDecline: areAccountsKnown && !hasAccount,
    /** The back end has no call for accepting. The next step of the application is what opens the account. */
    onAcceptPress: moveOn,
    isAcceptLoading,
    onChatbotPress: () => navigation.navigate('Chatbot'),
  };
}
