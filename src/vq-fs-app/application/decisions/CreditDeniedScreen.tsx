/*
 * Tells the applicant that the credit application was refused, and offers the reasons in a sheet
 * on request. The main button, the close button and the back handler all run the same function, so
 * the drop-off event is logged whichever way the applicant leaves.
 */
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { useAnalytics } from '../../analytics/useAnalytics';
import { LinkButton } from '../../components/controls/LinkButton';
import { OutcomeScreen } from '../../components/screen/OutcomeScreen';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { navigateTo, useFsNavigation } from '../../navigation/useFsNavigation';
import { useSheet } from '../../sheets/sheetContext';
import { REFRESHED_HOME } from '../model/stepTargets';
import { CreditDeniedInfo } from './CreditDeniedInfo';

export function CreditDeniedScreen() {
  const copy = getCopy().creditDeniedScreen;
  const navigation = useFsNavigation();
  const { logEvent } = useAnalytics();
  const { openSheet } = useSheet();

  // A new way out has to go through here as well, or its departures would be missing from the
  // analytics.
  const leave = () => {
    logEvent(EventAnalyticsTagNames.CreditCreditCheckDeclinedDropoff);
    navigateTo(navigation, REFRESHED_HOME);
  };
  useBackHandler(leave);
  // Opening the explanation doesn't count as leaving: it logs no drop-off event and doesn't
  // navigate.
  const explain = () =>
    openSheet({
      sheetContent: { bodyContent: <CreditDeniedInfo /> },
      sheetProps: { headerProps: { title: copy.creditDeniedInfo, closeOnX: true } },
    });

  return (
    <OutcomeScreen
      tone="neutral"
      headerTitle={copy.headerTitle}
      title={copy.sorryApplicationText}
      message={copy.notApprovedText}
      primary={{ label: copy.returnCTAButton, onPress: leave }}
      onClose={leave}
    >
      <LinkButton isCentred label={copy.notApprovedLinkText} onPress={explain} />
    </OutcomeScreen>
  );
}
