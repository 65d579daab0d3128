/*
 * Prepares the entries of the agreement lists and handles the taps on them. The statuses belong to
 * the parent and change through `setStatus`, while the open row is remembered here. Entries,
 * statuses and the open place share one index, so their order must agree.
 */
import { useState } from 'react';
import { getCopy, type Language } from '../../copy/copy';
import { financialSiteUrl } from '../../links/webSites';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { getAgreementNames, ListDataStatus, setAccepted } from '../model/agreements';
import { getAgreementText } from './texts/agreementTexts';

export interface AgreementGroupProps {
  status: readonly ListDataStatus[];
  setStatus: (status: ListDataStatus[]) => void;
  termsAndPrivacyLanguage: Language;
  isQuebecUserSelected: boolean;
  isDepositAgreementScreen: boolean;
}

export function useAgreementsGroup({
  status,
  setStatus,
  termsAndPrivacyLanguage: language,
  isQuebecUserSelected,
}: AgreementGroupProps) {
  const navigation = useFsNavigation();
  // One is open at a time.
  const [openPlace, setOpenPlace] = useState<number | undefined>(0);

  const getEntries = (isDepositList: boolean) =>
    getAgreementNames(isDepositList).map((name) => ({
      ...getCopy(language).signUpStepAgreements[name],
      body: getAgreementText(name, { language, isQuebecResident: isQuebecUserSelected, isDepositList }),
      testId: name,
    }));

  // Taps on a disabled row are ignored. Closing a row leaves none open.
  const handleToggleExpanded = (isExpanded: boolean, index: number) => {
    if (status[index] !== ListDataStatus.disabled) setOpenPlace(isExpanded ? index : undefined);
  };

  const handleCheckbox = (isChecked: boolean, index: number) => {
    const changed = setAccepted(status, index, isChecked);
    setStatus(changed);
    // Moves on to the first agreement that is now active. If there is none, `indexOf` gives -1,
    // which matches no row, so all of them close.
    setOpenPlace(changed.indexOf(ListDataStatus.active));
  };

  return {
    creditAgreements: getEntries(false),
    depositAgreements: getEntries(true),
    isExpanded: status.map((_, index) => index === openPlace),
    handleToggleExpanded,
    handleCheckbox,
    // A path such as /terms goes through `financialSiteUrl`, while other links open unchanged.
    handleLinkPress: (link: string, title: string) =>
      navigation.navigate('inAppBrowser', {
        url: link.startsWith('/') ? financialSiteUrl(link) : link,
        title,
      }),
  };
}
