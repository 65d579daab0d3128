/*
 * Makes a PDF from HTML by having the browser lay the page out in an invisible frame, measuring
 * where each word lands, and giving the resulting lines to `writeTextPdf`. The frame has to stay
 * attached until the last text node is measured.
 */
import { keepWithDownloads } from './download';
import { LETTER, type PrintedLine, writeTextPdf } from './textPdf';

function layOut(html: string) {
  const frame = document.createElement('iframe');
  // Lets this code read `contentDocument`, while scripts in the page remain blocked.
  frame.sandbox.add('allow-same-origin');
  // One CSS pixel stands for one point of the PDF, so measured positions need no scaling.
  frame.style.cssText = `position:fixed;visibility:hidden;border:0;width:${LETTER.width}px;height:${LETTER.height}px`;
  frame.srcdoc = html;
  return new Promise<HTMLIFrameElement>((resolve) => {
    frame.onload = () => resolve(frame);
    document.body.append(frame);
  });
}

/**
 * Words whose boxes share a bottom edge form one line. If "Pay to Ann" wraps before "Ann", this
 * gives "Pay to" and "Ann", each at the x of its first word.
 */
function linesOf(page: Document, node: Node): PrintedLine[] {
  const { fontSize, fontWeight } = getComputedStyle(node.parentElement ?? page.body);
  const range = page.createRange();
  const lines = new Map<number, PrintedLine>();
  for (const { 0: word, index } of (node.textContent ?? '').matchAll(/\S+/g)) {
    range.setStart(node, index);
    range.setEnd(node, index + word.length);
    const { left: x, bottom: y } = range.getBoundingClientRect();
    const line = lines.get(y);
    if (line) line.text += ` ${word}`;
    else
      lines.set(y, { text: word, x, y, size: Number.parseFloat(fontSize), isBold: Number(fontWeight) > 500 });
  }
  return [...lines.values()];
}

/** A browser prints only through its own dialog. This makes a PDF of one page with the words where they stand. */
export async function printToFile(html: string): Promise<string> {
  const frame = await layOut(html);
  const page = frame.contentDocument as Document;
  const texts = page.createTreeWalker(page.body, NodeFilter.SHOW_TEXT);
  const lines: PrintedLine[] = [];
  while (texts.nextNode()) lines.push(...linesOf(page, texts.currentNode));
  frame.remove();
  return keepWithDownloads(URL.createObjectURL(new Blob([writeTextPdf(lines)], { type: 'application/pdf' })));
}
