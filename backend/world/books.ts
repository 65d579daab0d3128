import { favoriteBook } from './books/favorites.ts';
import { liftTheLidBook } from './books/liftTheLid.ts';
import { loyaltyBook } from './books/loyalty.ts';
import { orderBook } from './books/orders.ts';
import { paymentBook } from './books/payments.ts';
import { signInBook } from './books/signIn.ts';
import { supportBook } from './books/support.ts';
import { updateBook } from './books/updates.ts';
import { wordGameBook } from './books/wordGame.ts';

/** What the servers write down beside guests and orders, one book a topic. Every reset opens new ones. */
export const newBooks = () => ({
  favorites: favoriteBook(),
  liftTheLid: liftTheLidBook(),
  loyalty: loyaltyBook(),
  orders: orderBook(),
  payments: paymentBook(),
  /** Texts by their hashes. */
  persistedQueries: new Map<string, string>(),
  signIn: signInBook(),
  support: supportBook(),
  updates: updateBook(),
  wordGame: wordGameBook(),
});

export type Books = ReturnType<typeof newBooks>;
