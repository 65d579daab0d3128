/*
 * Sends the game's requests to its service. Each exported request builds its address from the
 * caller's base and goes through `apiRequest`, which adds the headers, reports failures and passes
 * them on. The caller brings the build and a token with every request, as nothing is stored here.
 */
import { HttpError, requestJson } from '@/platform/services/http';
import { reportFailure } from '../report';
import type { ProgressReply, UsedPowerUps, UserProfile, UserState } from './wire';

/**
 * Keys and values are the same texts, so `keyof typeof` can serve as the type of a build.
 */
export const BuildEnvironmentEnum = { STAGING: 'STAGING', PRODUCTION: 'PRODUCTION' } as const;

export interface Build {
  buildEnvironment: keyof typeof BuildEnvironmentEnum;
  /** Without a slash at its end. */
  baseApiUrl: string;
  /** Seconds by which testers move the game's clock. */
  timestampOffset?: number;
}

export interface Caller extends Build {
  token: string;
  signal?: AbortSignal;
}

export async function apiRequest<Answer>(method: 'GET' | 'PUT', url: string, caller: Caller, body?: object) {
  const { token, buildEnvironment, timestampOffset = 0, signal } = caller;
  // Seconds, not milliseconds: at 1,000,000 ms with an offset of 60 this is `1060`. Only a STAGING
  // request carries it.
  const clock = String(Math.floor(Date.now() / 1000) + timestampOffset);
  const headers = {
    Authorization: `Bearer ${token}`,
    ...(buildEnvironment === BuildEnvironmentEnum.STAGING && { 'X-Game-Clock-Timestamp': clock }),
  };
  try {
    return await requestJson<Answer>(url, { method, headers, body, signal });
  } catch (error) {
    // A request its caller has aborted is no failure worth a report, though it still rejects.
    if (!signal?.aborted)
      reportFailure(
        `HTTP failure of the word game: ${error instanceof HttpError ? error.status : 'no reply'}`,
        error,
      );
    // Thrown again so that callers can see the status: `useApi` drops the held token on a 401.
    throw error;
  }
}

export const getUpdatedUserInfoUrl = (base: string) => `${base}/users/state`;
export const getUserProfileUrl = (base: string) => `${base}/users/profile`;
export const updateLevelProgressUrl = (base: string, levelGroupId: string, levelId: number) =>
  `${base}/progress/${levelGroupId}/levels/${levelId}`;

export const requestGetUserInfo = (caller: Caller) =>
  apiRequest<UserState>('GET', getUpdatedUserInfoUrl(caller.baseApiUrl), caller);

export const requestGetUserProfile = (caller: Caller) =>
  apiRequest<UserProfile>('GET', getUserProfileUrl(caller.baseApiUrl), caller);

export const requestUpdateLevelProgress = (
  caller: Caller,
  levelGroupId: string,
  levelId: number,
  usedPowerUps: UsedPowerUps,
  currentDailyStreak: number,
) =>
  apiRequest<ProgressReply>('PUT', updateLevelProgressUrl(caller.baseApiUrl, levelGroupId, levelId), caller, {
    ...usedPowerUps,
    currentDailyStreak,
  });
