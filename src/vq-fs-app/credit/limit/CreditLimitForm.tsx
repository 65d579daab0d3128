/*
 * Lets a guest pick a secured card's limit and the bank account that pays for it, then opens the
 * review sheet. useCreditLimitData supplies the present limit, the linked accounts and the
 * selection, and the presence of an accountId tells an increase from a first deposit. The amount
 * lives here and goes through LimitStepper. The doubt about an earlier try lives here as well,
 * because it must outlast the sheet that discovers it: the sheet reports it through setIsInDoubt,
 * and the form then locks the amount and the account.
 */
import { type ReactNode, useState } from 'react';
import { Keyboard } from 'react-native';
import { Box, Icons, Pressable, VStack } from '@/vq-design-system/src';
import { FundsTokenStatus } from '../../api/table/banking/bankLink';
import { ExternalAccountDisplay } from '../../bank-link/components/ExternalAccountDisplay';
import { ExternalAccountSheetBody } from '../../bank-link/components/ExternalAccountSheetBody';
import { ListRow } from '../../components/content/ListRow';
import { Bar, Placeholder } from '../../components/content/placeholders';
import { Section } from '../../components/content/Section';
import { Footer } from '../../components/onboarding/Footer';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import { WarningBanner } from '../../funding/components/WarningBanner';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSheet } from '../../sheets/sheetContext';
import { LIMIT_STEP, stepLimit, validateInput } from '../model/creditLimit';
import { LimitStepper } from './LimitStepper';
import { useCreditLimitData } from './useCreditLimitData';
import { useCreditLimitIncreaseReviewSheet } from './useCreditLimitIncreaseReviewSheet';

/**
 * In whole dollars, and used just as the starting amount when there is no credit account yet.
 */
const SUGGESTED_FIRST_LIMIT = 500;

interface FundingAccountRowProps {
  data: ReturnType<typeof useCreditLimitData>;
  isDisabled: boolean;
}

/**
 * The checks run in a fixed order: failure, loading, a link still pending, no account, and last
 * the selected account. Each branch relies on the ones before it having returned.
 */
function FundingAccountRow({ data, isDisabled }: FundingAccountRowProps) {
  const navigation = useFsNavigation();
  const { openSheet, closeSheet } = useSheet();
  const copy = getCopy().CreditLimitIncreaseRequest;
  const { linkedAccounts, fundToken, selectedExternalAccount: selected } = data;
  const isCreditLimitIncrease = data.accountId !== undefined;
  // The linking screens receive this route so that they can return to whichever of the two screens
  // holds the form.
  const routeBack = isCreditLimitIncrease ? 'creditLimitIncreaseRequest' : 'creditLimitFunding';

  if (data.hasFailed)
    return <ListRow icon="Error" title={copy.loadFailed} subtitle={copy.tryAgain} onPress={data.reload} />;
  // A missing token counts as loading, because the branches below need its token and status.
  if (data.isLoading || !fundToken) {
    return (
      <Placeholder>
        <Box height={56} justifyContent="center">
          <Bar width="60%" />
        </Box>
      </Placeholder>
    );
  }
  const { token, status } = fundToken;

  // This comes before the look at the accounts, so a pending link hides an account that is already
  // linked.
  if (status === FundsTokenStatus.Pending) {
    const wait = () => navigation.navigate('accountLinkLoader', { token, routeBack, loginId: '' });
    return <ListRow icon="Time" title={getCopy().AccountLinkLoaderScreen.pageTitle} onPress={wait} />;
  }
  // Nothing is selected when the list of linked accounts is empty. From here on `selected` is
  // defined, which the sheet and the row below depend on.
  if (!selected) {
    const link = () =>
      navigation.navigate('creditLimitAccountLink', { token, routeBack, isCreditLimitIncrease });
    return <ListRow icon="AddCard" title={copy.linkAccount} onPress={link} />;
  }

  const choose = () =>
    openSheet({
      sheetContent: {
        bodyContent: (
          <ExternalAccountSheetBody
            linkedAccounts={linkedAccounts}
            currentAccountId={selected.externalAccountId}
            fundToken={token}
            fundingAccountSetter={data.selectExternalAccount}
            closeSheet={closeSheet}
            isCreditLimitIncrease={isCreditLimitIncrease}
            routeBack={routeBack}
          />
        ),
      },
      sheetProps: { headerProps: { title: copy.chooseAccount, closeOnX: true } },
    });
  return (
    <Pressable
      accessibilityRole="button"
      disabled={isDisabled}
      onPress={choose}
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      py="3"
    >
      <ExternalAccountDisplay accountData={selected} />
      <Icons.ChevronRight color="secondary_2" />
    </Pressable>
  );
}

interface CreditLimitFormProps {
  header: ReactNode;
  intro: ReactNode;
  cta: string;
}

/** The screen on which a secured card's limit is chosen: the first one, or a higher one. */
export function CreditLimitForm({ header, intro, cta }: CreditLimitFormProps) {
  const data = useCreditLimitData();
  const { accountId, currentCreditLimit, selectedExternalAccount } = data;
  const { openCreditLimitIncreaseReviewSheet } = useCreditLimitIncreaseReviewSheet();
  // The first step above the present limit. It is the starting amount for an increase and the
  // floor for the minus button.
  const lowest = stepLimit(currentCreditLimit, 1, LIMIT_STEP);
  // `useState` reads this starting value on the first render only, so later changes to the account
  // don't move the amount.
  const [amount, setAmount] = useState<number | undefined>(accountId ? lowest : SUGGESTED_FIRST_LIMIT);
  // If the outcome is unknown, the same deposit can be sent again but not changed.
  const [isInDoubt, setIsInDoubt] = useState(false);
  // An empty string means that the amount is valid.
  const error = validateInput(amount, currentCreditLimit);
  // The deposit is the new limit minus the present one, so the amount must be higher or there
  // would be nothing to transfer. An emptied field is undefined and blocks the review too.
  const canReview =
    selectedExternalAccount &&
    !data.isLoading &&
    amount !== undefined &&
    amount > currentCreditLimit &&
    !error;

  // The guard also narrows the types: past it, both the amount and the account are known to be
  // defined.
  const review = () => {
    if (!canReview) return;
    Keyboard.dismiss();
    // The sheet gets the values as they are at this press. The setter is what lets it change the
    // form's state afterwards.
    openCreditLimitIncreaseReviewSheet({
      accountId,
      currentCreditLimit,
      newCreditLimit: amount,
      selectedExternalAccount,
      isInDoubt,
      setIsInDoubt,
    });
  };

  return (
    <Screen header={header} footer={<Footer label={cta} disabled={!canReview} onPress={review} />}>
      <VStack space="4.5">
        {isInDoubt && (
          <WarningBanner type="error">{getCopy().creditLimitIncreaseReviewSheet.unknown}</WarningBanner>
        )}
        {intro}
        <LimitStepper
          amount={amount}
          lowest={lowest}
          error={error}
          isDisabled={isInDoubt}
          onChange={setAmount}
        />
        <Section title={getCopy().CreditLimitIncreaseRequest.fundFrom}>
          <FundingAccountRow data={data} isDisabled={isInDoubt} />
        </Section>
      </VStack>
    </Screen>
  );
}
