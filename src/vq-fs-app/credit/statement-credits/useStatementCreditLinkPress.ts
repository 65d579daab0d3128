/*
 * Supplies the handlers behind the help and terms links, shared by the steps of the sheet and the
 * FAQ screen. Each handler closes the sheet before it navigates, so that the sheet doesn't stay
 * over the screen it opens.
 */
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { useLogger } from '../../analytics/useLogger';
import { getCopy, getLanguage, Language } from '../../copy/copy';
import { financialSiteUrl } from '../../links/webSites';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSheet } from '../../sheets/sheetContext';

export function useStatementCreditLinkPress() {
  const navigation = useFsNavigation();
  const { closeSheet } = useSheet();
  const { loggerEvent } = useLogger();

  // Kept apart from the link's handler so that the help icon of the amount step can open the same
  // screen without logging a press on the link.
  const onViewStatementCreditFAQ = () => {
    closeSheet();
    navigation.navigate('statementCreditFAQ');
  };

  const onPressHowDoesItWork = () => {
    loggerEvent('element_clicked', {
      legacyEventTagName: EventAnalyticsTagNames.StatementCreditAvailablePointsRedeemHow,
      element_name: 'how_does_it_work',
      element: 'link',
      element_action: 'submit',
    });
    onViewStatementCreditFAQ();
  };

  const onPressTermsConditions = () => {
    closeSheet();
    // French opens statement_credit_offer_terms_FR.pdf; any other language opens the file without
    // the ending.
    const ending = getLanguage() === Language.Fr ? '_FR' : '';
    navigation.navigate('pdfDisplayScreen', {
      url: financialSiteUrl(`/public/pdf/statement_credit_offer_terms${ending}.pdf`),
      title: getCopy().statementCredits.statementCreditOfferTerms,
      shareable: true,
    });
  };

  return { onViewStatementCreditFAQ, onPressHowDoesItWork, onPressTermsConditions };
}
