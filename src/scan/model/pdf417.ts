import { encodePDF417 } from 'etiket/pdf417';

export const BARCODE_BOX = { width: 250, height: 80 } as const;

/** One path for all the dark modules, stretched over the box. */
export function toModulePath(matrix: readonly (readonly boolean[])[]) {
  const h = BARCODE_BOX.height / matrix.length;
  return matrix
    .flatMap((row, r) => {
      const w = BARCODE_BOX.width / row.length;
      return row.map((isDark, c) =>
        isDark ? `M ${c * w} ${r * h} h ${w} v ${h} h -${w} L ${c * w} ${r * h} z ` : '',
      );
    })
    .join('');
}

/** Few columns keep the modules wide enough for a scanner. */
export const drawPdf417 = (text: string) => toModulePath(encodePDF417(text, { columns: 2 }).matrix);
