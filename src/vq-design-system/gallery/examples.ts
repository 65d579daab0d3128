/*
 * Collects the gallery's pages by file name from four folders and adds the library's own samples.
 * When two sources give the same page name, the later spread wins.
 */
import type { ComponentType } from 'react';
import { librarySamples } from '@/universal-components/gallery/librarySamples';

interface ExampleFiles {
  /**
   * Paths relative to the folder, such as "./ButtonExamples.tsx".
   */
  keys(): string[];
  (file: string): Record<string, ComponentType>;
}
/**
 * The bundler resolves these calls while building, so their arguments have to stay literals.
 */
declare const require: { context(folder: string, isDeep: boolean, names: RegExp): ExampleFiles };

/** `ButtonExamples.tsx` exports `ButtonExamples`, and its page is called "button". */
const findPages = (files: ExampleFiles) =>
  Object.fromEntries(
    files.keys().map((file) => {
      const component = file.replace(/^\.\/|\.tsx$/g, '');
      // The export must be named exactly like its file, or the page has no component.
      return [component.replace('Examples', '').toLowerCase(), files(file)[component]];
    }),
  );

/** The gallery's pages. */
export const examples: Record<string, ComponentType> = {
  ...findPages(require.context('./examples', false, /Examples\.tsx$/)),
  ...librarySamples,
  ...findPages(require.context('../../ui/gallery', false, /Examples\.tsx$/)),
  ...findPages(require.context('../../store-locator/newer/gallery', false, /Examples\.tsx$/)),
  ...findPages(require.context('../../menu/new-menu/gallery', false, /Examples\.tsx$/)),
};
