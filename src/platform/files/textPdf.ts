/** In points. */
export const LETTER = { width: 612, height: 792 };

export interface PrintedLine {
  text: string;
  /** From the page's upper left corner to the line's lower left one. */
  x: number;
  y: number;
  size: number;
  isBold: boolean;
}

/** The built-in fonts know the Western European letters. All but plain ones are written as octal codes. */
const encode = (text: string) =>
  text.replaceAll('’', "'").replace(/[^\w ]/gu, (character) => {
    const code = character.codePointAt(0) ?? 0;
    return code < 256 ? `\\${code.toString(8).padStart(3, '0')}` : '?';
  });

const font = (name: string) =>
  `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;

/** A PDF of one page that holds nothing but text. */
export function writeTextPdf(lines: readonly PrintedLine[]): string {
  const content = lines
    .map(
      ({ text, x, y, size, isBold }) =>
        `BT /${isBold ? 'Bold' : 'Plain'} ${size} Tf ${x} ${LETTER.height - y} Td (${encode(text)}) Tj ET`,
    )
    .join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${LETTER.width} ${LETTER.height}] /Contents 4 0 R /Resources << /Font << /Plain 5 0 R /Bold 6 0 R >> >> >>`,
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    font('Helvetica'),
    font('Helvetica-Bold'),
  ];
  let file = '%PDF-1.4\n';
  let places = '0000000000 65535 f \n';
  for (const [index, object] of objects.entries()) {
    places += `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
  }
  const count = objects.length + 1;
  return `${file}xref\n0 ${count}\n${places}trailer\n<< /Size ${count} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
}
