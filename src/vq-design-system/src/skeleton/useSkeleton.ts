import { useEffect, useRef } from 'react';
import { SkeletonArea } from './SkeletonArea';

interface SkeletonOptions<Data> {
  realData: Data;
  /** Data of the same shape, drawn as placeholders while the real data is on its way. */
  placeHolderData: Data;
  /** `impressions` counts how often the component went back to loading. */
  isLoadingPredicate: (state: { data: Data; impressions: number }) => boolean;
}

/** Decides on each render whether a screen is loading, and which data it draws. */
export function useSkeleton<Data>({ realData, placeHolderData, isLoadingPredicate }: SkeletonOptions<Data>) {
  // Not memoised, because the predicate may read more than its arguments.
  'use no memo';
  const record = useRef({ impressions: 0, previouslyLoading: true });
  const { impressions, previouslyLoading } = record.current;
  const connector = isLoadingPredicate({ data: previouslyLoading ? placeHolderData : realData, impressions });

  useEffect(() => {
    const last = record.current;
    if (connector === last.previouslyLoading) return;
    record.current = {
      impressions: connector ? last.impressions + 1 : last.impressions,
      previouslyLoading: connector,
    };
  }, [connector]);

  return { data: connector ? placeHolderData : realData, SkeletonArea, connector };
}
