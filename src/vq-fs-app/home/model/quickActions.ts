/*
 * Decides which quick actions a guest sees, from the types of the accounts, and cuts them into
 * rows for the tiles component.
 */
import { type Account, AccountType } from '../../api/table/banking/accounts';

export const QuickAction = {
  KelmPay: 'kelmPay',
  SplitBill: 'splitBill',
  AddFunds: 'addFunds',
  CreditCard: 'creditCard',
} as const;
export type QuickAction = (typeof QuickAction)[keyof typeof QuickAction];

export const TILES_PER_ROW = 4;

const TILES: [AccountType, QuickAction[]][] = [
  [AccountType.deposit, [QuickAction.KelmPay, QuickAction.SplitBill, QuickAction.AddFunds]],
  [AccountType.credit, []],
];

/** An account brings its tiles whatever its status. */
export function getQuickActionRows(accounts: Pick<Account, 'type'>[] = []) {
  // Follows the order of the table, not of the accounts, and two accounts of one type bring their
  // tiles once.
  const tiles = TILES.flatMap(([type, ofType]) =>
    accounts.some((account) => account.type === type) ? ofType : [],
  );
  // Three tiles give one row, five would give rows of four and one, and no tiles give no rows.
  return Array.from({ length: Math.ceil(tiles.length / TILES_PER_ROW) }, (_, row) =>
    tiles.slice(row * TILES_PER_ROW, (row + 1) * TILES_PER_ROW),
  );
}
