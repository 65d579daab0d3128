import { showStandInSheet } from '../standInSheet.web';

/** Offers to save the file. `uri` has the file's name after a "#". */
export async function shareFile(uri: string, { mimeType, UTI }: { mimeType: string; UTI: string }) {
  const [href, name = `document${UTI}`] = uri.split('#');
  const download = decodeURIComponent(name);
  const choice = await showStandInSheet('Share', [download, mimeType], ['Save', 'Close']);
  if (choice === 'Save') Object.assign(document.createElement('a'), { href, download }).click();
}
