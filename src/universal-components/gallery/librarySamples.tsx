/*
 * Maps the names of the library's gallery pages to components that draw them, each wrapped in its
 * own provider.
 */
import type { ComponentType } from 'react';
import { PortalRenderer, theme, UclProvider } from '..';
import { ButtonSamples } from './ButtonSamples';
import { CardSamples } from './CardSamples';
import { FormSamples } from './FormSamples';
import { IconSamples } from './IconSamples';
import { InputSamples } from './InputSamples';
import { MessageSamples } from './MessageSamples';
import { PickerSamples } from './PickerSamples';
import { TextSamples } from './TextSamples';

/**
 * Called once for each entry while the module loads, so a page keeps the same component type.
 * Calling it during a render would make a new type each time, and React would remount the page and
 * lose its state. `PortalRenderer` stands inside the provider to get the theme too.
 */
const page = (Samples: ComponentType) => () => (
  <UclProvider theme={theme}>
    <Samples />
    <PortalRenderer />
  </UclProvider>
);

/** The library's pages of the gallery. */
export const librarySamples = {
  'library-text': page(TextSamples),
  'library-icon': page(IconSamples),
  'library-button': page(ButtonSamples),
  'library-input': page(InputSamples),
  'library-picker': page(PickerSamples),
  'library-card': page(CardSamples),
  'library-form': page(FormSamples),
  'library-message': page(MessageSamples),
};
