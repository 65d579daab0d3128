/*
 * Draws the buttons that a transfer of the given kind offers, and opens a confirmation sheet when
 * one is pressed. Nothing is sent from here: the sheet carries out the action and gets `onSuccess`
 * to call once the transfer is closed.
 */
import { Button, HStack } from '@/vq-design-system/src';
import type { Transfer } from '../../api/table/banking/p2p';
import { getCopy } from '../../copy/copy';
import { rowButtons } from '../model/transfers/rowActions';
import type { RequestType } from '../model/transfers/transferKinds';
import { useConfirmationSheet } from './useConfirmationSheet';

interface ActionButtonsProps {
  variant: RequestType;
  transaction: Transfer;
  /** The other party's name. */
  username: string;
  /**
   * Also called when the server says that the transfer was no longer open, so it means "closed",
   * not "this press did it".
   */
  onSuccess: (transactionId: string) => void;
  /** Large buttons that share the width, in place of a row's small ones. */
  buttonType?: 'container';
}

export function ActionButtons({ variant, transaction, username, onSuccess, buttonType }: ActionButtonsProps) {
  const { open } = useConfirmationSheet(variant);
  const isLarge = buttonType === 'container';
  // Large buttons start with the primary one, a row's small buttons end with it.
  const order = isLarge ? (['primary', 'secondary'] as const) : (['secondary', 'primary'] as const);
  return (
    <HStack space={isLarge ? '4' : '2'}>
      {order.map((rank) => {
        // A kind may lack an action for a rank; then that button is left out.
        const action = rowButtons[variant][rank];
        return (
          action && (
            <Button
              key={rank}
              variant={rank}
              size={isLarge ? 'regular' : 'small'}
              flex={isLarge ? 1 : undefined}
              onPress={() => open(action, transaction, username, onSuccess)}
            >
              {getCopy().p2pActions[action].button}
            </Button>
          )
        );
      })}
    </HStack>
  );
}
