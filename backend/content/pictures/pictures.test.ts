/*
 * Renders pictures at 200 by 200 pixels and reads their opacity, to check that the edges stay
 * clear and that holes can be seen through. A further test compares the emblem's outline with the
 * app's.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import sharp from 'sharp';
import { emblem } from '../../../src/brand/emblem.ts';
import { allPictures } from './catalogue.ts';
import { menuPictures } from './menuPictures.ts';
import { EMBLEM } from './svg.ts';

const SIZE = 200;

/** How opaque a picture of the menu is at a point of its square. */
async function opacityOf(title: string) {
  const { svg = '' } = allPictures().find((picture) => picture.title === title) ?? {};
  const alpha = await sharp(Buffer.from(svg)).resize(SIZE).extractChannel('alpha').raw().toBuffer();
  // One byte per pixel, row by row: (100, 99) is byte 99 * 200 + 100 = 19900.
  return (x: number, y: number) => (alpha[y * SIZE + x] ?? 0) / 255;
}

test('nothing on the menu is cut off at an edge', async () => {
  const cutOff: string[] = [];
  for (const title of Object.keys(menuPictures)) {
    const at = await opacityOf(title);
    const edges = Array.from({ length: SIZE }, (_, i) => [
      at(i, 0),
      at(0, i),
      at(SIZE - 1, i),
      at(i, SIZE - 1),
    ]);
    // A shadow may fade out there.
    if (Math.max(...edges.flat()) > 0.15) cutOff.push(title);
  }
  assert.deepEqual(cutOff, []);
});

test('one sees through doughnuts and bagels', async () => {
  // The pictures are at half scale here, so pixel (100, 99) is about (200, 198) on the grid of
  // 400.
  for (const title of ['maple-dip', 'sesame-bagel'])
    assert.equal((await opacityOf(title))(100, 99), 0, title);
});

test('the pictures bear the same emblem as the app', () => assert.equal(EMBLEM, emblem.solid));
