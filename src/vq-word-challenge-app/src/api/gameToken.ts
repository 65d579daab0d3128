import { readJwtPayload } from '@/core/utils/encoding';

function isStillGood(token: string) {
  const payload = readJwtPayload(token);
  if (!payload || !('exp' in payload)) return false;
  const { exp } = payload;
  return typeof exp !== 'number' || !exp || exp * 1000 > Date.now();
}

/** Holds the game's token, in memory only, and asks the host for a new one when it has run out. */
export function createTokenHolder(
  askHost: () => Promise<string | undefined>,
  onPlayer: (id: string) => void,
) {
  let held: string | undefined;
  return {
    async getUserToken() {
      if (held && isStillGood(held)) return held;
      const token = await askHost();
      if (!token) throw new Error('Failed to retrieve session token.');
      const payload = readJwtPayload(token);
      if (!payload) throw new Error('The session token could not be read.');
      held = token;
      if (typeof payload.sub === 'string') onPlayer(payload.sub);
      return token;
    },
    forgetToken() {
      held = undefined;
    },
  };
}
