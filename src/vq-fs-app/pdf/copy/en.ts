/**
 * English wording for the PDF screen, shown when sharing a document fails.
 */
export const en = {
  pdfDisplayScreen: { sharePdfError: 'We couldn’t share this document. Please try again.' },
};
