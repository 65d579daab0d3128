/*
 * Draws each gallery page in a dark theme with enlarged text and fails if React logs an error,
 * then checks that three layers can be opened on top of one another. The pages are collected from
 * the folders when the tests are defined, so a new page is covered without being listed here.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { renderWithProviders } from '#tests/renderWithProviders';
import { LayerExamples } from '@/ui/gallery/LayerExamples';
import { librarySamples } from '@/universal-components/gallery/librarySamples';
import { darkTheme } from '../src/theme/darkTheme';
import { VqdProvider } from '../src/VqdProvider';
import { enlargeText } from './enlargeText';

/**
 * Given as initialMetrics because no native side measures the screen in a test, and
 * SafeAreaProvider draws its children only once it has insets.
 */
const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

// The gallery finds its pages through the bundler, which isn't here.
const pagesIn = (folder: string) =>
  readdirSync(join(__dirname, folder))
    .filter((file) => file.endsWith('Examples.tsx'))
    .flatMap((file) => Object.entries<ComponentType>(require(join(__dirname, folder, file))));

/**
 * Pairs of a name and a component. Each export of an Examples file becomes a page, helpers such as
 * Stage included, so whatever is exported there must draw without props.
 */
const pages = [...pagesIn('examples'), ...pagesIn('../../ui/gallery'), ...Object.entries(librarySamples)];

it.each(pages)('draws %s, dark and with large text, without a complaint of React', async (_name, Page) => {
  // spyOn returns the existing spy if console.error is already being watched, so mockClear is
  // needed to keep one page's errors from counting against the next.
  const complain = jest.spyOn(console, 'error').mockClear();
  await renderWithProviders(
    <SafeAreaProvider initialMetrics={phone}>
      <VqdProvider theme={enlargeText(darkTheme, 1.4)}>
        <Page />
      </VqdProvider>
    </SafeAreaProvider>,
  );
  // Animations go on by themselves.
  expect(complain.mock.calls.filter(([text]) => !String(text).includes('act('))).toEqual([]);
});

it('opens a dialog over a modal over a sheet', async () => {
  await renderWithProviders(
    <SafeAreaProvider initialMetrics={phone}>
      <VqdProvider>
        <LayerExamples />
      </VqdProvider>
    </SafeAreaProvider>,
  );
  // The presses run one after another, and findByRole waits for its button, so a button that
  // appears only once the layer before has opened is still found.
  for (const name of ['Sheet', 'Modal', 'Dialog'])
    await fireEvent.press(await screen.findByRole('button', { name }));

  expect(await screen.findByText('Remove it?')).toBeOnTheScreen();
});
