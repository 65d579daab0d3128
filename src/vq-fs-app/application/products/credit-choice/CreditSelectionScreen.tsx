/*
 * Lets the applicant choose between the unsecured and the secured card, in that order. A press on
 * a card goes to `useChooseCard`, which creates the application and moves the flow on. The link
 * below the cards opens the comparison sheet, and the disclaimers close the page.
 */
import { VStack } from '@/vq-design-system/src';
import { SubAccountType } from '../../../api/table/banking/accounts';
import { LinkButton } from '../../../components/controls/LinkButton';
import { getCopy } from '../../../copy/copy';
import { StepScreen } from '../../components/StepScreen';
import { CreditSelectionCard } from './CreditSelectionCard';
import { CreditSelectionDisclaimerDetails } from './CreditSelectionDisclaimerDetails';
import { useChooseCard } from './useChooseCard';
import { useCreditCardInfoSheet } from './useCreditCardInfoSheet';

export function CreditSelectionScreen() {
  const copy = getCopy().CreditSelectionScreen;
  // One busy flag covers both cards, so while an application is being created for one of them, the
  // other can't be pressed either.
  const [choose, isBusy] = useChooseCard();
  const { openCreditCardInfoSheet } = useCreditCardInfoSheet();
  return (
    <StepScreen
      title={copy.title}
      header={{ title: copy.headerTitle, hideSecondaryHeader: true, hideExitConformationModal: true }}
    >
      <VStack space="3">
        {[SubAccountType.Unsecured, SubAccountType.Secured].map((cardType) => (
          <CreditSelectionCard
            key={cardType}
            cardType={cardType}
            disabled={isBusy}
            onPress={() => choose(cardType)}
          />
        ))}
        <LinkButton label={copy.whatsTheDifference} onPress={openCreditCardInfoSheet} />
        <CreditSelectionDisclaimerDetails />
      </VStack>
    </StepScreen>
  );
}
