import { Box, Icons, Pressable, Text, useSkeleton } from '@/vq-design-system/src';
import { AccountType } from '@/vq-fs-app/api/table/banking/accounts';
import type { ExternalAccount } from '@/vq-fs-app/api/table/banking/bankLink';
import { ExternalAccountDisplay } from '@/vq-fs-app/bank-link/components/ExternalAccountDisplay';
import { ExternalAccountSheetBody } from '@/vq-fs-app/bank-link/components/ExternalAccountSheetBody';
import { getCopy } from '@/vq-fs-app/copy/copy';
import { useFsNavigation } from '@/vq-fs-app/navigation/useFsNavigation';
import { useSheet } from '@/vq-fs-app/sheets/sheetContext';
import { outlinedRow } from '../components/Outlined';

interface BankAccountChoiceProps {
  linkedAccounts: ExternalAccount[];
  chosen?: ExternalAccount;
  onChoose: (account: ExternalAccount) => void;
  fundToken?: string;
  isLoading: boolean;
  isDisabled: boolean;
}

const routeBack = 'eftComposeScreen';

export function BankAccountChoice(props: BankAccountChoiceProps) {
  const { linkedAccounts, chosen, onChoose, fundToken, isLoading, isDisabled } = props;
  const navigation = useFsNavigation();
  const { openSheet, closeSheet } = useSheet();
  const copy = getCopy().EftComposeScreen;
  const { SkeletonArea, connector } = useSkeleton({
    realData: chosen,
    placeHolderData: undefined,
    isLoadingPredicate: () => isLoading && !chosen,
  });

  const linkFirst = () => fundToken && navigation.navigate('eftAccountLink', { token: fundToken, routeBack });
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
