import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import chromium from '@sparticuz/chromium';

const isExecutable = (file: string) => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The browser that CHROMIUM names, else one on the PATH, else the build that comes with the packages. */
export async function findChromium(): Promise<string> {
  const named = process.env.CHROMIUM;
  if (named) return named;
  const installed = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder: string) => ['chromium', 'google-chrome'].map((name) => join(folder, name)))
    .find(isExecutable);
  return installed ?? chromium.executablePath();
}
