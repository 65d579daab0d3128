/*
 * Loads the ids of the content features and shares them with everything below. The children are
 * rendered from the start and can tell from `featureIdsLoading` whether the ids are still on their
 * way.
 */
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { useRetries } from '@/api/network/useRetries';
import { FeaturesContext } from '@/content/featuresContext';
import { processAllFeatureIds } from '@/content/model/featureIds';
import { whenFirstPageStands } from '@/core/utils/firstPage';
import noop from '@/core/utils/noop';
import { loadFeatureIds, prefetchFeatureNutrition, useServers } from './menuRequests';
import { useAnswer } from './useAnswer';

export function FeaturesProvider({ children }: PropsWithChildren) {
  const servers = useServers();
  // The request waits until the first page stands, so it does not compete with it.
  const { data, loading, hasFailed, reload, reloadQuietly } = useAnswer(
    servers.uri,
    () => whenFirstPageStands().then(() => loadFeatureIds(servers)),
    'The feature ids could not be loaded',
  );
  // Keeps trying, because without these ids there is no menu.
  useRetries(hasFailed, reloadQuietly);
  // Also runs before there is an answer, with undefined.
  const ids = processAllFeatureIds(data);

  const { featureNutritionId } = ids;
  // If this fails, `useFeatureNutrition` loads the record itself.
  const prefetch = useEffectEvent((id: string) => prefetchFeatureNutrition(servers, id).catch(noop));
  // The effect event reads the latest `servers` without being a dependency, so a prefetch starts
  // for a new id and not for each render.
  useEffect(() => {
    if (featureNutritionId) prefetch(featureNutritionId);
  }, [featureNutritionId]);

  return (
    <FeaturesContext value={{ ...ids, featureIdsLoading: loading, refetchFeatures: reload }}>
      {children}
    </FeaturesContext>
  );
}
