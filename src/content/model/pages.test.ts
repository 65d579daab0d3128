/*
 * Checks how a path finds its page, and how the embedded pages treat text from outside: what
 * editors type and what the donation form posts.
 */
import { readFormHeight, writeVideoPage } from './embeddedPages';
import { findPageRoute, toSlug } from './staticPages';

/**
 * Both records have the path `terms`, so the first case shows that the last one wins. `conditions`
 * matches by the French path alone.
 */
const routes = [
  { _id: 'old', path: { current: 'terms' } },
  { _id: 'new', path: { current: 'terms' }, localePath: { fr: { current: 'conditions' } } },
];

// `toSlug` takes one slash off each end, so `//terms` becomes `/terms` and matches nothing.
it.each([
  ['/terms/', 'new'],
  ['conditions', 'new'],
  ['//terms', undefined],
])('finds the page at %s', (path, id) => {
  expect(findPageRoute(routes, toSlug(path))?._id).toBe(id);
});

it('lets nothing that editors type become markup in the video’s page', () => {
  const page = writeVideoPage({
    url: '"><script>',
    caption: '<img onerror=x>',
    source: { label: 'Source', link: 'javascript:x' },
    colors: { text: 'black', link: 'red' },
  });
  expect(page).not.toMatch(/<script|<img|javascript:/);
  expect(page).toContain('type="video/mp4"');
});

it('takes only a believable height from the donation form', () => {
  expect(['1534.6', '-5', 'tall', '9999999'].map(readFormHeight)).toEqual([
    1534,
    undefined,
    undefined,
    undefined,
  ]);
});
