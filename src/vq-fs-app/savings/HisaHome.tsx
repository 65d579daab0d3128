/*
 * Lays out a savings account: a card with an overview and a details tab, two tiles for moving
 * money, the interest earned with its rate, and an empty transaction history. The figures are the
 * constants in `SAMPLE`, while the skeleton over the balance follows the loading of the guest's
 * real accounts. Amounts and percentages are formatted for the current language at each render.
 */
import { Badge, Box, Card, HStack, IconTile, Text, useSkeleton, VStack } from '@/vq-design-system/src';
import { useAccounts } from '../accounts/accountSelectors';
import { cad } from '../api/table/banking/accounts';
import { Line } from '../components/controls/Line';
import { BaseScreen } from '../components/screen/BaseScreen';
import { getCopy, getLanguage } from '../copy/copy';
import { NoTransactionHistory } from '../credit/transactions/NoTransactionHistory';
import { DetailItem } from '../everyday/components/DetailItem';
import { type AccountTab, TabbedAccountCard } from '../everyday/components/TabbedAccountCard';
import { formatAccountNumber, formatBalance, formatPercent } from '../format/money';
import { useFsNavigation } from '../navigation/useFsNavigation';

/** No savings account can be opened yet, and nothing leads to this screen: it shows what one would look like. */
const SAMPLE = {
  balance: cad(50248),
  interestEarned: cad(3067),
  rate: 4,
  accountNumber: '0000123456789012',
  institutionNumber: '000',
  transitNumber: '00000',
};

/**
 * Shows the balance, which is held in cents: 50248 reads as 502,48 $ in French.
 */
function Overview() {
  const { isLoading } = useAccounts();
  const { data, SkeletonArea, connector } = useSkeleton({
    realData: SAMPLE.balance,
    placeHolderData: cad(0),
    // Ignores the data it could look at, because the sample balance is there from the start. Only
    // the accounts' loading counts.
    isLoadingPredicate: () => isLoading,
  });
  return (
    <SkeletonArea connect={connector}>
      <Text variant="display" alignSelf="center" my="4">
        {formatBalance(data, getLanguage())}
      </Text>
    </SkeletonArea>
  );
}

/**
 * Borrows the labels of the everyday account. The account number is grouped by fours, from
 * 0000123456789012 to 0000 1234 5678 9012, while the other two numbers appear as they are. All
 * three are strings, since a number would lose its leading zeros.
 */
function Details() {
  const copy = getCopy().everydayAccount;
  return (
    <Box my="-2">
      <DetailItem headline={copy.accountNumber} text={formatAccountNumber(SAMPLE.accountNumber)} />
      <Line marginY="0" />
      <DetailItem headline={copy.institutionNumber} text={SAMPLE.institutionNumber} />
      <Line marginY="0" />
      <DetailItem headline={copy.transitNumber} text={SAMPLE.transitNumber} />
    </Box>
  );
}

/**
 * `HisaHome` passes no `tabIndex`, which leaves the starting tab to `TabbedAccountCard`.
 */
const HisaCard = ({ tabIndex }: { tabIndex?: AccountTab }) => (
  <TabbedAccountCard tabIndex={tabIndex} overview={<Overview />} details={<Details />} />
);

/**
 * Back leads to `home` by name, whatever screen came before. The whole `HisaScreen` section of the
 * copy is handed on to `NoTransactionHistory`, so a key that looks unused here may be read there.
 */
export function HisaHome() {
  const navigation = useFsNavigation();
  const copy = getCopy().HisaScreen;
  return (
    <BaseScreen
      variant="standard"
      title={copy.screenTitle}
      rightSlotDefaultClose={false}
      bodyBackgroundColor="base.donutLight"
      paddingX="0"
      onBackPressed={() => navigation.navigate('home')}
    >
      <VStack p="4" space="4">
        <HisaCard />
        <HStack space="2" alignItems="flex-start">
          <IconTile name="AddFunds" label={copy.addFunds} />
          <IconTile name="WithdrawFunds" label={copy.withdraw} />
          <Card p="3" rowGap="1" _container={{ flex: 1 }}>
            <Text variant="labelXs">{copy.interestEarned}</Text>
            <HStack alignItems="center" columnGap="2" flexWrap="wrap">
              <Text variant="headingL" maxFontSizeMultiplier={1.1}>
                {formatBalance(SAMPLE.interestEarned, getLanguage())}
              </Text>
              <Badge size="large" backgroundColor="success">
                {formatPercent(SAMPLE.rate, getLanguage())}
              </Badge>
            </HStack>
          </Card>
        </HStack>
      </VStack>
      <NoTransactionHistory copy={copy} />
    </BaseScreen>
  );
}
