/*
 * Checks the app's own builder against the official Sanity client: both get the same image and
 * options, and the two addresses must match character for character, including the order of the
 * query's parts.
 */
import { createImageUrlBuilder as createOwnClient } from '@sanity/image-url';
import { settings } from '@/core/config/settings';
import type { ContentImage, ImageOptions } from '../picture/imageAsset';
import { createImageUrlBuilder } from './createImageUrlBuilder';

const source = { projectId: 'p1', dataset: 'kelm_ca' };
const asset = { _id: 'image-soup-600x300-jpg' };

// The last case cuts a 600x300 picture to the rectangle 60,75,340,225. The one before has a crop
// of zeros, which must count as none.
it.each<[ContentImage, ImageOptions]>([
  [{ asset: { _id: 'image-leaf-48x48-svg' } }, {}],
  [{ asset }, { fit: 'max', quality: 80, width: 350, auto: 'format' }],
  [
    { asset, crop: { left: 0, top: 0, right: 0, bottom: 0 } },
    { width: 320, format: 'webp' },
  ],
  [{ asset, crop: { left: 0.1, top: 0.25, right: 0.333, bottom: 0 } }, { width: 75 }],
])('writes the address of %j with %j as the service’s own client does', (image, options) => {
  // The configured address already ends in the images segment, whereas the client adds that
  // segment to its base itself.
  settings.services = { images: 'https://pictures.example/images' };
  const judge = createOwnClient({ ...source, baseUrl: 'https://pictures.example' });
  expect(createImageUrlBuilder(source)(image, options)).toBe(judge.image(image).withOptions(options).url());
});
