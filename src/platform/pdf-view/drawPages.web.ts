/** Sharp on a phone's screen. */
const PAGE_PIXELS = 1200;

/** A canvas for each page, named by the page's words. Not every browser has a PDF viewer of its own. */
export async function drawPages(uri: string) {
  const [{ getDocument }, file] = await Promise.all([import('unpdf/pdfjs'), fetch(uri)]);
  const task = getDocument({ data: await file.arrayBuffer(), useSystemFonts: true });
  try {
    const pdf = await task.promise;
    const canvases: HTMLCanvasElement[] = [];
    for (let number = 1; number <= pdf.numPages; number++) {
      const page = await pdf.getPage(number);
      const viewport = page.getViewport({ scale: PAGE_PIXELS / page.getViewport({ scale: 1 }).width });
      const { items } = await page.getTextContent();
      const canvas = Object.assign(document.createElement('canvas'), {
        width: viewport.width,
        height: viewport.height,
        role: 'img',
        ariaLabel: items.map((item) => ('str' in item ? item.str : '')).join(' '),
      });
      canvas.style.cssText = 'display: block; width: 100%; margin-bottom: 8px';
      await page.render({ canvas, viewport }).promise;
      canvases.push(canvas);
    }
    return canvases;
  } finally {
    await task.destroy();
  }
}
