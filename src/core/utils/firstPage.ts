let standing = Promise.resolve();

/** Resolves once the first page is on the screen. Await it before work that the first page doesn't need. */
export const whenFirstPageStands = () => standing;

/** Called by the app's root at the start. Call the returned function when the first page has been drawn. */
export function expectFirstPage() {
  let release: () => void;
  standing = new Promise((resolve) => {
    release = resolve;
  });
  return () => void requestAnimationFrame(() => setTimeout(release));
}
