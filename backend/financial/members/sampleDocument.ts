import type { Route } from '../../servers/httpServer.ts';
import { pdfResponse } from '../frame/pdf.ts';

const clauses = Array.from({ length: 30 }, (_, index) => [
  { heading: `Clause ${index + 1}` },
  'Sample text. It fills the page and binds nobody.',
]);

/** Several pages, for the diagnostics' test of the viewer. */
export const sampleDocument: Route = {
  path: '/financial-documents/sample.pdf',
  handle: () => pdfResponse('Sample agreement', clauses.flat()),
};
