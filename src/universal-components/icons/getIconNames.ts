import { catalogueNames } from './glyphs';
import { svgLibrary } from './svgLibrary';
// Loading these registers their drawings.
import './brandIcons';
import './brandLogos';
import './sharedIcons';

/** Every icon that can be drawn by name, for a catalogue. */
export const getIconNames = () => [
  ...[...svgLibrary.keys()].map((name) => `custom:${name}`),
  ...catalogueNames,
];
