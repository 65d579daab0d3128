/*
 * Shows the deposit for review in a bottom sheet and sends it. The hook opens the sheet with the
 * values the form passes. Confirming posts the debit consent, then the deposit, and on success
 * closes the sheet and replaces the form with a pending screen. A failure keeps the sheet open for
 * another try. If the outcome is unknown, the doubt is noted both in the sheet and in the form,
 * since the form must lock its inputs even after the sheet has closed.
 */
import { useRef, useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { Text, VStack } from '@/vq-design-system/src';
import { useCustomerContext } from '../../accounts/useFetchCustomer';
import { logFsFailure } from '../../analytics/logFsFailure';
import { accepted } from '../../api/answers';
import { postSecurityDeposit } from '../../api/banking/bankLink';
import { postConsent } from '../../api/customer/consent';
import { OutcomeUnknownError } from '../../api/sendOnce';
import { SubAccountType } from '../../api/table/banking/accounts';
import type { ExternalAccount } from '../../api/table/banking/bankLink';
import { useSendOnce } from '../../api/useSendOnce';
import { Consents, SecuredFundingAttemptStatus } from '../../application/model/applicationEnums';
import { ExternalAccountDisplay } from '../../bank-link/components/ExternalAccountDisplay';
import { CTAButton } from '../../components/controls/CTAButton';
import { Line } from '../../components/controls/Line';
import { PressableIcon } from '../../components/controls/PressableIcon';
import { TextLink } from '../../components/controls/TextLink';
import { useToast } from '../../components/controls/useToast';
import { getCopy, getLanguage, interpolate, Language } from '../../copy/copy';
import { convertDollarsToCents } from '../../format/money';
import { WarningBanner } from '../../funding/components/WarningBanner';
import { partnerBankUrl } from '../../links/webSites';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSheet, useSheetHold } from '../../sheets/sheetContext';
import { DetailItem } from '../components/DetailItem';
import { formatDollars } from '../model/amountTexts';

interface Review {
  /** Absent for an applicant's first deposit. */
  accountId?: string;
  /** Both in dollars. */
  currentCreditLimit: number;
  /**
   * The whole new limit, not the sum to be paid.
   */
  newCreditLimit: number;
  selectedExternalAccount: ExternalAccount;
  /** Nobody knows whether an earlier try has moved the deposit. */
  isInDoubt: boolean;
  setIsInDoubt: (isInDoubt: boolean) => void;
}

export function CreditLimitIncreaseReviewSheetBody({
  accountId,
  currentCreditLimit,
  newCreditLimit,
  selectedExternalAccount,
  isInDoubt,
  setIsInDoubt,
}: Review) {
  const navigation = useFsNavigation();
  const copy = getCopy().creditLimitIncreaseReviewSheet;
  const { customer } = useCustomerContext();
  const { closeSheet } = useSheet();
  const toast = useToast();
  const sendOnce = useSendOnce();
  // From 500 to 750 the guest pays $250, yet the request carries the new limit of 75,000 cents.
  // For a first deposit the present limit is 0, so both are the same.
  const amount = formatDollars(newCreditLimit - currentCreditLimit);

  // Also counts for a later try that fails before the deposit is sent.
  const wasInDoubt = useRef(isInDoubt);
  // The ref and the state hold the same fact for different readers. The failure handler runs after
  // awaits, when a state value captured by its closure could be stale, so it reads the ref. The
  // state makes the banner render.
  const [showsDoubt, setShowsDoubt] = useState(isInDoubt);
  function noteDoubt(isUnknown: boolean) {
    wasInDoubt.current = isUnknown;
    setShowsDoubt(isUnknown);
    setIsInDoubt(isUnknown);
  }

  // The order matters: if the consent fails, the error skips the deposit and leaves any earlier
  // doubt as it was.
  async function transfer() {
    const { externalAccountId } = selectedExternalAccount;
    const deposit = { accountId, externalAccountId, creditLimitCents: convertDollarsToCents(newCreditLimit) };
    await accepted(
      postConsent({
        consents: [{ name: Consents.PRE_AUTHORIZED_DEBIT_AGREEMENT, type: 'EXPLICIT', action: 'GRANT' }],
      }),
    );
    // `sendOnce` supplies the request id that goes out with the deposit.
    await sendOnce(deposit, (requestId) => postSecurityDeposit(deposit, requestId)).catch(
      (error: unknown) => {
        // Any other error means that the outcome is known, so it clears an earlier doubt and
        // unlocks the form.
        noteDoubt(error instanceof OutcomeUnknownError);
        // Thrown again so that the lines below, which belong to success, are skipped and the
        // handler in `confirm` can log and report it.
        throw error;
      },
    );
    closeSheet();
    // An increase has its own pending screen and needs no params. `replace` takes the form off the
    // stack, so going back doesn't return to it.
    if (accountId) return navigation.replace('CreditLimitIncreasePending');
    navigation.replace('creditFundsPending', {
      creditApplicationFundingStatus: SecuredFundingAttemptStatus.InProgress,
      subAccountType: SubAccountType.Secured,
    });
  }

  // The error is handled inside the action, so a failed transfer doesn't reject out of the
  // button's press handler.
  const [confirm, isTransferring] = useBusyAction(() =>
    transfer().catch((error: unknown) => {
      logFsFailure('The security deposit failed')(error);
      // Saying that the transfer failed would be wrong while an earlier try may have moved the
      // money. After an unknown outcome, a retry whose consent is refused therefore shows no
      // failure toast. The banner already tells of the doubt, so a toast repeats it just when the
      // guest has moved to another screen.
      if (!wasInDoubt.current) toast.caution({ message: copy.failed });
      else if (!navigation.isFocused()) toast.caution({ message: copy.unknown, duration: 8000 });
    }),
  );

  useSheetHold(isTransferring);

  const openAgreement = () => {
    // Either condition is enough: a Quebec customer gets the French agreement even with the app in
    // English. Before the customer is loaded, the language alone decides.
    const isFrench = customer?.isQuebecUser || getLanguage() === Language.Fr;
    // The sheet closes before the browser opens. Its own state goes with it, but the form passes
    // the doubt in again when the review is reopened.
    closeSheet();
    navigation.navigate('inAppBrowser', {
      url: partnerBankUrl(`${isFrench ? '/fr-CA' : ''}/legal/pre-authorized-debit`),
      title: copy.agreementLink,
    });
  };

  return (
    <VStack space="3">
      {accountId && <DetailItem description={copy.currentLimit} value={formatDollars(currentCreditLimit)} />}
      <DetailItem description={copy.newLimit} value={formatDollars(newCreditLimit)} />
      <DetailItem description={copy.deposit} value={amount} />
      <Line />
      <ExternalAccountDisplay accountData={selectedExternalAccount} />
      <Text variant="bodyS" color="secondary_1">
        {interpolate(copy.authorization, { amount })}{' '}
        <TextLink variant="linkS" onPress={openAgreement}>
          {copy.agreementLink}
        </TextLink>
      </Text>
      {showsDoubt && <WarningBanner type="error">{copy.unknown}</WarningBanner>}
      <CTAButton
        mt="2"
        label={interpolate(copy.cta, { amount })}
        isLoading={isTransferring}
        onPress={() => confirm()}
      />
    </VStack>
  );
}

export function useCreditLimitIncreaseReviewSheet() {
  const { openSheet, closeSheet } = useSheet();
  // The body is created once per opening, with the review's values fixed at that moment. Later
  // changes in the form don't reach an open sheet, which is why the body keeps its own copy of the
  // doubt.
  const openCreditLimitIncreaseReviewSheet = (review: Review) => {
    const { creditLimitIncreaseReviewSheet, CreditLimitFunding } = getCopy();
    openSheet({
      sheetContent: { bodyContent: <CreditLimitIncreaseReviewSheetBody {...review} /> },
      sheetProps: {
        headerProps: {
          title: review.accountId
            ? creditLimitIncreaseReviewSheet.headerTitle
            : CreditLimitFunding.reviewTitle,
          leftSlot: <PressableIcon variant="ArrowLeft" onPress={closeSheet} />,
        },
        footerProps: { _container: { shadow: 'none' } },
      },
    });
  };
  return { openCreditLimitIncreaseReviewSheet };
}
