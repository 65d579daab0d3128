/*
 * Checks the two sources of experiment answers: the provider, which goes by flags, and
 * `isNativeNavigationEnabled`, which goes by the stored variants. Each is tested with data that
 * the other would use or ignore.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { LaunchDarklyFlag, LDContext, useLDContext } from '../flags/flagContext';
import WebLocalStorage, { StorageKeys } from '../storage/webLocalStorage';
import { ExperimentsProvider } from './ExperimentsProvider';
import { RunningExperiments, useExperiments } from './experimentsContext';
import { isNativeNavigationEnabled } from './nativeNavigation';

const { NativeNavigation, SimpleHomePage, StaticMenu } = RunningExperiments;

function Providers({ children }: PropsWithChildren) {
  // Only the static menu has a flag value, which leaves the one for native navigation unknown.
  const flags = { [LaunchDarklyFlag.ENABLE_STATIC_MENU]: true };
  return (
    <LDContext value={{ ...useLDContext(), flags }}>
      <ExperimentsProvider>{children}</ExperimentsProvider>
    </LDContext>
  );
}

it('answers from flags, whatever the variant, and from nothing else', async () => {
  // A stored 'treatment' that the provider must ignore: the answer for this experiment below is
  // still false.
  WebLocalStorage.setItem(StorageKeys.AMPLITUDE_VARIANTS, { [SimpleHomePage]: { value: 'treatment' } });
  const { result } = await renderHook(useExperiments, { wrapper: Providers });
  const { variant } = result.current;
  expect(variant(StaticMenu, 'treatment')).toBe(true);
  expect(variant(StaticMenu, 'control')).toBe(true);
  expect(variant(NativeNavigation, 'treatment')).toBeUndefined();
  expect(variant(SimpleHomePage, 'treatment')).toBe(false);
});

it.each([
  ['treatment', true],
  ['control', false],
  [undefined, false],
])('takes native navigation from the stored variant %s: %s', (value, expected) => {
  // For an undefined value the `&&` passes undefined on, so this row covers the case of no stored
  // variants.
  WebLocalStorage.setItem(StorageKeys.AMPLITUDE_VARIANTS, value && { [NativeNavigation]: { value } });
  expect(isNativeNavigationEnabled()).toBe(expected);
});
