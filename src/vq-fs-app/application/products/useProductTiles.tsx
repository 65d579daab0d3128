/*
 * Turns the state of the product selection into what a list can render: up to two tiles, credit
 * before deposit, and a warning with a retry button. The retry and the focus effect call the same
 * load function.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Alert } from '@/vq-design-system/src';
import { AccountType } from '../../api/table/banking/accounts';
import { getCopy } from '../../copy/copy';
import { useProductSelection } from './useProductSelection';

/** For the two lists: the tiles to show, loaded anew whenever their screen gains focus. */
export function useProductTiles(ignoreAccounts?: boolean) {
  const selection = useProductSelection(ignoreAccounts);
  const { productSelectionScreen, Global } = getCopy();
  useFocusEffect(selection.load);

  // The displaying flags alone decide which tiles exist, so one shown before the selection is
  // ready is present but disabled.
  const isDisabled = !selection.isReady;
  const tiles = [
    ...(selection.displayingCreditProduct
      ? [{ accountType: AccountType.credit, status: selection.creditStatus, isDisabled }]
      : []),
    ...(selection.displayingDepositProduct
      ? [{ accountType: AccountType.deposit, status: selection.depositStatus, isDisabled }]
      : []),
  ];
  const failure = selection.hasFailed && (
    <Alert variant="warning" width="full" ctaText={Global.Button.TryAgain} ctaOnPress={selection.load}>
      {productSelectionScreen.loadFailed}
    </Alert>
  );
  return { ...selection, tiles, failure };
}
