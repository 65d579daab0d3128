/*
 * Fills the two tabs of the everyday account card: one with the balance, the card and expected
 * deposits, the other with the banking numbers. Both tabs read the account through selectors and
 * take no props, so a reloaded account reaches them without help from the parent. Which tab is
 * open is left to the tabbed card and the props passed through to it.
 */
import { Box, Text, useSkeleton, VStack } from '@/vq-design-system/src';
import { useAccounts, useEverydayAccount } from '../../accounts/accountSelectors';
import { useActivatedCard } from '../../accounts/cardSelectors';
import { AccountType } from '../../api/table/banking/accounts';
import { CardFront } from '../../cards/components/CardFront';
import { CardImage } from '../../cards/components/CardImage';
import { Line } from '../../components/controls/Line';
import { getCopy, getLanguage, interpolate } from '../../copy/copy';
import { formatBalance } from '../../format/cents';
import { formatDate } from '../../format/dates';
import { DetailItem } from '../components/DetailItem';
import { type AccountTab, TabbedAccountCard } from '../components/TabbedAccountCard';

function Overview() {
  const { isLoading } = useAccounts();
  const account = useEverydayAccount();
  const card = useActivatedCard(AccountType.deposit);
  // Amounts are in cents, so 125000 appears as $1,250.00. A missing account counts as 0, which
  // gives the formatter a number in any case.
  const { data, SkeletonArea, connector } = useSkeleton({
    realData: account?.balances.available.valueCents ?? 0,
    placeHolderData: 0,
    isLoadingPredicate: () => isLoading,
  });
  // The label opts out of the skeleton, as its text is known before the account is. Expected
  // deposits get one line each and are keyed by their position; without a list nothing is drawn.
  return (
    <SkeletonArea connect={connector}>
      <VStack alignItems="center" space="1">
        <Text variant="bodyS" color="secondary_1" disableSkeleton>
          {getCopy().everydayAccount.availableBalance}
        </Text>
        <Text variant="display" testID="everyday-balance">
          {formatBalance(data)}
        </Text>
        <Box width={220} mt="3" mb="2">
          <CardFront product="everyday" isFrozen={card?.isFrozen} />
        </Box>
        {account?.expectedDeposits?.map(({ amount, expectedAt }, index) => (
          <Text key={index} variant="bodyS" color="secondary_1" textAlign="center">
            {interpolate(getCopy().everydayAccount.expectedDeposit, {
              amount: formatBalance(amount.valueCents),
              day: formatDate(expectedAt, getLanguage()),
            })}
          </Text>
        ))}
      </VStack>
    </SkeletonArea>
  );
}

/**
 * The numbers are undefined while there is no account, and the rows are still laid out with their
 * headlines. The last row has a fixed text and a target screen in place of a value from the
 * account.
 */
function Details() {
  const account = useEverydayAccount();
  const copy = getCopy().everydayAccount;
  return (
    <Box mb="-2">
      <Box width={220} alignSelf="center" mb="3">
        <CardImage accountType={AccountType.deposit} />
      </Box>
      <DetailItem headline={copy.accountNumber} text={account?.accountNumber} />
      <Line marginY="0" />
      <DetailItem headline={copy.institutionNumber} text={account?.institutionNumber} />
      <Line marginY="0" />
      <DetailItem headline={copy.transitNumber} text={account?.transitNumber} />
      <Line marginY="0" />
      <DetailItem headline={copy.voidCheque} text={copy.viewVoidCheque} to="DirectDepositSetUpScreen" />
    </Box>
  );
}

/**
 * Both tabs are handed over as elements, and the tabbed card decides what to do with them. The tab
 * props are optional and pass through unchanged.
 */
export const CashAccountAccountCard = (props: {
  tabIndex?: AccountTab;
  onTabChange?: (tab: AccountTab) => void;
}) => <TabbedAccountCard {...props} overview={<Overview />} details={<Details />} />;
