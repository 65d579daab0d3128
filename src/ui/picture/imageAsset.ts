/** An image as the content system delivers it. */
export interface ContentImage {
  asset?: { _id?: string | null; metadata?: { lqip?: string | null } | null } | null;
  /** How much is cut off at each side, from 0 to 1. */
  crop?: Partial<Record<'left' | 'top' | 'right' | 'bottom', number | null>> | null;
}

export interface ImageOptions {
  /** Pixels. */
  width?: number;
  /** From 0 to 100. */
  quality?: number;
  fit?: 'max';
  /** Lets the service choose the file format. */
  auto?: 'format';
  format?: ImageFormat;
}

export const supportedImageFormats = ['webp', 'png', 'jpg'] as const;
export type ImageFormat = (typeof supportedImageFormats)[number];

/** Gives an image's address at the content system's image service, or nothing. */
export type ImageUrlBuilder = (image: ContentImage, options: ImageOptions) => string | undefined;

/** An asset's id tells the size and format of its file: "image-abc123-600x400-png". */
export function parseAssetID(assetId = '') {
  const [, id = '', size = '', format = ''] = assetId.split('-');
  if (!format) return { id: '', format: '', dimensions: { aspectRatio: 0, width: 0, height: 0 } };
  const [width = 0, height = 0] = size.split('x').map((side) => Number.parseInt(side, 10) || 0);
  return { id, format, dimensions: { aspectRatio: height && width / height, width, height } };
}

const buildImageUrlUtil = (
  builder: ImageUrlBuilder,
  image: ContentImage,
  options: ImageOptions = {},
): string => builder(image, options) ?? '';

export default buildImageUrlUtil;
