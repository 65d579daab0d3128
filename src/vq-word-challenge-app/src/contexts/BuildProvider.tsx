/*
 * Shares the build environment, the service address and a time offset with the components below
 * it. Outside the provider `useBuildContext` gives undefined, so callers have to allow for that.
 */
import { createContext, type PropsWithChildren, use } from 'react';
import { getServiceAddress } from '@/core/config/settings';
import { type Build, BuildEnvironmentEnum } from '../api/requests';

const BuildContext = createContext<Build | undefined>(undefined);

export const useBuildContext = () => use(BuildContext);

const { STAGING, PRODUCTION } = BuildEnvironmentEnum;

export function BuildProvider({
  build,
  timestampOffset = 0,
  children,
}: PropsWithChildren<{ build: string; timestampOffset?: number }>) {
  // Also narrows `build` from any string to the two known values. The offset is passed on for
  // staging only; in production it is undefined, whatever was given.
  if (build !== STAGING && build !== PRODUCTION) throw new Error('Invalid build type');
  const baseApiUrl = getServiceAddress('wordGame') ?? '';
  return (
    <BuildContext
      value={{
        buildEnvironment: build,
        baseApiUrl,
        timestampOffset: build === STAGING ? timestampOffset : undefined,
      }}
    >
      {children}
    </BuildContext>
  );
}
