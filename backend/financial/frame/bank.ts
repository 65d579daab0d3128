import { randomBytes } from 'node:crypto';
import type { Account, ExpectedDeposit } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import type { Card } from '../../../src/vq-fs-app/api/table/banking/cards.ts';
import type { Consents } from '../../../src/vq-fs-app/api/table/customer/consent.ts';
import type { PostalAddress } from '../../../src/vq-fs-app/api/table/customer/customer.ts';
import type {
  NotificationMessage,
  NotificationRegistration,
} from '../../../src/vq-fs-app/api/table/customer/notification.ts';
import type { ProfileFields } from '../../../src/vq-fs-app/api/table/customer/profile.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import type { World } from '../../world/world.ts';
import { Ledger, OUTSIDE } from './ledger.ts';

export interface CustomerFile {
  firstName: string;
  lastName: string;
  dob: string;
  currentAddress: PostalAddress;
  previousAddress?: PostalAddress;
}

/** A guest who has chosen a password. The phone number is the financial pool's to keep. */
export interface User {
  /** The same in both pools. */
  id: string;
  email: string;
  name: string;
  isFrozen: boolean;
  profile?: ProfileFields;
  /** Given once the sign-up agreements are accepted. */
  kelmpayId?: string;
  consents: Consents;
  /** Opened by the first application. */
  customer?: CustomerFile;
  devices: NotificationRegistration[];
  notifications: Map<string, NotificationMessage>;
}

/** Its balances are the ledger's to say. */
export type BankAccount = Omit<Account, 'balance' | 'balances' | 'last4' | 'expectedDeposits'> & {
  userId: string;
};

export type BankCard = Card & { number: string; expiry: string; securityCode: string };

export interface Bank {
  users: User[];
  accounts: BankAccount[];
  cards: BankCard[];
  ledger: Ledger;
  expectedDeposits: Set<ExpectedDeposit & { accountId: string }>;
  /** Signs the short-lived tokens for cards and documents. */
  secret: Buffer;
  /** By the switch's name; see `switches.ts`. */
  switches: Map<string, string>;
}

function newBank({ clock }: World): Bank {
  const outside: string[] = Object.values(OUTSIDE);
  const accounts: BankAccount[] = [];
  const ledger = new Ledger(clock.now, (accountId) => {
    if (outside.includes(accountId)) return -Infinity;
    const account = accounts.find(({ id }) => id === accountId);
    if (!account) throw new BadRequest('There is no such account.', 404);
    return -(account.creditLimitCents ?? 0);
  });
  return {
    users: [],
    accounts,
    cards: [],
    ledger,
    expectedDeposits: new Set(),
    secret: randomBytes(32),
    switches: new Map(),
  };
}

/** State of a flow's own: opened when it is first read, and anew after every reset. */
export function defineBook<Book>(open: (world: World) => Book): (world: World) => Book {
  const books = new WeakMap<World['books'], Book>();
  return (world) => {
    if (!books.has(world.books)) books.set(world.books, open(world));
    return books.get(world.books) as Book;
  };
}

export const bankOf = defineBook(newBank);
