let standing = Promise.resolve();

/** For work that the first page doesn't need, and that would hold it up. */
export const whenFirstPageStands = () => standing;

/** The app's root calls it at the start, and what it gives once the first page has been drawn. */
export function expectFirstPage() {
  let release: () => void;
  standing = new Promise((resolve) => {
    release = resolve;
  });
  return () => void requestAnimationFrame(() => setTimeout(release));
}
