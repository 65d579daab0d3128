/*
 * Links a user's accounts at other banks. Each user has one record, with a token for each product
 * and one list of accounts that both products share. The app fetches a token, then posts it with
 * the id of a login; the answer doesn't wait for the link, which is settled later by the world's
 * clock. Until then the token's status is the only sign of progress.
 */
import { randomUUID } from 'node:crypto';
import { AccountType } from '../../../src/vq-fs-app/api/table/banking/accounts.ts';
import {
  bankLinkTable,
  type ExternalAccount,
  type FundToken,
} from '../../../src/vq-fs-app/api/table/banking/bankLink.ts';
import { BadRequest } from '../../servers/httpServer.ts';
import type { World } from '../../world/world.ts';
import { defineBook, type User } from '../frame/bank.ts';
import { found, requireOneOf } from '../frame/fields.ts';
import { type Flow, serve } from '../frame/flow.ts';
import { defineSwitch } from '../frame/switches.ts';
import { bankPage, blankPage, LOGINS } from './bankPage.ts';

/** A little less than the app waits before it first asks. */
export const LINKING_MS = 15_000;

const linkOutcome = defineSwitch('bankLink', 'Linking a bank', ['linked', 'refused', 'pageDown']);

interface Links {
  tokens: Record<AccountType, FundToken>;
  accounts: ExternalAccount[];
}

const linksByUser = defineBook(() => new Map<string, Links>());

const newToken = (): FundToken => ({ token: randomUUID(), status: 'CREATED' });

/**
 * Made at the first request and then kept, so a user's tokens stay the same. Callers get the live
 * record and may change it.
 */
function linksOf(world: World, { id }: User) {
  const links = linksByUser(world).get(id) ?? {
    tokens: { credit: newToken(), deposit: newToken() },
    accounts: [],
  };
  linksByUser(world).set(id, links);
  return links;
}

/** Newest first. Both products draw on the same ones. */
export const linkedAccountsOf = (world: World, user: User) => linksOf(world, user).accounts;

export const ownLinkedAccount = (world: World, user: User, id: unknown) =>
  found(
    linkedAccountsOf(world, user).find(({ externalAccountId }) => externalAccountId === id),
    'linked account',
  );

export const bankLinkFlow: Flow = {
  switches: [linkOutcome],
  endpoints: serve(bankLinkTable, {
    getFundToken: ({ world, user, params }) =>
      linksOf(world, user).tokens[
        requireOneOf(params.accountType, 'accountType', Object.values(AccountType))
      ],

    postLinkExternalBankingPartner({ world, user, body }) {
      const links = linksOf(world, user);
      // Looks among this user's two tokens only, so another user's token isn't found.
      const fundToken = found(
        Object.values(links.tokens).find(({ token }) => token === body.token),
        'fund token',
      );
      const account = found(
        LOGINS.find(({ loginId }) => loginId === body.id),
        'login',
      );
      // Only a running link blocks. After a success or a failure the same token serves again.
      if (fundToken.status === 'PENDING') throw new BadRequest('An account is being linked already.', 409);
      fundToken.status = 'PENDING';
      world.clock.after(LINKING_MS, () => {
        // Read when the time is up, so the switch can still be changed while the link is pending.
        // Any value but "refused" links the account.
        fundToken.status = linkOutcome.read(world) === 'refused' ? 'FAILED' : 'LINKED';
        if (fundToken.status === 'FAILED') return;
        const { loginId, ...names } = account;
        // The same login gives the same id each time. With L2 and L1 in the list, linking L1 again
        // yields L1, L2 and no duplicate.
        const externalAccountId = `${user.id}-${loginId}`;
        const others = links.accounts.filter((other) => other.externalAccountId !== externalAccountId);
        links.accounts = [{ externalAccountId, ...names }, ...others];
      });
    },

    getExternalAccounts: ({ world, user }) => linkedAccountsOf(world, user),
  }),
  pages: (world) => [
    {
      path: '/bank-link/v2',
      handle: (request) =>
        linkOutcome.read(world) === 'pageDown' ? new Response(null, { status: 503 }) : bankPage(request),
    },
    blankPage,
  ],
};
