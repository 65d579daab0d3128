import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Locator } from '@playwright/test';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';

const wasm = readFileSync(createRequire(import.meta.url).resolve('zxing-wasm/reader/zxing_reader.wasm'));
prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(wasm).buffer } });

/** Reads a code from a picture of the element, as a restaurant's scanner would. */
export async function readCode(element: Locator, format: 'QRCode' | 'PDF417') {
  const picture = await element.screenshot();
  return (await readBarcodes(new Uint8Array(picture), { formats: [format] }))[0]?.text ?? '';
}
