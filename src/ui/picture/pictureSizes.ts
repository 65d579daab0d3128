import { PixelRatio } from 'react-native';
import type { ContentImage, ImageFormat, ImageOptions } from './imageAsset';

/** A length as styles hold it: pixels, or a text such as "50%". Not set where the caller leaves it open. */
export type Length = number | string | undefined;

interface Dimensions {
  width: number;
  height: number;
}

type BuildImageUrl = (image: ContentImage, options?: ImageOptions) => string;

export const isSVG = (format: string) => format === 'svg';

const pixels = (length: number) => `${Math.round(length)}px`;

/** The box of a picture: what the caller leaves open follows from the picture's own shape. */
export function getBoundaryDimensions({
  extrinsicDimensions: { width, height },
  intrinsicDimensions,
  measuredDimensions,
}: {
  extrinsicDimensions: { width?: Length; height?: Length };
  intrinsicDimensions: { aspectRatio: number };
  measuredDimensions: Dimensions;
}): { width: Length; height: Length } {
  // A picture of unknown size gets a square.
  const aspectRatio = intrinsicDimensions.aspectRatio || 1;
  if (width && height) return { width, height };
  if (height) {
    const knownHeight = typeof height === 'number' ? height : measuredDimensions.height;
    return { width: pixels(aspectRatio * knownHeight), height };
  }
  const knownWidth = typeof width === 'number' ? width : measuredDimensions.width;
  return {
    width: width || measuredDimensions.width || '100%',
    height: pixels(knownWidth / aspectRatio),
  };
}

const BUCKET = 50;
const WIDEST = 500;
const USUAL_WIDTH = 275;

/** Rounds the width, so that boxes of similar widths share one picture. */
function getRequestWidth(boxWidth: number) {
  const start = Math.floor((boxWidth - 1) / BUCKET) * BUCKET + 1;
  const isInBucket = boxWidth >= 1 && boxWidth <= WIDEST && boxWidth <= start + BUCKET - 1;
  return isInBucket ? start - 1 + BUCKET / 2 : USUAL_WIDTH;
}

function getBoxWidth(width: Length, measuredWidth: number, screenWidth: number) {
  if (!width) return measuredWidth;
  const number = Number.parseInt(String(width), 10);
  return String(width).includes('%') ? (number / 100) * screenWidth : number;
}

/** The address of a bitmap that fits its box on this device. */
export function generateSrcUri({
  buildImageUrl,
  image,
  boundaryDimensions,
  measuredDimensions,
  screenWidth,
  quality = 40,
  resolutionMultiplier = 1,
}: {
  buildImageUrl: BuildImageUrl;
  image: ContentImage;
  boundaryDimensions: { width?: Length };
  measuredDimensions: Dimensions;
  screenWidth: number;
  quality?: number;
  resolutionMultiplier?: number;
}) {
  const boxWidth = getBoxWidth(boundaryDimensions.width, measuredDimensions.width, screenWidth);
  const width = Math.floor(getRequestWidth(boxWidth) * PixelRatio.get() * resolutionMultiplier);
  return buildImageUrl(image, { fit: 'max', quality, width, auto: 'format' });
}

interface Device {
  width: number;
  pixelRatio: number;
}

const devices: readonly Device[] = [
  { width: 320, pixelRatio: 1 },
  { width: 375, pixelRatio: 2 },
];

interface SourceSettings {
  buildImageUrl: BuildImageUrl;
  image: ContentImage;
  quality?: number;
  resolutionMultiplier?: number;
  format?: ImageFormat;
  auto?: 'format';
}

/** The width of a part of the screen, in the device's own pixels. */
const pixelsAcross = ({ width, pixelRatio }: Device, viewportWidth: number) =>
  (width * pixelRatio * viewportWidth) / 100;

/** The address of a picture that takes up so many per cent of a device's width. */
export function generateSrc({
  buildImageUrl,
  image,
  device,
  viewportWidth = 100,
  quality = 40,
  resolutionMultiplier = 1,
  format,
  auto,
}: SourceSettings & { device: Device; viewportWidth?: number }) {
  const width = Math.ceil(pixelsAcross(device, viewportWidth) * resolutionMultiplier);
  return buildImageUrl(image, { fit: 'max', quality, width, format, auto });
}

/** The same picture for several devices and widths, for the platform to choose from. */
export function generateSrcSetRn({
  viewportWidths = [100],
  auto = 'format',
  aspectRatio = 1,
  ...settings
}: SourceSettings & { viewportWidths?: readonly number[]; aspectRatio?: number }) {
  return viewportWidths
    .flatMap((viewportWidth) =>
      devices.map((device) => {
        const width = pixelsAcross(device, viewportWidth);
        return {
          uri: generateSrc({ ...settings, auto, device, viewportWidth }),
          width: Math.floor(width),
          height: Math.floor(width / aspectRatio),
        };
      }),
    )
    .filter(({ uri, width }) => uri && width > 0);
}

/** An old browser that can't choose from a set of sources. No phone is one. */
export const needsLegacyImgSupport = () => Boolean(globalThis.navigator?.userAgent?.includes('Trident'));
