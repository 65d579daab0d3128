/*
 * Supplies made-up records in the shape of the real ones, so that screens can lay out their
 * skeletons before data arrives. They are built once when the module loads and shared by whoever
 * imports them, so they must not be changed in place.
 */
import { type Account, AccountType, cad } from '../../api/table/banking/accounts';
import type { SavedDebitCard } from '../../api/table/banking/funding';
import type { ActivityGroup, TransferWithProfiles } from '../../p2p/model/transfers/activityService';

// Drawn as skeletons while the real records are on their way.

const createTransaction = (_: unknown, position: number): TransferWithProfiles => ({
  transactionId: String(position),
  type: 'p2p',
  status: 'accepted',
  amount: cad(30050),
  runningBalance: 0,
  undiscoverable: false,
  receiverId: '',
  senderId: '',
  createdAt: '',
  updatedAt: '',
  memo: '',
});

/**
 * Ids start again at 0 in each group, so they are unique only within it. The blank title keeps the
 * header role off a skeleton line.
 */
const createActivityGroup = (): ActivityGroup => ({
  title: '',
  data: Array.from({ length: 2 }, createTransaction),
});

export const dummyTransactionsWithDetails = Array.from({ length: 5 }, createTransaction);

export const dummyTransactionWithDetails = dummyTransactionsWithDetails[0];

/**
 * Unfolds to nine lines in the history list: three titles and six rows.
 */
export const dummyActivityGroups = Array.from({ length: 3 }, createActivityGroup);

export const placeHolderData: SavedDebitCard = {
  id: '',
  brand: 'Visa',
  expiryMonth: 2,
  expiryYear: 25,
  last4: '1234',
};

export const accountDetailPlaceholder: Omit<Account, 'status'>[] = [
  {
    id: 'id',
    type: AccountType.deposit,
    accountNumber: '123',
    transitNumber: '',
    institutionNumber: '',
    balance: cad(999999),
    balances: { available: cad(123), pending: cad(123) },
  },
];
