/*
 * Shows the guest's own deposit account as an outlined row, either compact or with the masked
 * account number. The account comes from the shared account selectors, and a skeleton built on
 * placeholder data stands in while they load.
 */
import { Box, Icons, PaymentIcons, Text, useSkeleton } from '@/vq-design-system/src';
import { useAccount, useAccounts } from '../../accounts/accountSelectors';
import { type Account, AccountType } from '../../api/table/banking/accounts';
import { getCopy } from '../../copy/copy';
import { accountDetailPlaceholder } from '../../everyday/model/placeholders';
import { formatBalance } from '../../format/cents';
import { Outlined } from './Outlined';

export const KelmpayAccountCardVariant = { compact: 'compact', full: 'full' } as const;

export function KelmpayAccount({ variant }: { variant: keyof typeof KelmpayAccountCardVariant }) {
  const { isLoading } = useAccounts();
  // The type leaves out status, so code below cannot read it from data that may be the
  // placeholder.
  const skeleton = useSkeleton<Omit<Account, 'status'> | undefined>({
    realData: useAccount(AccountType.deposit),
    placeHolderData: accountDetailPlaceholder[0],
    isLoadingPredicate: () => isLoading,
  });
  const { data: account, SkeletonArea, connector } = skeleton;
  // The check is on the balance object, not its cents, so a balance of 0 is still shown, while a
  // missing one leaves the space empty.
  const balance = account?.balance && <Text>{formatBalance(account.balance.valueCents)}</Text>;
  const title = <Text variant="labelMd">{getCopy().Global.Titles.Deposit}</Text>;

  // The full variant shows the last four characters of the number: '0001234567' becomes '****
  // 4567'.
  return (
    <SkeletonArea connect={connector}>
      {variant === KelmpayAccountCardVariant.compact && (
        <Outlined>
          <PaymentIcons.KelmsEverydayAccount />
          <Box flex={1} alignItems="flex-start">
            {title}
          </Box>
          {balance}
        </Outlined>
      )}
      {variant === KelmpayAccountCardVariant.full && (
        <Outlined>
          <Box flex={1} alignItems="flex-start">
            {title}
            {balance}
          </Box>
          {account?.accountNumber ? <Text>{`**** ${account.accountNumber.slice(-4)}`}</Text> : null}
          <Icons.PaymentMethods color="base.alwaysRed" />
        </Outlined>
      )}
    </SkeletonArea>
  );
}
