import type { ComponentType } from 'react';
import { theme, UclProvider } from '..';
import { ButtonSamples } from './ButtonSamples';
import { IconSamples } from './IconSamples';
import { InputSamples } from './InputSamples';
import { TextSamples } from './TextSamples';

const page = (Samples: ComponentType) => () => (
  <UclProvider theme={theme}>
    <Samples />
  </UclProvider>
);

/** The library's pages of the gallery. */
export const librarySamples = {
  'library-text': page(TextSamples),
  'library-icon': page(IconSamples),
  'library-button': page(ButtonSamples),
  'library-input': page(InputSamples),
};
