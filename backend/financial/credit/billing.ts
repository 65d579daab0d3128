/*
 * Works out credit card statements from the ledger whenever they are asked for; none is stored.
 * `cyclesOf` does the main work, and the latest bill, the list and the PDF all draw on it, so they
 * agree with each other. A statement's id joins the account's id and the closing date, which is
 * enough to find its cycle again. The PDF is fetched by a link whose token stands for that id.
 */
import { cad } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import { billingTable } from '../../../src/vq-fs-app/api/table/banking/billing.ts';
import type { Route } from '../../servers/httpServer.ts';
import type { World } from '../../world/world.ts';
import { ownAccount } from '../accounts/accounts.ts';
import { bankOf } from '../frame/bank.ts';
import { found } from '../frame/fields.ts';
import { serve } from '../frame/flow.ts';
import { changeTo, type Movement } from '../frame/ledger.ts';
import { pdfResponse } from '../frame/pdf.ts';
import { issueShortToken, readShortToken } from '../frame/shortTokens.ts';
import { toTransaction } from './transactions.ts';

const FOLDER = '/financial-documents/statements';
const CLOSING_DAY = 15;
const LEAST_MINIMUM_CENTS = 1000;

const dayOf = (date: Date) => date.toISOString().slice(0, 10);

/** The last moment of the latest cycle that has closed, or of one so many months before it. */
export function closingBefore(now: Date, monthsEarlier = 0) {
  // In UTC, and the closing day itself still belongs to the open cycle: on 16 March the latest
  // closing is the end of 15 March, on 15 March it is that of 15 February. A month below zero
  // rolls back into the year before, and -1 for `monthsEarlier` gives the next closing.
  const month = now.getUTCMonth() - (now.getUTCDate() > CLOSING_DAY ? 0 : 1) - monthsEarlier;
  return new Date(Date.UTC(now.getUTCFullYear(), month, CLOSING_DAY + 1) - 1);
}

/**
 * Negative when the account has spent more than it received.
 */
const total = (accountId: string, movements: Movement[]) =>
  movements.reduce((sum, movement) => sum + changeTo(accountId, movement), 0);

/** Every cycle that has closed since the account was first used, newest first. */
function cyclesOf(world: World, accountId: string) {
  const booked = bankOf(world)
    .ledger.movementsOf(accountId)
    .filter(({ isPending }) => !isPending);
  const cycles = [];
  for (let age = 0; ; age += 1) {
    const closing = closingBefore(world.clock.now(), age);
    const untilClosing = booked.filter(({ at }) => at <= closing);
    // The filter takes in everything up to the closing, not just one month. A month without
    // movements therefore still gets its statement, and the loop ends only before the first booked
    // movement.
    if (untilClosing.length === 0) return cycles;
    const opening = closingBefore(world.clock.now(), age + 1);
    // Debt is a negative balance, so the sign is turned. Subtracting from 0 keeps an even balance
    // from becoming -0, which would be printed with a minus sign.
    const owedCents = 0 - total(accountId, untilClosing);
    // Payment is due at the next closing, so a cycle closed on 15 March is due on 15 April. The
    // minimum is 2 % but at least $10, and no more than is owed: 80,000 cents give 1,600, 30,000
    // give 1,000, 400 give 400, and a balance in the holder's favour gives 0.
    cycles.push({
      statementId: `${accountId}_${dayOf(closing)}`,
      closingDate: dayOf(closing),
      dueDate: dayOf(closingBefore(world.clock.now(), age - 1)),
      owedCents,
      minimumCents: Math.min(
        Math.max(owedCents, 0),
        Math.max(LEAST_MINIMUM_CENTS, Math.round(owedCents * 0.02)),
      ),
      movements: untilClosing.filter(({ at }) => at > opening).reverse(),
      creditsSince: booked.filter(({ at, to }) => at > closing && to === accountId),
    });
  }
}

/**
 * Cuts at the last underscore, since the date has none and the account's id might.
 */
const accountIdOf = (statementId: string) => statementId.slice(0, statementId.lastIndexOf('_'));

const cycleOf = (world: World, statementId: string) =>
  found(
    cyclesOf(world, accountIdOf(statementId)).find((cycle) => cycle.statementId === statementId),
    'statement',
  );

export const billingEndpoints = serve(billingTable, {
  getCreditAccountBillingLatest({ world, bank, user, params }) {
    const { id } = ownAccount(bank, user, params.accountId, 'credit');
    const [cycle] = cyclesOf(world, id);
    if (!cycle) return {};
    const { closingDate, dueDate, owedCents, minimumCents, creditsSince } = cycle;
    // Counts what came in after the closing. Newer purchases belong to the next statement and
    // don't raise this one.
    const remaining = Math.max(owedCents - total(id, creditsSince), 0);
    // A refund or a statement credit lowers the balance, but is no payment.
    const paid = total(
      id,
      creditsSince.filter(({ kind }) => kind === 'payment'),
    );
    // With 80,000 cents owed, a minimum of 1,600, a payment of 1,000 and a refund of 78,700, the
    // minimum still lacks 600 but only 300 remain to be paid, so 300 is asked.
    const minimumPayment = cad(Math.min(Math.max(minimumCents - paid, 0), remaining));
    return {
      statement: {
        closingDate,
        dueDate,
        balance: cad(owedCents),
        remainingBalance: cad(remaining),
        minimumPayment,
      },
    };
  },

  getStatements({ world, bank, user, params }) {
    const { id, type } = ownAccount(bank, user, params.accountId, params.accountType);
    const cycles = type === 'credit' ? cyclesOf(world, id) : [];
    return { list: cycles.map(({ statementId, closingDate }) => ({ statementId, closingDate })) };
  },

  getStatementPdf({ world, bank, user, params: { statementId } }) {
    // Called for its check alone: the account named in the id must be this user's before a token
    // is issued.
    ownAccount(bank, user, accountIdOf(statementId), 'credit');
    const { closingDate } = cycleOf(world, statementId);
    const token = issueShortToken(world, 'statement', statementId);
    // The date in the path only gives the file a name; the token decides which statement is drawn.
    return {
      closingDate,
      statementPdf: `${world.servicesAddress}${FOLDER}/${closingDate}.pdf?token=${token}`,
    };
  },
});

const TEXTS = {
  en: {
    title: 'Credit card statement',
    closing: 'Closing date',
    previous: 'Previous balance',
    balance: 'New balance',
    minimum: 'Minimum payment',
    due: 'Due date',
  },
  fr: {
    title: 'Relevé de carte de crédit',
    closing: 'Date de clôture',
    previous: 'Solde précédent',
    balance: 'Nouveau solde',
    minimum: 'Paiement minimum',
    due: 'Échéance',
  },
};

function drawStatement(world: World, statementId: string) {
  const { accounts, users } = bankOf(world);
  const accountId = accountIdOf(statementId);
  const account = found(
    accounts.find(({ id }) => id === accountId),
    'account',
  );
  const holder = found(
    users.find(({ id }) => id === account.userId),
    'user',
  );
  const { closingDate, dueDate, owedCents, minimumCents, movements } = cycleOf(world, statementId);
  const language = holder.profile?.language === 'fr' ? 'fr' : 'en';
  const texts = TEXTS[language];
  const money = (cents: number) =>
    (cents / 100).toLocaleString(`${language}-CA`, { style: 'currency', currency: 'CAD' });

  // The previous balance undoes the cycle's movements: with 50,000 cents owed after purchases of
  // 20,000, their total is -20,000 and the previous balance 30,000.
  return pdfResponse(texts.title, [
    holder.name,
    [texts.closing, closingDate],
    [texts.previous, money(owedCents + total(accountId, movements))],
    [texts.balance, money(owedCents)],
    [texts.minimum, money(minimumCents)],
    [texts.due, dueDate],
    { heading: 'Transactions' },
    ...movements.map((movement) => {
      const { merchantName, amount } = toTransaction(accountId, movement);
      return [dayOf(movement.at), merchantName, money(amount.valueCents)];
    }),
  ]);
}

export const statementFiles = (world: World): Route => ({
  path: FOLDER,
  // No user is known here, so the account and its holder are found from the token's statement id.
  handle({ url }) {
    const statementId = readShortToken(world, 'statement', new URL(url).searchParams.get('token'));
    return drawStatement(world, found(statementId, 'statement'));
  },
});
