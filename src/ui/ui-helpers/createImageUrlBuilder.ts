/*
 * Turns an image reference and its options into an address by plain string work. The asset's id
 * yields the file name and the original size, the crop's fractions become pixels of that size, and
 * the options become the query.
 */
import { getServiceAddress } from '@/core/config/settings';
import { type ContentImage, type ImageUrlBuilder, parseAssetID } from '../picture/imageAsset';

interface ImageSource {
  projectId: string;
  dataset: string;
}

/** What editors have left of the picture, in pixels: left, top, width, height. */
function toRectangle(crop: ContentImage['crop'], { width, height }: { width: number; height: number }) {
  // A missing crop and one of zeros both give undefined, which later drops the rect part.
  if (!crop || !(crop.left || crop.top || crop.right || crop.bottom)) return undefined;
  const left = Math.round((crop.left ?? 0) * width);
  const top = Math.round((crop.top ?? 0) * height);
  // Edges on the right and bottom are stored as distances from the far side. At width 600 a right
  // crop of 0.333 puts the edge at 400.2, and with left at 60 the width is 340.
  const right = width * (1 - (crop.right ?? 0));
  const bottom = height * (1 - (crop.bottom ?? 0));
  return [left, top, Math.round(right - left), Math.round(bottom - top)].join();
}

/** Writes addresses as the content system's image service reads them. */
export function createImageUrlBuilder({ projectId, dataset }: ImageSource): ImageUrlBuilder {
  // Read once, when the builder is made, so the settings must be in place by then.
  const address = getServiceAddress('images');

  return ({ asset, crop }, { width, format: fm, quality, fit, auto }) => {
    const { id, format, dimensions } = parseAssetID(asset?._id ?? '');
    // Without a service address or a usable asset id there is no address to write.
    if (!address || !id) return undefined;
    const file = `${id}-${dimensions.width}x${dimensions.height}.${format}`;
    // The order of these keys is the order in the query. Options left undefined are filtered out,
    // and if none remain the question mark goes too.
    const query = Object.entries({ rect: toRectangle(crop, dimensions), w: width, fm, q: quality, fit, auto })
      .filter(([, value]) => value !== undefined)
      .map(([name, value]) => `${name}=${value}`)
      .join('&');
    return `${address}/${projectId}/${dataset}/${file}${query && `?${query}`}`;
  };
}
