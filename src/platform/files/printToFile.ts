import { printToFileAsync } from 'expo-print';
import { keepWithDownloads } from './download';

/** Prints a page to a new PDF file on the device, and gives the file's address. */
export async function printToFile(html: string): Promise<string> {
  return keepWithDownloads((await printToFileAsync({ html })).uri);
}
