import { useRef, useState } from 'react';
import { Linking, type ScrollViewInstance } from 'react-native';
import noop from '@/core/utils/noop';
import { useCustomerContext } from '../accounts/useFetchCustomer';
import { logFsFailure } from '../analytics/logFsFailure';
import { accepted } from '../api/answers';
import { getAgreement } from '../api/customer/agreement';
import { AgreementType } from '../api/table/customer/agreement';
import { useScrollToEnd } from '../bank-link/useScrollToEnd';
import { useToast } from '../components/controls/useToast';
import { ExitConfirmationVariant } from '../components/screen/exitConfirmationVariant';
import { useExitConfirmationSheet } from '../components/screen/useExitConfirmationSheet';
import { getCopy, getLanguage, Language } from '../copy/copy';
import { useFsNavigation } from '../navigation/useFsNavigation';

/** In the order of their tabs. */
const DOCUMENT_LANGUAGES = [Language.En, Language.Fr];

async function openDocument(type: AgreementType, wanted: Language) {
  const { list } = await accepted(getAgreement(type));
  const document = list.find(({ language }) => language.toLowerCase() === wanted);
  if (!document) throw new Error(`There is no ${type} in "${wanted}"`);
  await Linking.openURL(document.agreementUrl);
}

export function useDepositApprovedScreen() {
  const navigation = useFsNavigation();
  const toast = useToast();
  const { customer } = useCustomerContext();
  const [selectedTabIndex, switchSelectedLang] = useState(DOCUMENT_LANGUAGES.indexOf(getLanguage()));
  const [isAcceptLoading, setIsAcceptLoading] = useState(false);
  const scrollRef = useRef<ScrollViewInstance>(null);
  const { hasScrolledToEnd, ...scrolling } = useScrollToEnd();
  const { title, exitLabel } = getCopy().ExitModal.declineDepositVariant;
  const declineSheet = useExitConfirmationSheet({
    variant: ExitConfirmationVariant.DeclineDeposit,
    title,
    exitLabel,
    maxHeight: 410,
    onExit: () => navigation.navigate('home'),
  });

  const open = (type: AgreementType) =>
    openDocument(type, DOCUMENT_LANGUAGES[selectedTabIndex]).catch((error: unknown) => {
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
    onScrollToBottomPress: () => scrollRef.current?.scrollToEnd({ animated: true }),
    onDeclinePress: declineSheet.open,
    // The back end has no call for accepting: an approved account is open already.
    onAcceptPress: noop,
    isAcceptLoading,
    setIsAcceptLoading,
    onChatbotPress: () => navigation.navigate('Chatbot'),
  };
}
