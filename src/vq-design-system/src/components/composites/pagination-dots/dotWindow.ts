export interface Pages {
  maxPage: number;
  curPage: number;
  /** How many dots are visible at once. */
  displayDot: number;
}

/** The first and the last page whose dots are visible. It may reach beyond the pages. */
export type DotWindow = readonly [first: number, last: number];

function openWindow({ maxPage, curPage, displayDot }: Pages): DotWindow {
  if (curPage === 0) return [0, displayDot - 1];
  if (curPage === maxPage - 1) return [maxPage - displayDot, maxPage - 1];
  const first = curPage - Math.floor(displayDot / 2);
  return [first, first + displayDot - 1];
}

/** The window for the current page: it moves by one page when the current page is at its end. */
export function moveWindow(smallDots: DotWindow | undefined, pages: Pages): DotWindow {
  if (!smallDots || smallDots[1] - smallDots[0] !== pages.displayDot - 1) return openWindow(pages);
  const [first, last] = smallDots;
  if (pages.curPage === first && first !== 0) return [first - 1, last - 1];
  if (pages.curPage === last && last !== pages.maxPage - 1) return [first + 1, last + 1];
  return smallDots;
}

/** Small dots at the ends of the window tell that there are more pages. */
export const isSmallDot = (page: number, smallDots: DotWindow, { maxPage, displayDot }: Pages) =>
  smallDots.includes(page) && page !== 0 && page !== maxPage - 1 && maxPage !== displayDot;
