/*
 * Draws the accounts on the home screen as pressable cards, under one heading. The list comes from
 * the account selector. Each card takes its icon, wording, logged element name and route from the
 * account's type, and its balance is formatted in the current language. The balance goes through
 * the ticker as finished text, so the ticker animates a string and knows nothing of amounts.
 */
import type { TextStyle } from 'react-native';
import { typeScale } from '@/brand/typography';
import { HStack, Icons, PaymentIcons, Pressable, Text, VStack } from '@/vq-design-system/src';
import { useAccountCards } from '../../accounts/accountSelectors';
import { useLogger } from '../../analytics/useLogger';
import { type Account, AccountType } from '../../api/table/banking/accounts';
import { Section } from '../../components/content/Section';
import { getTestID } from '../../components/getTestID';
import { getCopy, getLanguage } from '../../copy/copy';
import { formatBalance } from '../../format/money';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { BalanceTicker } from './BalanceTicker';

const TICK_MS = 1500;
/**
 * Tabular figures share one width, so the text doesn't shift sideways when one digit replaces
 * another.
 */
const BALANCE: TextStyle = { ...typeScale.headingMd, fontVariant: ['tabular-nums'] };
const UNDER_NAME = { marginTop: 20 };

/**
 * A type other than credit or deposit gets no icon, and the row's heading then starts at the left
 * edge.
 */
export function AccountCardIcon({ accountType }: { accountType: AccountType }) {
  if (accountType === AccountType.credit)
    return <PaymentIcons.KelmsCreditCard testID={getTestID('Credit Card Icon')} />;
  if (accountType !== AccountType.deposit) return null;
  return <PaymentIcons.KelmsEverydayAccount testID={getTestID('Everyday Account Icon')} />;
}

export function AccountCard({ account }: { account: Account }) {
  const navigation = useFsNavigation();
  const { loggerEvent } = useLogger();
  const copy = getCopy().homeScreen;
  // This one flag picks the heading, the logged name and the route, so they can't disagree.
  // Whatever isn't credit takes the everyday branch.
  const isCredit = account.type === AccountType.credit;
  const open = () => {
    // home.test.tsx expects this event to carry the path of the home screen, which is the one
    // being left.
    loggerEvent('element_clicked', {
      element: 'widget',
      element_name: isCredit ? 'fs_prodselection_credit' : 'fs_prodselection_everyday',
    });
    if (isCredit) navigation.navigate('creditAccount');
    else navigation.navigate('cashAccount');
  };
  return (
    <Pressable py="20" accessibilityRole="button" _pressed={{ opacity: 0.7 }} onPress={open}>
      <HStack space="3" alignItems="center">
        <AccountCardIcon accountType={account.type} />
        <Text variant="labelMd" flex={1}>
          {isCredit ? copy.kelmHeading : copy.depositHeading}
        </Text>
        <Icons.ChevronRight color="secondary_2" />
      </HStack>
      <BalanceTicker duration={TICK_MS} textStyle={BALANCE} containerStyle={UNDER_NAME}>
        {formatBalance(account.balance, getLanguage())}
      </BalanceTicker>
    </Pressable>
  );
}

export function AccountCards() {
  const { accounts } = useAccountCards();
  // Leaves out the heading along with the cards. That happens when a suspended everyday account is
  // the only one.
  if (accounts.length === 0) return null;
  return (
    <VStack space="3">
      <Text variant="headingMd" accessibilityRole="header" testID={getTestID('account-card-title')}>
        {getCopy().homeScreen.myAccounts}
      </Text>
      <Section>
        {accounts.map((account) => (
          <AccountCard key={account.id} account={account} />
        ))}
      </Section>
    </VStack>
  );
}
