/*
 * Checks that the configuration hook follows the guest's region, can ignore it on request, and
 * returns the same object while the region stays the same.
 */
import { renderHook } from '@testing-library/react-native';
import { IntlContext, type LocaleContextValue } from '../locale/intlContext';
import { settings } from './settings';
import { useConfigValue } from './useConfigValue';

/**
 * Kept outside the component so that each render passes the same default object.
 */
const noRestaurants = {};
/**
 * The wrapper reads this variable at each render, so assigning it and rendering again moves the
 * guest to another region.
 */
let region: LocaleContextValue['region'] = 'CA';
const read = () => ({
  regional: useConfigValue<object>({ key: 'restaurants', defaultValue: noRestaurants }),
  general: useConfigValue<object>({ key: 'restaurants', isRegionalized: false }),
  missing: useConfigValue({ key: 'missing' }),
});

it("reads the region's value and keeps a record's identity until the region changes", async () => {
  // Replacing these fields works after import because the lookup reads them from the shared
  // settings at each call.
  settings.config = { restaurants: { search: 'wide', unit: 'mi' } };
  settings.regionalConfig = { CA: { restaurants: { unit: 'km' } } };
  const { result, rerender } = await renderHook(read, {
    wrapper: ({ children }) => <IntlContext value={{ region } as LocaleContextValue}>{children}</IntlContext>,
  });
  const inCanada = result.current;
  expect(inCanada).toEqual({
    regional: { search: 'wide', unit: 'km' },
    general: { search: 'wide', unit: 'mi' },
    missing: '',
  });
  await rerender(undefined);
  // Tests identity, not just equal fields: the lookup builds a new merged object at each call, so
  // the hook has to hold on to the earlier one.
  expect(result.current.regional).toBe(inCanada.regional);

  region = 'US';
  await rerender(undefined);
  // There is no US entry, so the general unit 'mi' returns.
  expect(result.current.regional).toEqual({ search: 'wide', unit: 'mi' });
  expect(result.current.general).toEqual(inCanada.general);
});
