import type { PropsWithChildren } from 'react';
import { useGetAllLiftTheLidsQuery } from '@/api/content/generated/liftTheLid.hooks';
import { logFailure } from '@/core/logging/logFailure';
import { GameplayBackground } from '../gameplay-kit/GameplayBackground';
import { Notice, Waiting } from './Notice';

/** The campaign's views are empty without its content document, so this waits for it in their place. */
export function WithCampaignContent({ children }: PropsWithChildren) {
  const { data, loading, refetch } = useGetAllLiftTheLidsQuery({});
  if (data?.allLiftTheLids[0]) return children;
  const retry = () => refetch().catch(logFailure('The campaign’s content could not be read', 'warn'));
  return (
    <GameplayBackground showConfetti={false} flex={1}>
      {loading ? <Waiting /> : <Notice messageId="ltldUnavailable" onRetry={retry} />}
    </GameplayBackground>
  );
}
