/*
 * Shows the bank account chosen for a transfer as a single row that can be pressed. With an
 * account, a press opens a sheet with the linked accounts, where another can be picked or linked.
 * Without one, the row offers to link an account and goes straight to the link screen. The choice
 * itself is held by the parent, which gets it through `onChoose` and passes it back as `chosen`.
 */
import { Box, Icons, Pressable, Text, useSkeleton } from '@/vq-design-system/src';
import { AccountType } from '../../api/table/banking/accounts';
import type { ExternalAccount } from '../../api/table/banking/bankLink';
import { ExternalAccountDisplay } from '../../bank-link/components/ExternalAccountDisplay';
import { ExternalAccountSheetBody } from '../../bank-link/components/ExternalAccountSheetBody';
import { getCopy } from '../../copy/copy';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSheet } from '../../sheets/sheetContext';
import { outlinedRow } from '../components/Outlined';

interface BankAccountChoiceProps {
  linkedAccounts: ExternalAccount[];
  chosen?: ExternalAccount;
  onChoose: (account: ExternalAccount) => void;
  /**
   * Needed for linking. Until it is there, a press on the row without an account does nothing.
   */
  fundToken?: string;
  isLoading: boolean;
  isDisabled: boolean;
}

/**
 * Passed on by both ways to link, from the row and from the sheet, so they can't end up with
 * different routes.
 */
const routeBack = 'eftComposeScreen';

export function BankAccountChoice(props: BankAccountChoiceProps) {
  const { linkedAccounts, chosen, onChoose, fundToken, isLoading, isDisabled } = props;
  const navigation = useFsNavigation();
  const { openSheet, closeSheet } = useSheet();
  const copy = getCopy().EftComposeScreen;
  const { SkeletonArea, connector } = useSkeleton({
    realData: chosen,
    placeHolderData: undefined,
    // The skeleton appears only when there is no account to show. Loading again with one at hand
    // leaves the row in place.
    isLoadingPredicate: () => isLoading && !chosen,
  });

  const linkFirst = () => fundToken && navigation.navigate('eftAccountLink', { token: fundToken, routeBack });
  // The sheet gets its accounts and token when it is opened, from the values of that render.
  const chooseAnother = () =>
    openSheet({
      sheetProps: { headerProps: { title: copy.chooseAccount, closeOnX: true } },
      sheetContent: {
        bodyContent: (
          <ExternalAccountSheetBody
            accountType={AccountType.deposit}
            linkedAccounts={linkedAccounts}
            currentAccountId={chosen?.externalAccountId}
            fundToken={fundToken}
            fundingAccountSetter={onChoose}
            closeSheet={closeSheet}
            routeBack={routeBack}
          />
        ),
      },
    });

  return (
    <SkeletonArea connect={connector}>
      <Pressable
        {...outlinedRow}
        accessibilityRole="button"
        accessibilityHint={chosen && copy.chooseAccount}
        disabled={isDisabled}
        onPress={chosen ? chooseAnother : linkFirst}
      >
        {!chosen && <Icons.AddCard color="base.alwaysRed" />}
        <Box flex={1} alignItems="flex-start">
          {chosen ? (
            <ExternalAccountDisplay accountData={chosen} />
          ) : (
            <Text variant="labelMd" color="base.alwaysRed">
              {copy.linkAccount}
            </Text>
          )}
        </Box>
        <Icons.ChevronRight />
      </Pressable>
    </SkeletonArea>
  );
}
