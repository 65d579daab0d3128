/*
 * Offers the identity documents as tiles and opens the capture for the chosen one. A press runs
 * `choose`, which asks for the camera first and hands back the rest of the work as a function for
 * the tile to run. That function logs two events and then pushes the loading screen with the
 * document and the product. After a refusal there is no function, since checkCameraPermission has
 * already left for the explanation.
 */
import { DocumentType } from '@/platform/identity-check/identityCheck';
import { VStack } from '@/vq-design-system/src';
import { EventAnalyticsTagNames } from '../../analytics/eventAnalyticsTagNames';
import { useLogger } from '../../analytics/useLogger';
import { SubAccountType } from '../../api/table/banking/accounts';
import { ActionTile } from '../../components/onboarding/ActionTile';
import { useUpdateAction } from '../../components/onboarding/useUpdateAction';
import { getCopy } from '../../copy/copy';
import { useShowIndigenousStatusOnfidoFlag } from '../../flags/flagHooks';
import { useFsNavigation, useFsParams } from '../../navigation/useFsNavigation';
import { StepScreen } from '../components/StepScreen';
import { AcceptedIdList } from './documentLists';
import { useIOSCameraPermissions } from './useIOSCameraPermissions';

/**
 * `action` does three jobs: it goes into the analytics event, is the React key and picks the
 * label. A new row therefore needs a unique `action`, an entry in `labels`, and analytics names
 * for its tag in both the secured and the other form. The constant types let the compiler check
 * these lookups.
 */
const CHOICES = [
  { document: DocumentType.PASSPORT, action: 'passport', tag: 'Passport', icon: 'Passport' },
  {
    document: DocumentType.DRIVING_LICENCE,
    action: 'drivers_license',
    tag: 'DriversLicense',
    icon: 'DriversLicense',
  },
  {
    document: DocumentType.NATIONAL_IDENTITY_CARD,
    action: 'national_id_card',
    tag: 'NationalIDCard',
    icon: 'Account',
  },
  { document: DocumentType.RESIDENCE_PERMIT, action: 'pr_card', tag: 'PRCard', icon: 'PrCard' },
] as const;

type Choice = (typeof CHOICES)[number];

/**
 * For example, the permanent resident card on a secured account gives the legacy key
 * 'SecuredCreditIDVerificationPRCard' and the element name 'securedcredit_id_verification'. On any
 * other account it gives 'CreditIDVerificationPRCard' and 'id_verification'.
 */
function eventOf({ action, tag }: Choice | { action: 'selected'; tag: 'Selected' }, isSecured: boolean) {
  // Both spellings are what the reports expect.
  const securedName = tag === 'PRCard' ? 'securedcredit_id_verification' : 'securedcredit_idverification';
  return {
    legacyEventTagName:
      EventAnalyticsTagNames[`${isSecured ? 'SecuredCredit' : 'Credit'}IDVerification${tag}`],
    element_name: isSecured ? securedName : 'id_verification',
    element: 'dropdown' as const,
    element_action: action,
  };
}

export function PhotoVerificationMethodsScreen() {
  const { accountType, subAccountType } = useFsParams('photoVerificationMethods');
  const copy = getCopy().photoVerificationMethodsScreen;
  const navigation = useFsNavigation();
  const { loggerEvent } = useLogger();
  const { checkCameraPermission } = useIOSCameraPermissions();
  const { actionLockRef } = useUpdateAction();
  // The flag changes only the wording. A status card goes through the same tile, so the capture
  // still gets NATIONAL_IDENTITY_CARD and the analytics stay the same.
  const takesStatusCard = useShowIndigenousStatusOnfidoFlag();
  const labels = {
    passport: copy.passport,
    drivers_license: copy.driversLicense,
    national_id_card: takesStatusCard ? copy.nationalIdOrStatusCard : copy.nationalIdCard,
    pr_card: copy.prCard,
  };

  async function choose(choice: Choice) {
    // Returns before the logging, so a refused camera leaves no click events.
    if (!(await checkCameraPermission())) return undefined;
    return () => {
      const isSecured = subAccountType === SubAccountType.Secured;
      // Each choice logs a general 'selected' event first, then the one that names the document.
      loggerEvent('element_clicked', eventOf({ action: 'selected', tag: 'Selected' }, isSecured));
      loggerEvent('element_clicked', eventOf(choice, isSecured));
      // An earlier attempt's screen may still be in the stack, and wouldn't start again.
      navigation.push('onfidoLoadingScreen', { document: choice.document, accountType, subAccountType });
    };
  }

  return (
    <StepScreen accountType={accountType} title={copy.title} text={copy.text}>
      <VStack space="3">
        {CHOICES.map((choice) => (
          <ActionTile
            key={choice.action}
            ref={actionLockRef}
            icon={choice.icon}
            label={labels[choice.action]}
            onPress={() => choose(choice)}
          />
        ))}
      </VStack>
      <AcceptedIdList />
    </StepScreen>
  );
}
