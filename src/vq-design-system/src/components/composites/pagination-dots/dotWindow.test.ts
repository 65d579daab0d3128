/*
 * Replays visits to pages: each case starts without a window, feeds the visited pages to
 * moveWindow in turn, and then checks the final window and which dots are small.
 */
import { type DotWindow, isSmallDot, moveWindow } from './dotWindow';

/**
 * Name, maxPage, displayDot, pages visited, expected window, pages with small dots.
 */
const visits: [string, number, number, number[], DotWindow, number[]][] = [
  ['as many dots as pages', 5, 5, [0, 4], [0, 4], []],
  ['at the start', 10, 5, [0], [0, 4], [4]],
  ['moved on by one', 10, 5, [0, 4], [1, 5], [1, 5]],
  ['and back', 10, 5, [0, 4, 1], [0, 4], [4]],
  ['at the end', 10, 5, [9], [5, 9], [5]],
  ['an even number, opened in the middle', 10, 4, [5], [3, 6], [3, 6]],
  ['an odd number, opened in the middle', 10, 5, [5], [3, 7], [3, 7]],
  ['fewer pages than dots', 3, 5, [0], [0, 4], []],
];

test.each(visits)('%s', (_, maxPage, displayDot, visited, expected, small) => {
  const pagesAt = (curPage: number) => ({ maxPage, displayDot, curPage });
  // Starting from undefined makes the first visit open the window and the later ones move it: 0,
  // 4, 1 gives [0, 4], [1, 5], [0, 4].
  const smallDots = visited.reduce<DotWindow | undefined>(
    (window, page) => moveWindow(window, pagesAt(page)),
    undefined,
  );
  expect(smallDots).toEqual(expected);
  const pages = Array.from({ length: maxPage }, (_, page) => page);
  expect(pages.filter((page) => isSmallDot(page, expected, pagesAt(0)))).toEqual(small);
});
