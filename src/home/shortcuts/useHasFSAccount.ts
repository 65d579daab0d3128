import { useEffect, useState } from 'react';
import { env } from '@/core/config/environment';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { getUserHasFsAccount } from '@/core/mini-apps/financialServices';
import { FS_ENVIRONMENT } from '@/core/mini-apps/moduleData';
import { useAuthContext } from '@/identity/authContext';
import { HttpError } from '@/platform/services/http';

/** False until the financial services have answered for the signed-in guest. */
export function useHasFSAccount() {
  const { isAuthenticated, user, getCurrentSession } = useAuthContext();
  const guest = isAuthenticated ? user?.cognitoId : undefined;
  const [customer, setCustomer] = useState<string>();

  useEffect(() => {
    if (!guest) return;
    getCurrentSession()
      .then((session) => session && getUserHasFsAccount(FS_ENVIRONMENT[env()] ?? '', session.accessToken))
      .then((hasAccount) => hasAccount && setCustomer(guest))
      .catch((error) => {
        // 404 means that the guest has no account, like most.
        if (error instanceof HttpError && error.status === 404) return;
        // The request's error may carry the token.
        defaultLogger.error({
          message: 'The financial services did not say whether the guest has an account',
        });
      });
  }, [guest, getCurrentSession]);

  return { hasFsAccount: guest !== undefined && customer === guest };
}
