import type { ComponentType } from 'react';
import { librarySamples } from '@/universal-components/gallery/librarySamples';

interface ExampleFiles {
  keys(): string[];
  (file: string): Record<string, ComponentType>;
}
declare const require: { context(folder: string, isDeep: boolean, names: RegExp): ExampleFiles };

const files = require.context('./examples', false, /Examples\.tsx$/);

/** The gallery's pages. `examples/ButtonExamples.tsx` exports `ButtonExamples`, and its page is called "button". */
export const examples: Record<string, ComponentType> = {
  ...Object.fromEntries(
    files.keys().map((file) => {
      const component = file.replace(/^\.\/|\.tsx$/g, '');
      return [component.replace('Examples', '').toLowerCase(), files(file)[component]];
    }),
  ),
  ...librarySamples,
};
