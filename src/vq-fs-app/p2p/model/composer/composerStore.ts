import type { ContactData } from '../people/contactData';

/** The sheet that the guest has just completed in the composer for sending and requesting. */
export const TransactionModalType = { Keyboard: 'keyboard', Contact: 'Contact' } as const;
export type TransactionModalType = (typeof TransactionModalType)[keyof typeof TransactionModalType];

/** The steps of a split. */
export const ModalEnum = {
  composer: 'composer',
  totalBill: 'totalBill',
  participents: 'participents',
  allocation: 'allocation',
} as const;
export type ModalEnum = keyof typeof ModalEnum;

export const SplitTransactionEnum = {
  UPDATE_AMOUNT: 'UPDATE_AMOUNT',
  UPDATE_SPLIT_RECIPIENTS: 'UPDATE_SPLIT_RECIPIENTS',
  REMAINING_BALANCE: 'REMAINING_BALANCE',
  RESET: 'RESET',
  ENTRY_POINT: 'ENTRY_POINT',
  UPDATE_MEMO: 'UPDATE_MEMO',
  EVERYDAY_TRANSACTIONS: 'EVERYDAY_TRANSACTIONS',
} as const;

/** A purchase from the everyday account that was picked as the bill. */
export interface ChosenTransaction {
  transactionId: string;
  name: string;
  date: string;
  /** Cents. */
  amount: number;
  /** The address of a picture, or the empty text. */
  icon: string;
}

export interface ComposerStore {
  /** The bill's total in dollars, as typed. */
  amount: string;
  recipients: ContactData[];
  /** Dollars still to be allocated; null until the allocation sheet has been opened. */
  remainingBalance: number | null;
  /** `modal` is the sheet of the split to show, `entryModal` the one to which its back arrow leads. */
  entryPoint: { entryModal: ModalEnum; modal: ModalEnum } | null;
  /** Only the first entry is used. */
  everydayTransactions: ChosenTransaction[];
  memo: string | null;
}

export type ComposerAction =
  | { type: 'UPDATE_AMOUNT'; payload: Pick<ComposerStore, 'amount'> }
  | { type: 'UPDATE_SPLIT_RECIPIENTS'; payload: Pick<ComposerStore, 'recipients'> }
  | { type: 'REMAINING_BALANCE'; payload: Pick<ComposerStore, 'remainingBalance'> }
  | { type: 'ENTRY_POINT'; payload: Pick<ComposerStore, 'entryPoint'> }
  | { type: 'UPDATE_MEMO'; payload: Pick<ComposerStore, 'memo'> }
  | { type: 'EVERYDAY_TRANSACTIONS'; payload: Pick<ComposerStore, 'everydayTransactions'> }
  | { type: 'RESET' };

export const initialState: ComposerStore = {
  amount: '',
  recipients: [],
  remainingBalance: null,
  entryPoint: null,
  everydayTransactions: [],
  memo: null,
};

export function SplitTransactionReducer(store: ComposerStore, action: ComposerAction): ComposerStore {
  switch (action.type) {
    case SplitTransactionEnum.UPDATE_AMOUNT:
    case SplitTransactionEnum.UPDATE_SPLIT_RECIPIENTS:
    case SplitTransactionEnum.REMAINING_BALANCE:
    case SplitTransactionEnum.ENTRY_POINT:
    case SplitTransactionEnum.UPDATE_MEMO:
    case SplitTransactionEnum.EVERYDAY_TRANSACTIONS:
      return { ...store, ...action.payload };
    case SplitTransactionEnum.RESET:
      return { ...initialState, memo: '' };
    default:
      return store;
  }
}

export const getEntryPointAction = (entryModal: ModalEnum, modal: ModalEnum): ComposerAction => ({
  type: SplitTransactionEnum.ENTRY_POINT,
  payload: { entryPoint: { entryModal, modal } },
});

export const updateSplitRecipients = (recipients: ContactData[]): ComposerAction => ({
  type: SplitTransactionEnum.UPDATE_SPLIT_RECIPIENTS,
  payload: { recipients },
});
