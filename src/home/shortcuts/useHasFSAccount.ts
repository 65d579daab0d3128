import { useEffect, useState } from 'react';
import { env } from '@/core/config/environment';
import { getServiceAddress } from '@/core/config/settings';
import { defaultLogger } from '@/core/logging/defaultLogger';
import { useAuthContext } from '@/identity/authContext';
import { fetchInTime } from '@/platform/services/http';

export const FS_ENVIRONMENT: Partial<Record<string, string>> = {
  dev: 'DEVELOPMENT',
  staging: 'STAGING',
  prod: 'PRODUCTION',
  qa: 'QA',
  sandbox: 'SANDBOX',
  test: 'TEST',
};

const SERVICE_NAMES: Partial<Record<string, string>> = {
  STAGING: 'financialStaging',
  PRODUCTION: 'financial',
};

async function getUserHasFsAccount(environment: string, token: string) {
  const address = getServiceAddress(SERVICE_NAMES[environment] ?? 'financialDevelopment');
  if (!address) return false;
  const { status } = await fetchInTime(`${address}/user`, { headers: { 'vq-auth-token': token } });
  return status === 200;
}

/** False until the financial services have said otherwise of this very guest. */
export function useHasFSAccount() {
  const { isAuthenticated, user, getCurrentSession } = useAuthContext();
  const guest = isAuthenticated ? user?.cognitoId : undefined;
  const [customer, setCustomer] = useState<string>();

  useEffect(() => {
    if (!guest) return;
    getCurrentSession()
      .then((session) => session && getUserHasFsAccount(FS_ENVIRONMENT[env()] ?? '', session.accessToken))
      .then((hasAccount) => hasAccount && setCustomer(guest))
      // The request's error may carry the token.
      .catch(() =>
        defaultLogger.error({
          message: 'The financial services did not say whether the guest has an account',
        }),
      );
  }, [guest, getCurrentSession]);

  return { hasFsAccount: guest !== undefined && customer === guest };
}
