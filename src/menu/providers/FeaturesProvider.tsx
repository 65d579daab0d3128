import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { whenFirstPageStands } from '@/core/utils/firstPage';
import noop from '@/core/utils/noop';
import { FeaturesContext } from '../featuresContext';
import { processAllFeatureIds } from '../model/featureIds';
import { loadFeatureIds, prefetchFeatureNutrition, useServers } from './menuRequests';
import { useAnswer } from './useAnswer';

export function FeaturesProvider({ children }: PropsWithChildren) {
  const servers = useServers();
  const { data, loading, reload } = useAnswer(
    servers.uri,
    () => whenFirstPageStands().then(() => loadFeatureIds(servers)),
    'The feature ids could not be loaded',
  );
  const ids = processAllFeatureIds(data);

  const { featureNutritionId } = ids;
  // After a failure the reader asks for itself.
  const prefetch = useEffectEvent((id: string) => prefetchFeatureNutrition(servers, id).catch(noop));
  useEffect(() => {
    if (featureNutritionId) prefetch(featureNutritionId);
  }, [featureNutritionId]);

  return (
    <FeaturesContext value={{ ...ids, featureIdsLoading: loading, refetchFeatures: reload }}>
      {children}
    </FeaturesContext>
  );
}
