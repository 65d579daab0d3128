/*
 * Shows the amount, the card and the receiving account, and makes the debit deposit when the guest
 * confirms. The footer button runs the deposit, and the sheet is held while that is in progress. A
 * success refreshes the balance, closes the sheet and then tells the guest; a failure stays on the
 * sheet as a banner, so the guest can confirm again.
 */
import { useState } from 'react';
import { useBusyAction } from '@/core/utils/useBusyAction';
import { Box, Icons, Text, VStack } from '@/vq-design-system/src';
import { useEverydayAccount } from '../../accounts/accountSelectors';
import { useReadAccounts } from '../../accounts/useReadAccounts';
import { logFsFailure } from '../../analytics/logFsFailure';
import type { SavedDebitCard } from '../../api/table/banking/funding';
import { Line } from '../../components/controls/Line';
import { useToast } from '../../components/controls/useToast';
import { getCopy } from '../../copy/copy';
import { monetaryValueFromString } from '../../format/money';
import { useFsNavigation } from '../../navigation/useFsNavigation';
import { useSheet, useSheetHold } from '../../sheets/sheetContext';
import { useFooterButton } from '../../sheets/useFooterButton';
import { KelmpayAccount } from '../components/KelmpayAccount';
import { Outlined, Side } from '../components/Outlined';
import { WarningBanner } from '../components/WarningBanner';
import { brandName, expiryText } from '../model/debitCards';
import { depositNews } from '../model/depositNews';
import { formatCurrency } from '../model/formatCurrency';
import { isRefusedDeposit, useDebitDeposit } from './useDebitDeposit';

const CardInfoDisplay = ({ cardDetail }: { cardDetail: SavedDebitCard }) => (
  <Outlined>
    <Box flex={1}>
      <Text variant="labelMd">{brandName(cardDetail)}</Text>
      <Text>{expiryText(cardDetail)}</Text>
    </Box>
    <Text>{`**** ${cardDetail.last4}`}</Text>
    <Icons.PaymentMethods color="base.alwaysRed" />
  </Outlined>
);

interface ConfirmationScreenProps {
  /** In dollars. */
  value: string;
  selectedCardDetails: SavedDebitCard;
  onSuccess?: () => void;
}

export function ConfirmationScreen({ value, selectedCardDetails, onSuccess }: ConfirmationScreenProps) {
  const { closeSheet } = useSheet();
  const navigation = useFsNavigation();
  const toast = useToast();
  const account = useEverydayAccount();
  const deposit = useDebitDeposit();
  const { refreshAccount } = useReadAccounts();
  const [failure, setFailure] = useState<string>();
  const copy = getCopy().addFunds;
  // The text shown and the amount sent both come from the same dollar string, so they cannot drift
  // apart.
  const amount = formatCurrency(value);

  const [confirm, isConfirming] = useBusyAction(async () => {
    if (!account) return;
    // Clears the banner of an earlier try, so it does not stand beside the new one while that is
    // running.
    setFailure(undefined);
    // Both handlers go to the same then, so an error thrown after the deposit was made is not
    // reported as a failed deposit.
    await deposit(account.id, {
      cardId: selectedCardDetails.id,
      amount: monetaryValueFromString(value),
    }).then(
      async (made) => {
        // Awaited, so the button stays busy and the sheet open until the read is over. The sheet
        // closes before the toast is shown, and onSuccess comes last.
        await refreshAccount(account.type, account.id);
        closeSheet();
        toast.success({ message: depositNews(made, amount) });
        onSuccess?.();
      },
      (error) => {
        logFsFailure('Unable to deposit from the debit card')(error);
        // A recognised refusal means that no money was taken. Every other error, such as a lost
        // connection, leaves that open, so the message must not say that the deposit failed.
        const message = isRefusedDeposit(error) ? copy.declined : copy.unknown;
        setFailure(message);
        // The sheet closes if the guest has left.
        if (!navigation.isFocused()) toast.caution({ message, duration: 8000 });
      },
    );
  });
  // Follows the busy state, so the hold ends by itself after a success as well as after a failure.
  useSheetHold(isConfirming);
  useFooterButton({ label: copy.confirm, isDisabled: !account, isLoading: isConfirming, onPress: confirm });

  return (
    <VStack space="4">
      <Text variant="display" textAlign="center">
        {amount}
      </Text>
      <Line marginY="0" />
      <Side heading={copy.from}>
        <CardInfoDisplay cardDetail={selectedCardDetails} />
      </Side>
      <Side heading={copy.to}>
        <KelmpayAccount variant="full" />
      </Side>
      {failure && <WarningBanner type="error">{failure}</WarningBanner>}
    </VStack>
  );
}
