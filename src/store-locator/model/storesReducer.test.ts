/*
 * Replays short sequences of actions through the reducer, from the initial state, and checks the
 * nearby list and its error after the last one.
 */
import {
  initialState,
  type StoresAction,
  searchNearbyError,
  searchNearbyRequested,
  searchNearbySuccess,
  setActiveStoreId,
  storesReducer,
} from './storesReducer';

describe('the search state', () => {
  const stateAfter = (...actions: StoresAction[]) => actions.reduce(storesReducer, initialState);
  const [a, b] = [{ _id: 'a' }, { _id: 'b' }];

  it('keeps the active store in front of a list that lacks it', () => {
    expect(
      stateAfter(searchNearbySuccess([a]), setActiveStoreId('a'), searchNearbySuccess([b])).storesNearby,
    ).toEqual([a, b]);
    // No store is active here, so nothing is carried over: being in the earlier list isn't enough
    // to stay.
    expect(stateAfter(searchNearbySuccess([a]), searchNearbySuccess([b])).storesNearby).toEqual([b]);
  });

  it('empties the list on a failure, and forgets the failure with the next search', () => {
    const failure = [searchNearbySuccess([a]), searchNearbyError('down')];
    expect(stateAfter(...failure)).toMatchObject({ storesNearby: [], errorNearby: 'down' });
    expect(stateAfter(...failure, searchNearbyRequested())).toMatchObject({
      errorNearby: null,
      searchingNearby: true,
    });
  });
});
