/*
 * Checks that the coordinates of each suggested city come from the built-in list, in the expected
 * form and without a network request.
 */
import { placeSearch } from './placeSearch';
import { SUGGESTED_CITIES } from './places';

it('knows where the suggested cities are without asking the map service', async () => {
  const ask = jest.spyOn(globalThis, 'fetch');
  for (const { id } of Object.values(SUGGESTED_CITIES).flatMap((cities) => cities ?? []))
    expect(await placeSearch.getPlaceCoordinates(id)).toMatch(/^\d\d\.\d\d,-\d+\.\d\d$/);
  expect(ask).not.toHaveBeenCalled();
});
