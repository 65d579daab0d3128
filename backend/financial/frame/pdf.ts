import { buffer } from 'node:stream/consumers';

/** A heading, a paragraph, or a row of a table whose last cell is set to the right. */
export type Block = { heading: string } | string | string[];

/** In points. A page for a phone is read without zooming. */
const PAGES = { letter: { size: [612, 792], margin: 56 }, phone: { size: [340, 600], margin: 24 } };
const INK = '#2b211c';

/** The PDF's built-in fonts have neither the narrow space of French numbers nor the minus sign. */
const plain = (text: string) => text.replace(/\u202f/g, '\u00a0').replace(/\u2212/g, '-');

function drawRow(pdf: PDFKit.PDFDocument, cells: string[]) {
  const margin = pdf.page.margins.left;
  if (pdf.y > pdf.page.height - margin - 30) pdf.addPage();
  const top = pdf.y;
  const right = pdf.page.width - margin;
  const width = (right - margin) / cells.length;
  const bottoms = cells.map((cell, index) => {
    const align = index > 0 && index === cells.length - 1 ? 'right' : 'left';
    return pdf.text(plain(cell), margin + index * width, top, { width, align }).y;
  });
  const bottom = Math.max(top, ...bottoms) + 3;
  pdf.moveTo(margin, bottom).lineTo(right, bottom).lineWidth(0.5).stroke('#e4d9cd');
  pdf.x = margin;
  pdf.y = bottom + 7;
}

/** A real PDF, as the answer to a request. */
export async function pdfResponse(
  title: string,
  blocks: Block[],
  page: keyof typeof PAGES = 'letter',
): Promise<Response> {
  // Loaded late: most runs of the servers never make one.
  const { default: PDFDocument } = await import('pdfkit');
  const pdf = new PDFDocument({ ...PAGES[page], info: { Title: title } });
  pdf.font('Helvetica-Bold').fontSize(12).fillColor('#a3262a').text('Kelms Financial').moveDown(0.5);
  pdf.fontSize(22).fillColor(INK).text(plain(title)).moveDown(0.6);
  for (const block of blocks) {
    pdf.font('Helvetica').fontSize(11);
    if (Array.isArray(block)) drawRow(pdf, block);
    else if (typeof block === 'string') pdf.text(plain(block), { lineGap: 3 }).moveDown(0.7);
    else pdf.moveDown(0.5).font('Helvetica-Bold').fontSize(14).text(plain(block.heading)).moveDown(0.4);
  }
  pdf.end();
  return new Response(await buffer(pdf), { headers: { 'content-type': 'application/pdf' } });
}
