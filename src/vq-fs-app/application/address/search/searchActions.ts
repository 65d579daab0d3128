/*
 * Turns typing and presses into requests and writes the outcome into the search state through the
 * setter it is given. Each action first calls `begin`, which outdates earlier work and sets the
 * interim state; those that need an answer then call `load`. The counter and timer live in the
 * closure, so one set of actions must serve a search for its whole life.
 */
import type { Dispatch, SetStateAction } from 'react';
import { logFsFailure } from '../../../analytics/logFsFailure';
import { accepted } from '../../../api/answers';
import type { Language } from '../../../copy/copy';
import { validateAddressForbiddenCharacters } from '../../model/fieldRules';
import { findAddresses, retrieveAddress } from '../../model/kycApi';
import { mapProvinceToCode } from '../../model/provinces';
import { type AddressSearchState, noSearch } from '../addressSearchContext';
import { validateAddressFindResponse } from './searchResults';

const TYPING_PAUSE_MS = 300;
const SHORTEST_SEARCH = 3;

type Change = (state: AddressSearchState) => Partial<AddressSearchState>;

const find = async (query: Parameters<typeof findAddresses>[0]) =>
  validateAddressFindResponse((await accepted(findAddresses(query))).items);

/** Every action clears the selection and ignores answers to earlier requests. */
export function createSearchActions(setState: Dispatch<SetStateAction<AddressSearchState>>) {
  let latest = 0;
  let pause: ReturnType<typeof setTimeout> | undefined;

  const apply = (change: Change) => setState((state) => ({ ...state, ...change(state) }));

  // Rebuilds the state from `noSearch`, so a failure, a loading mark or an address vanishes unless
  // `change` sets it. Only the text and the lists carry over.
  function begin(change: Change) {
    latest += 1;
    clearTimeout(pause);
    setState((state) => ({
      ...noSearch,
      searchValue: state.searchValue,
      lists: state.lists,
      ...change(state),
    }));
  }

  async function load(ask: () => Promise<Change>) {
    // For a search this runs when the pause ends. A newer action would have cancelled the timer,
    // so the number still belongs to this request.
    const number = latest;
    const change = await ask().catch((error: unknown): Change => {
      logFsFailure('The address search failed')(error);
      // The lists stay, so the applicant can choose again from the same results.
      return () => ({ hasFailed: true, selectedId: undefined });
    });
    // If request 1 answers after action 2 has begun, 1 differs from 2 and the answer is dropped,
    // its loading mark included.
    if (number === latest) apply((state) => ({ ...change(state), isLoading: false }));
  }

  return {
    search(searchValue: string, language: Language) {
      const text = searchValue.trim();
      const isWorthAsking = text.length >= SHORTEST_SEARCH && validateAddressForbiddenCharacters(text);
      if (!isWorthAsking) return begin(() => ({ searchValue, lists: [] }));
      // Open groups close, but the first list stays on screen until the new results replace it.
      begin(({ lists }) => ({ searchValue, lists: lists.slice(0, 1), isLoading: true }));
      const ask = async () => {
        const items = await find({ text, language });
        return () => ({ lists: [items] });
      };
      pause = setTimeout(() => load(ask), TYPING_PAUSE_MS);
    },

    openGroup(text: string, groupId: string, language: Language) {
      begin(() => ({ isLoading: true }));
      void load(async () => {
        const members = await find({ text, groupId, language });
        // Appending keeps the earlier lists, so `onBackPress` can return to them by dropping the
        // last one.
        return ({ lists }) => ({ lists: [...lists, members] });
      });
    },

    select(selectedId: string, language: Language) {
      begin(() => ({ selectedId, isLoading: true }));
      void load(async () => {
        const address = await accepted(retrieveAddress(selectedId, language));
        return () => ({ address: { ...address, province: mapProvinceToCode(address.province) } });
      });
    },

    onBackPress: () => begin(({ lists }) => ({ lists: lists.slice(0, -1) })),

    // Also raises the counter, so a late answer can't refill a search that was cleared.
    reset: () => begin(() => noSearch),
  };
}
