/*
 * Shows a secured card applicant the points to know about setting a credit limit, as a list in a
 * card. The Continue button passes the disclosure step for that product and shows as loading while
 * this runs.
 */
import { useBusyAction } from '@/core/utils/useBusyAction';
import { Card } from '@/vq-design-system/src';
import { AccountType, SubAccountType } from '../../api/table/banking/accounts';
import { ListStylePosition, UnorderedList } from '../../cards/learn-more/UnorderedList';
import { getCopy } from '../../copy/copy';
import { useBackHandler } from '../../navigation/useBackHandler';
import { StepScreen } from '../components/StepScreen';
import { KYCStepsCreditSecured } from '../model/applicationEnums';
import { useStepFlow } from '../steps/useStepFlow';

/**
 * A constant suffices because the step belongs to the secured card alone, so the screen reads no
 * product from the route.
 */
const SECURED_CARD = { accountType: AccountType.credit, subAccountType: SubAccountType.Secured };

export function SetYourCreditLimitDisclosureScreen() {
  // The texts in copy.points also serve as React keys, so two equal points would clash.
  const { setYourCreditLimitDisclosureScreen: copy, Global } = getCopy();
  const { passStep } = useStepFlow();
  const [moveOn, isBusy] = useBusyAction(() =>
    passStep(KYCStepsCreditSecured.setCreditLimitDisclosure, SECURED_CARD),
  );
  useBackHandler();

  return (
    <StepScreen
      accountType={AccountType.credit}
      title={copy.title}
      text={copy.text}
      header={{ hideBackButton: true }}
      action={{ label: Global.Button.Continue, loading: isBusy, onPress: moveOn }}
    >
      <Card p="4">
        <UnorderedList rowGap="4">
          {copy.points.map((point) => (
            <UnorderedList.Item key={point} listStylePosition={ListStylePosition.OUTSIDE}>
              {point}
            </UnorderedList.Item>
          ))}
        </UnorderedList>
      </Card>
    </StepScreen>
  );
}
