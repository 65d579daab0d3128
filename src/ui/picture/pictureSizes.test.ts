/*
 * Pins the numbers behind picture sizes: what an asset id says, how large the box becomes and
 * which width is requested. The URL builder is a mock that returns the requested width, so 'w125'
 * means that 125 pixels were asked for. The pixel ratio is set to 1 before each test, and the
 * cases that need another set it themselves.
 */
import { PixelRatio } from 'react-native';
import { type ContentImage, parseAssetID } from './imageAsset';
import { generateSrcSetRn, generateSrcUri, getBoundaryDimensions, type Length } from './pictureSizes';

const image: ContentImage = { asset: { _id: 'image-abc123-600x400-png' } };
const buildImageUrl = jest.fn((_image: ContentImage, { width }: { width?: number } = {}) => `w${width}`);
const unmeasured = { width: 0, height: 0 };

beforeEach(() => jest.spyOn(PixelRatio, 'get').mockReturnValue(1));

it.each([
  ['image-abc123-600x400-png', 'abc123', 'png', { aspectRatio: 1.5, width: 600, height: 400 }],
  ['image-abc123-600x400', '', '', { aspectRatio: 0, width: 0, height: 0 }],
  ['file-abc123-none-svg-more', 'abc123', 'svg', { aspectRatio: 0, width: 0, height: 0 }],
  [undefined, '', '', { aspectRatio: 0, width: 0, height: 0 }],
])('reads the asset id %s', (assetId, id, format, dimensions) => {
  // Without a format part nothing is read, not even the id. A size that isn't a number gives
  // zeros, and parts after the format are ignored.
  expect(parseAssetID(assetId)).toEqual({ id, format, dimensions });
});

it.each<[string, { width?: Length; height?: Length }, number, Length, Length]>([
  ['both sizes', { width: 10, height: '50%' }, 320, 10, '50%'],
  ['a height', { height: 200 }, 0, '400px', 200],
  ['a width', { width: 300 }, 320, 300, '150px'],
  ['nothing, before the layout', {}, 0, '100%', '0px'],
  ['nothing, after it', {}, 321, 321, '161px'],
])('makes a box from %s', (_, extrinsicDimensions, measuredWidth, width, height) => {
  const measuredDimensions = { width: measuredWidth, height: 0 };
  const intrinsicDimensions = { aspectRatio: 2 };
  // The missing side follows from the ratio of 2: a height of 200 gives 400px, and a measured
  // width of 321 gives 160.5, rounded up to 161px.
  expect(getBoundaryDimensions({ extrinsicDimensions, intrinsicDimensions, measuredDimensions })).toEqual({
    width,
    height,
  });
});

it.each<[Length, number, number]>([
  [1, 1, 25],
  [50, 1, 25],
  [150, 1, 125],
  [151, 1, 175],
  [200, 1, 175],
  [201, 1, 225],
  [500, 1, 475],
  [501, 1, 275],
  [392.7, 1, 375],
  ['120px', 1, 125],
  ['50%', 1, 175],
  [175, 3, 525],
])('asks for a picture that fits a box of %s at pixel ratio %d', (width, pixelRatio, expected) => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(pixelRatio);
  const measured = { measuredDimensions: unmeasured, screenWidth: 400 };
  // A percentage counts against the screen: 50% of 400 is 200, which gets 175. The pixel ratio
  // multiplies the chosen width afterwards, so 175 at ratio 3 becomes 525, although a box of 501
  // at ratio 1 gets 275.
  expect(generateSrcUri({ buildImageUrl, image, boundaryDimensions: { width }, ...measured })).toBe(
    `w${expected}`,
  );
  expect(buildImageUrl).toHaveBeenLastCalledWith(image, {
    fit: 'max',
    quality: 40,
    width: expected,
    auto: 'format',
  });
});

it.each([
  ['lies between two buckets', { width: '50%' }, 0, 301],
  ['was never measured', {}, 0, 400],
])('asks for the usual width when the box %s', (_, boundaryDimensions, width, screenWidth) => {
  const measuredDimensions = { width, height: 0 };
  // Half of 301 is 150.5, which falls between the step that ends at 150 and the one that starts at
  // 151.
  expect(generateSrcUri({ buildImageUrl, image, boundaryDimensions, measuredDimensions, screenWidth })).toBe(
    'w275',
  );
});

it('offers a picture for several devices', () => {
  expect(generateSrcSetRn({ buildImageUrl, image })).toEqual([
    { uri: 'w320', width: 320, height: 320 },
    { uri: 'w750', width: 750, height: 750 },
  ]);
  // Heights are the width divided by the ratio, rounded down: 105 / 2 gives 52. Without a ratio,
  // as above, they equal the width.
  expect(generateSrcSetRn({ buildImageUrl, image, viewportWidths: [0, 33], aspectRatio: 2 })).toEqual([
    { uri: 'w106', width: 105, height: 52 },
    { uri: 'w248', width: 247, height: 123 },
  ]);
});
