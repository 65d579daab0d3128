import { getServiceAddress } from '@/core/config/settings';
import type { ImageUrlBuilder } from '@/ui/picture/imageAsset';

interface ImageSource {
  projectId: string;
  dataset: string;
}

/** The service's address may hold `{projectId}` and `{dataset}`. */
export function createImageUrlBuilder({ projectId, dataset }: ImageSource): ImageUrlBuilder {
  const address = getServiceAddress('images')
    ?.replace('{projectId}', projectId)
    .replace('{dataset}', dataset);

  return ({ asset }, options) => {
    if (!address || !asset?._id) return undefined;
    const query = new URLSearchParams(
      Object.entries(options)
        .filter(([, value]) => value !== undefined)
        .map(([name, value]) => [name, String(value)]),
    ).toString();
    return `${address}/${asset._id}${query && `?${query}`}`;
  };
}
