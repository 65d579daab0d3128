import type { ModuleData } from '@/core/mini-apps/moduleData';
import { readJwtPayload } from '@/core/utils/encoding';
import { logFsFailure } from '../analytics/logFsFailure';
import type { VqUser } from '../contexts/userContext';

function readMvlId(token: string) {
  const { username } = readJwtPayload(token) ?? {};
  if (typeof username === 'string') return username;
  if (token) logFsFailure('The host’s token names no user')(new Error('Unreadable token'));
  return '';
}

/** Asks the host who its guest is. A token that can't be read counts as none. */
export async function readHostUser({ query }: ModuleData): Promise<VqUser> {
  const [token = '', email] = await Promise.all([query('jwtToken'), query('email')]);
  const mvlId = readMvlId(token);
  return { mvlId, email, userName: email, tokens: { accessToken: mvlId ? token : '' } };
}
