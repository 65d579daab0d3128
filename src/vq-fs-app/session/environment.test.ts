/*
 * Checks how a build name picks the servers and the account link, and how the account lookup reads
 * a status, with settings and HTTP faked.
 */
import { settings } from '@/core/config/settings';
import { getUserHasFsAccount } from '@/core/mini-apps/financialServices';
import { fetchInTime } from '@/platform/services/http';
import { appEnv, flinksIntegrationLink, setEnv } from './environment';

jest.mock('@/platform/services/http');

settings.config.financial = {
  flinksUrl: 'https://link.example',
  builds: {
    DEVELOPMENT: { apiUrl: 'https://development.example/' },
    STAGING: { apiUrl: 'https://staging.example/' },
    PRODUCTION: { apiUrl: 'https://production.example/' },
  },
};

// Only the link's start is compared. QA uses the staging servers, and its link carries demo=true,
// which the PRODUCTION link leaves out.
it.each([
  ['QA', 'https://staging.example/', 'https://link.example/v2?demo=true&redirectUrl='],
  ['PRODUCTION', 'https://production.example/', 'https://link.example/v2?redirectUrl='],
])('the build %s speaks to %s', (build, apiUrl, linkStart) => {
  expect(setEnv(build).apiUrl).toBe(apiUrl);
  expect([appEnv, flinksIntegrationLink.slice(0, linkStart.length)]).toEqual([build, linkStart]);
});

it('finds an account only on a 200, and asks the development servers for an unknown build', async () => {
  const ask = (status: number) => {
    jest.mocked(fetchInTime).mockResolvedValue({ status } as Response);
    return getUserHasFsAccount('SANDBOX', 'token');
  };
  // A 204 counts as no account, while a 500 rejects, so a failing server isn't mistaken for a
  // missing account.
  expect([await ask(200), await ask(204)]).toEqual([true, false]);
  await expect(ask(500)).rejects.toBeDefined();
  expect(fetchInTime).toHaveBeenCalledWith('https://development.example/user', {
    headers: { 'vq-auth-token': 'token' },
  });
});
