/*
 * Lets a guest pick a linked bank account, enter an amount and send it as a deposit. The linked
 * accounts and the funds token come from one hook, and sending and its outcome from another; the
 * chosen account and the amount are kept here. Once a deposit has been made, the success view
 * replaces the form. A refusal leaves the form open to changes, while an unknown outcome locks it
 * so that the same transfer can be tried again.
 */
import { useState } from 'react';
import { VStack } from '@/vq-design-system/src';
import { AmountInput } from '../../amount/AmountInput';
import { AccountType, cad, type MonetaryValue } from '../../api/table/banking/accounts';
import type { ExternalAccount } from '../../api/table/banking/bankLink';
import { MAX_BANK_DEPOSIT_CENTS, MIN_DEPOSIT_CENTS } from '../../api/table/banking/funding';
import { useLinkedAccounts } from '../../bank-link/useLinkedAccounts';
import { FailedState } from '../../components/content/FailedState';
import { Footer } from '../../components/onboarding/Footer';
import { Header } from '../../components/onboarding/Header';
import { OutcomeScreen } from '../../components/screen/OutcomeScreen';
import { Screen } from '../../components/screen/Screen';
import { getCopy, getLanguage, interpolate } from '../../copy/copy';
import { formatBalance } from '../../format/money';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { KelmpayAccount } from '../components/KelmpayAccount';
import { Side } from '../components/Outlined';
import { WarningBanner } from '../components/WarningBanner';
import { depositNews, type MadeDeposit } from '../model/depositNews';
import { BankAccountChoice } from './BankAccountChoice';
import { useBankDeposit } from './useBankDeposit';

const min = cad(MIN_DEPOSIT_CENTS);
const max = cad(MAX_BANK_DEPOSIT_CENTS);

const withAmount = (text: string, amount: MonetaryValue) =>
  interpolate(text, { amount: formatBalance(amount, getLanguage()) });

/**
 * Any status other than 'succeeded' gets the title for money that has been sent but has not
 * arrived. Both the button and the close action go home with isRefresh set.
 */
function DepositMade({ amount, made }: { amount: MonetaryValue; made: MadeDeposit }) {
  const navigation = useFsNavigation();
  const copy = getCopy().EftComposeScreen;
  const goHome = () => navigation.navigate('home', { isRefresh: true });
  return (
    <OutcomeScreen
      icon="CircleCheck"
      tone="success"
      title={made.status === 'succeeded' ? copy.arrivedTitle : copy.sentTitle}
      message={depositNews(made, formatBalance(amount, getLanguage()))}
      primary={{ label: copy.done, onPress: goHome }}
      onClose={goHome}
    />
  );
}

/** The account that the guest has picked. After another one has been linked, that one is selected instead. */
function useChosenAccount(linkedAccounts: ExternalAccount[]) {
  const [pick, setPick] = useState<{ account: ExternalAccount; among: number }>();
  // A pick counts while the list is as long as it was when the pick was made. With two accounts,
  // picking the second stores among: 2; once a third is linked, 3 no longer matches and the first
  // entry is used. The list therefore has to put a new account first. An empty list gives
  // undefined. As this is worked out on each render, no effect has to reset the pick.
  const chosen = pick?.among === linkedAccounts.length ? pick.account : linkedAccounts.at(0);
  return [chosen, (account: ExternalAccount) => setPick({ account, among: linkedAccounts.length })] as const;
}

export function EftComposeScreen() {
  const {
    linkedAccounts = [],
    fundToken,
    isLoading,
    hasFailed,
    reload,
  } = useLinkedAccounts(AccountType.deposit);
  const [chosen, choose] = useChosenAccount(linkedAccounts);
  const [amount, setAmount] = useState<MonetaryValue>();
  // Set by the validation in AmountInput, which also checks min and max, so the range is not
  // tested again here.
  const [hasError, setHasError] = useState(false);
  const { send, isSending, outcome } = useBankDeposit();
  const { EftComposeScreen: copy, addFunds, funding } = getCopy();

  // The amount field is disabled during sending, so the amount shown here is still the one that
  // was sent. The 'unknown' outcome has to be ruled out first, because it is a string and not a
  // made deposit.
  if (amount && outcome && outcome !== 'unknown') return <DepositMade amount={amount} made={outcome} />;

  // Decides the button's label as well as part of its state. With a valid 19.99 but no account,
  // the label already names the amount while the button remains disabled.
  const isAllowed = amount !== undefined && !hasError;
  // If the outcome is unknown, the same transfer can be sent again but not changed.
  const isLocked = isSending || outcome === 'unknown';
  // A failed read of the accounts shows the retry view if there is no account to choose; an
  // account already in hand stays usable. After an unknown outcome the button is still enabled
  // with the same account and amount, and each press builds a new deposit object with equal
  // contents.
  return (
    <Screen
      header={<Header title={copy.headerTitle} hideSecondaryHeader hideExitConformationModal />}
      footer={
        <Footer
          label={isAllowed ? withAmount(copy.transfer, amount) : funding.enterAmount}
          disabled={!isAllowed || !chosen}
          loading={isSending}
          onPress={() => amount && chosen && send({ externalAccountId: chosen.externalAccountId, amount })}
        />
      }
    >
      <VStack space="4.5">
        {outcome === 'unknown' && <WarningBanner type="error">{addFunds.unknown}</WarningBanner>}
        <Side heading={addFunds.from}>
          {hasFailed && !chosen ? (
            <FailedState onRetry={reload} />
          ) : (
            <BankAccountChoice
              {...{ linkedAccounts, chosen, isLoading }}
              fundToken={fundToken?.token}
              onChoose={choose}
              isDisabled={isLocked}
            />
          )}
        </Side>
        <Side heading={addFunds.to}>
          <KelmpayAccount variant="compact" />
        </Side>
        <Side heading={funding.amount}>
          <AmountInput
            accessibilityLabel={funding.amount}
            value={amount}
            onChangeValue={setAmount}
            enabled={!isLocked}
            localize
            helperText={withAmount(copy.limits, max)}
            onChangeValidity={setHasError}
            validations={{
              required: true,
              requiredError: funding.enterAmount,
              min,
              max,
              minError: copy.minError,
              maxError: copy.maxError,
            }}
          />
        </Side>
      </VStack>
    </Screen>
  );
}
