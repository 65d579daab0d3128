import { type PropsWithChildren, useEffect, useState } from 'react';
import { isAddressDataValid } from '../model/fieldRules';
import { AddressSearchContext, noSearch } from './addressSearchContext';
import { createSearchActions } from './search/searchActions';

/** Stands outside the sheet's provider, so that the sheet's header, body and footer share one search. */
export function AddressSearchProvider({ children }: PropsWithChildren) {
  const [state, setState] = useState(noSearch);
  const [actions] = useState(() => createSearchActions(setState));
  useEffect(() => actions.reset, [actions]);

  const isValid = isAddressDataValid(state.address);
  return (
    <AddressSearchContext value={{ ...state, ...actions, isValid, isSublist: state.lists.length > 1 }}>
      {children}
    </AddressSearchContext>
  );
}
