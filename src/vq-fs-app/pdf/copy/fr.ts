/*
 * French wording for the PDF screen, with its keys held to the English ones.
 */
import type { en } from './en';

export const fr: typeof en = {
  pdfDisplayScreen: { sharePdfError: 'Impossible de partager ce document. Veuillez réessayer.' },
};
