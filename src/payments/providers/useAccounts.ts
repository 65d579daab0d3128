import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import type { UserAccountsQuery } from '@/api/main/generated/paymentAccounts';
import { readNow } from '@/api/refreshAfterMutation';
import { useLocale } from '@/core/locale/intlContext';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useSignOutTask } from '@/core/storage/useSignOutTask';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { accountsQuery } from '../model/accountsQuery';
import { storePrepaidCard } from '../model/storedPrepaidCard';

interface Answer {
  /** Guest and country of this list. It is ignored for others. */
  owner: string;
  userAccounts?: UserAccountsQuery['userAccounts'];
  /** When the last try failed, if it did. */
  failedAt?: number;
}

/**
 * After a failure, a new screen starts another try only after this time. Otherwise the components that show the
 * failure would retry for ever.
 */
const RETRY_AFTER_MS = 5000;

/** The guest's accounts, from the first time that somebody wants them. */
export function useAccounts(guestId: string | undefined) {
  const client = useApolloClient();
  const { feCountryCode } = useLocale();
  const [isWanted, setIsWanted] = useState(false);
  const [answer, setAnswer] = useState<Answer>();
  const owner = guestId && `${guestId} ${feCountryCode}`;
  useSignOutTask(() => setAnswer(undefined));

  const take = useStableCallback((askedFor: string, outcome: Omit<Answer, 'owner'>) => {
    if (askedFor !== owner) return;
    if (outcome.userAccounts) storePrepaidCard(outcome.userAccounts);
    setAnswer((last) => ({ ...(last?.owner === askedFor && last), owner: askedFor, ...outcome }));
  });

  const refresh = useStableCallback(async () => {
    if (!owner) return;
    setAnswer((last) => last && { ...last, failedAt: undefined });
    await readNow(client, accountsQuery(feCountryCode)).then(
      (data) => take(owner, { userAccounts: data?.userAccounts, failedAt: undefined }),
      (error) => {
        defaultLogger.error({ error, message: 'The payment methods could not be read' });
        take(owner, { failedAt: Date.now() });
      },
    );
  });

  // Mutations refetch the accounts into the cache.
  const follow = useEffectEvent((askedFor: string) => {
    refresh();
    return client.cache.watch({
      ...accountsQuery(feCountryCode),
      optimistic: false,
      callback: ({ complete, result }) => {
        if (complete) take(askedFor, { userAccounts: result.userAccounts, failedAt: undefined });
      },
    });
  });
  useEffect(() => (isWanted && owner ? follow(owner) : undefined), [isWanted, owner]);

  const { userAccounts, failedAt } = (answer?.owner === owner && answer) || {};
  const hasFailed = failedAt !== undefined;
  return {
    userAccounts,
    hasFailed,
    isWanted,
    loading: Boolean(owner) && !userAccounts && !hasFailed,
    refresh,
    request: useStableCallback(() => {
      setIsWanted(true);
      if (hasFailed && Date.now() - failedAt > RETRY_AFTER_MS) refresh();
    }),
  };
}
