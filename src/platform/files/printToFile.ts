import { printToFileAsync } from 'expo-print';

/** Prints a page to a new PDF file on the device, and gives the file's address. */
export async function printToFile(html: string): Promise<string> {
  return (await printToFileAsync({ html })).uri;
}
