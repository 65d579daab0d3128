import { useRef, useState } from 'react';
import { Linking, type ScrollViewInstance } from 'react-native';
import noop from '@/core/utils/noop';
import { useCustomerContext } from '@/vq-fs-app/accounts/useFetchCustomer';
import { logFsFailure } from '@/vq-fs-app/analytics/logFsFailure';
import { accepted } from '@/vq-fs-app/api/answers';
import { getAgreement } from '@/vq-fs-app/api/customer/agreement';
import { AgreementType } from '@/vq-fs-app/api/table/customer/agreement';
import { useScrollToEnd } from '@/vq-fs-app/bank-link/useScrollToEnd';
import { ExitConfirmationVariant } from '@/vq-fs-app/components/screen/exitConfirmationVariant';
import { useExitConfirmationSheet } from '@/vq-fs-app/components/screen/useExitConfirmationSheet';
import { getCopy, getLanguage, Language } from '@/vq-fs-app/copy/copy';
import { useFsNavigation } from '@/vq-fs-app/navigation/useFsNavigation';

/** In the order of their tabs. */
const DOCUMENT_LANGUAGES = [Language.En, Language.Fr];

const openDocument = (type: AgreementType, wanted: Language) =>
  accepted(getAgreement(type))
    .then(({ list }) => {
      const document = list.find(({ language }) => language.toLowerCase() === wanted);
      return document && Linking.openURL(document.agreementUrl);
    })
    .catch(logFsFailure('Unable to open the agreement'));

export function useDepositApprovedScreen() {
  const navigation = useFsNavigation();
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
  const documentLanguage = DOCUMENT_LANGUAGES[selectedTabIndex];

  return {
    copyAgreementLang: getCopy(customer?.isQuebecUser ? Language.Fr : getLanguage()).depositApprovedScreen,
    selectedTabIndex,
    switchSelectedLang,
    openDepositAccountAgreement: () => openDocument(AgreementType.DepositAccountAgrement, documentLanguage),
    openDepositAccountDisclosure: () =>
      openDocument(AgreementType.DepositAccountDisclosure, documentLanguage),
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
