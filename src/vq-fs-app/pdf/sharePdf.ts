/*
 * Turns a document's title into a plain file name, downloads the PDF to the cache under it and
 * hands that file on for sharing.
 */
import { capitalize } from '@/core/utils/general';
import { downloadToCache } from '@/platform/files/download';
import { shareFile } from '@/platform/files/shareFile';

/** "Terms & CONDITIONS" gives "Terms_Conditions". */
export const formatPdfTitle = (title: string) =>
  title
    .replace(/[^A-Za-z0-9 ]/g, '')
    .split(' ')
    .filter(Boolean)
    .map((word) => capitalize(word.toLowerCase()))
    .join('_');

/**
 * Rejects if either step fails; the caller has to report it.
 */
export async function sharePdf(title: string, url: string) {
  const file = await downloadToCache(url, `${formatPdfTitle(title)}.pdf`);
  await shareFile(file, { UTI: '.pdf', mimeType: 'application/pdf' });
}
