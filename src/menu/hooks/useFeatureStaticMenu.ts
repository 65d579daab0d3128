/*
 * Provides the texts and picture for the dialog about an unavailable item, read from the static
 * menu's feature document and parsed against a list of required fields.
 */
import { useFeatureStaticMenuQuery } from '@/api/content/generated/menuFeatures.hooks';
import { useFeaturesContext } from '@/content/featuresContext';
import type { ContentImage } from '@/ui/picture/imageAsset';
import { parseData } from '../model/contentFields';

export interface ItemUnavailableModalContent {
  header: string;
  body: string;
  continue: string;
  selectNew: string;
  itemNotAvailableForDelivery: string;
  image: ContentImage;
}

/**
 * Matches the six fields of `ItemUnavailableModalContent`; a field added there needs its key here
 * too.
 */
export const requiredKeys = [
  'continue',
  'body',
  'header',
  'image',
  'selectNew',
  'itemNotAvailableForDelivery',
] as const;

export function useFeatureStaticMenu() {
  const { featureStaticMenuId = '', featureIdsLoading } = useFeaturesContext();
  // The query waits for the id. Meanwhile `featureIdsLoading` keeps the hook reporting that it
  // loads.
  const { data, loading } = useFeatureStaticMenuQuery({
    variables: { featureStaticMenuId },
    skip: !featureStaticMenuId,
  });
  const content = data?.FeatureStaticMenu?.itemUnavailableModal;
  return {
    itemUnavailableModal: parseData<ItemUnavailableModalContent>(content, requiredKeys),
    featureStaticMenuLoading: featureIdsLoading || loading,
  };
}
