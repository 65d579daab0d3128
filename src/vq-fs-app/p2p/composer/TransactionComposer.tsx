/*
 * Frames the composer: the header names the kind of transaction, the pills switch it, and below
 * them stand either the tiles for sending and requesting or the screen for splitting a bill. Its
 * parent owns the entered values and gets each change through callbacks, while the state of a
 * split comes from the shared transaction store. When the outcome of a transfer is in doubt, a
 * banner shows and the content is locked, but Confirm stays outside the lock so that the same
 * transfer can be sent again.
 */
import { Text, VStack } from '@/vq-design-system/src';
import { CTAButton } from '../../components/controls/CTAButton';
import { Footer } from '../../components/screen/Footer';
import { Header } from '../../components/screen/Header';
import { Screen } from '../../components/screen/Screen';
import { getCopy } from '../../copy/copy';
import { useBoolFlag } from '../../flags/flagHooks';
import { LaunchDarklyBool } from '../../flags/launchDarklyBool';
import { WarningBanner } from '../../funding/components/WarningBanner';
import { ComposerLock } from '../composerLock';
import type { ContactData } from '../model/people/contactData';
import { P2PTransactionType } from '../model/transfers/transferKinds';
import { SplitTheBillScreen } from '../split/SplitTheBillScreen';
import { useTransactionHook } from '../transactionContext';
import { SendMultiAction, type SendMultiActionProps } from './SendMultiAction';
import { TransactionTypePill } from './TransactionTypePill';

/**
 * The tiles' own props are passed through untouched; the recipient alone goes by another name here
 * than in `SendMultiAction`.
 */
interface TransactionComposerProps extends Omit<SendMultiActionProps, 'contactPerson'> {
  recipient?: ContactData;
  /** Only for sending and requesting money. For a split, the remaining amount decides. */
  actionButtonEnabled: boolean;
  /** Nobody knows whether the transfer was made. */
  isInDoubt: boolean;
  /**
   * Called without the press event.
   */
  onConfirmPress: () => void;
  updateTransactionType: (type: P2PTransactionType) => void;
}

export function TransactionComposer({
  recipient,
  actionButtonEnabled,
  isInDoubt,
  onConfirmPress,
  updateTransactionType,
  ...tiles
}: TransactionComposerProps) {
  // Kept up to date by the split's reducer, outside this component's props.
  const { remainingBalance } = useTransactionHook().store;
  // Compared with `false` further down, so that a flag without a value yet shows neither the split
  // screen nor the message that splitting is unavailable.
  const canSplit = useBoolFlag(LaunchDarklyBool.SplitTheBillScreen);
  const copy = getCopy().p2pComposer;
  const isSplit = tiles.type === P2PTransactionType.Split;
  // A split must be shared out to the last cent: of a bill of $10.00 with $6.00 and $3.00
  // allocated, $1.00 remains and Confirm stays disabled. `actionButtonEnabled` has no say in that
  // case.
  const canConfirm = isSplit ? remainingBalance === 0 : actionButtonEnabled;

  return (
    <Screen
      header={<Header title={copy.titles[tiles.type]} />}
      footer={
        <Footer>
          {isInDoubt && <WarningBanner type="error">{getCopy().p2pConfirmation.unknown}</WarningBanner>}
          <CTAButton label={copy.confirm} isDisabled={!canConfirm} onPress={() => onConfirmPress()} />
        </Footer>
      }
    >
      <ComposerLock value={isInDoubt}>
        <VStack space="4">
          <TransactionTypePill
            select={tiles.type}
            onPressedSend={() => updateTransactionType(P2PTransactionType.Send)}
            onPressedRequest={() => updateTransactionType(P2PTransactionType.Request)}
            onPressedSplit={() => updateTransactionType(P2PTransactionType.Split)}
          />
          {!isSplit && <SendMultiAction {...tiles} contactPerson={recipient} />}
          {isSplit && canSplit && <SplitTheBillScreen />}
          {isSplit && canSplit === false && <Text color="secondary_1">{copy.splitUnavailable}</Text>}
        </VStack>
      </ComposerLock>
    </Screen>
  );
}
