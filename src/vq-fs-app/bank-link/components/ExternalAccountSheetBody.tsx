/*
 * Lists the linked external accounts as radios, followed by a row for linking another one. A
 * choice is handed to the caller's setter and closes the sheet. No selection is kept here, so the
 * marked radio follows `currentAccountId` and changes only when the caller passes a new one. With
 * no accounts, only the link row remains.
 */
import { Box, Icons, Pressable, Radio, Text } from '@/vq-design-system/src';
import { AccountType } from '../../api/table/banking/accounts';
import type { ExternalAccount } from '../../api/table/banking/bankLink';
import { getCopy } from '../../copy/copy';
import type { FsRoute } from '../../navigation/routes';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { ExternalAccountDisplay } from './ExternalAccountDisplay';

interface ExternalAccountSheetBodyProps {
  linkedAccounts?: ExternalAccount[];
  currentAccountId?: string;
  /** The token's text. Without it no further account can be linked. */
  fundToken?: string;
  fundingAccountSetter: (account: ExternalAccount) => void;
  closeSheet: () => void;
  isCreditLimitIncrease?: boolean;
  routeBack: FsRoute;
  accountType?: AccountType;
}

export function ExternalAccountSheetBody({
  linkedAccounts = [],
  currentAccountId,
  fundToken: token,
  fundingAccountSetter,
  closeSheet,
  isCreditLimitIncrease,
  routeBack,
  accountType = AccountType.credit,
}: ExternalAccountSheetBodyProps) {
  const navigation = useFsNavigation();
  const copy = getCopy().CreditLimitIncreaseRequest;

  const choose = (account: ExternalAccount) => {
    fundingAccountSetter(account);
    closeSheet();
  };

  // Leads to the linking step that belongs to the account type, taking along the token and the
  // route to return to. `isCreditLimitIncrease` is passed on for the credit account only.
  const linkAccount = () => {
    // Returns before `closeSheet`, so without a token the press has no effect and the sheet stays
    // open.
    if (!token) return;
    if (accountType === AccountType.deposit) navigation.navigate('eftAccountLink', { token, routeBack });
    else navigation.navigate('creditLimitAccountLink', { token, isCreditLimitIncrease, routeBack });
    closeSheet();
  };

  return (
    <Box>
      <Radio.Group accessibilityLabel={copy.chooseAccount}>
        {linkedAccounts.map((account) => (
          <Radio
            key={account.externalAccountId}
            value={account.externalAccountId}
            selectedValue={currentAccountId}
            onPress={() => choose(account)}
            flexDirection="row-reverse"
            justifyContent="space-between"
            minHeight={64}
          >
            <ExternalAccountDisplay accountData={account} />
          </Radio>
        ))}
      </Radio.Group>
      <Pressable
        accessibilityRole="link"
        onPress={linkAccount}
        flexDirection="row"
        alignItems="center"
        columnGap="3"
        minHeight={56}
      >
        <Icons.AddCard color="base.alwaysRed" />
        <Text variant="labelMd" color="base.alwaysRed">
          {isCreditLimitIncrease ? copy.linkAnotherAccount : copy.linkDifferentAccount}
        </Text>
      </Pressable>
    </Box>
  );
}
