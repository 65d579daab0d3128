import { Text, VStack } from '@/vq-design-system/src';
import { CTAButton } from '@/vq-fs-app/components/controls/CTAButton';
import { Footer } from '@/vq-fs-app/components/screen/Footer';
import { Header } from '@/vq-fs-app/components/screen/Header';
import { Screen } from '@/vq-fs-app/components/screen/Screen';
import { useBoolFlag } from '@/vq-fs-app/flags/flagHooks';
import { LaunchDarklyBool } from '@/vq-fs-app/flags/launchDarklyBool';
import type { ContactData } from '../model/people/contactData';
import { P2PTransactionType } from '../model/transfers/transferKinds';
import { SplitTheBillScreen } from '../split/SplitTheBillScreen';
import { useTransactionHook } from '../transactionContext';
import { SendMultiAction, type SendMultiActionProps } from './SendMultiAction';
import { TransactionTypePill } from './TransactionTypePill';

const TITLES = { Send: 'Send Money', Request: 'Request Money', Split: 'Split the Bill' };

interface TransactionComposerProps extends Omit<SendMultiActionProps, 'contactPerson'> {
  recipient?: ContactData;
  /** For a send or a request. A split can be confirmed once nothing is left to allocate. */
  actionButtonEnabled: boolean;
  onConfirmPress: () => void;
  updateTransactionType: (type: P2PTransactionType) => void;
}

export function TransactionComposer({
  recipient,
  actionButtonEnabled,
  onConfirmPress,
  updateTransactionType,
  ...tiles
}: TransactionComposerProps) {
  const { remainingBalance } = useTransactionHook().store;
  const canSplit = useBoolFlag(LaunchDarklyBool.SplitTheBillScreen);
  const isSplit = tiles.type === P2PTransactionType.Split;
  const canConfirm = isSplit ? remainingBalance === 0 : actionButtonEnabled;

  return (
    <Screen
      header={<Header title={TITLES[tiles.type]} />}
      footer={
        <Footer>
          <CTAButton label="Confirm" isDisabled={!canConfirm} onPress={() => onConfirmPress()} />
        </Footer>
      }
    >
      <VStack space="4">
        <TransactionTypePill
          select={tiles.type}
          onPressedSend={() => updateTransactionType(P2PTransactionType.Send)}
          onPressedRequest={() => updateTransactionType(P2PTransactionType.Request)}
          onPressedSplit={() => updateTransactionType(P2PTransactionType.Split)}
        />
        {!isSplit && <SendMultiAction {...tiles} contactPerson={recipient} />}
        {isSplit && canSplit && <SplitTheBillScreen />}
        {isSplit && canSplit === false && (
          <Text color="secondary_1">
            Splitting a bill isn’t available right now. You can send each person a request.
          </Text>
        )}
      </VStack>
    </Screen>
  );
}
