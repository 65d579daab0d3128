/*
 * Loads single sections, pickers, combos and items on request and keeps the last one of each kind.
 * The kinds have separate states, so loading a combo leaves the item alone. `getMenuObject` only
 * reads: it looks in the loaded menu's sections and in what the four loaders hold.
 */
import { useRef, useState } from 'react';
import { logFailure } from '@/core/logging/logFailure';
import { useStableCallback } from '@/core/utils/useStableCallback';
import type { MenuDetails, MenuObjectResult } from '../mainMenuContext';
import { parseMenuObjectId } from '../model/identifiers';
import type { Combo, Item, MenuObject, Picker, Section } from '../model/menuObject';
import { loadMenuObject, useServers } from './menuRequests';

function useLastLoaded<Kind extends MenuObject>(type: Kind['_type']) {
  const servers = useServers();
  const [state, setState] = useState<{ loading: boolean; data?: Kind }>({ loading: false });
  // A ref, because the code after the `await` needs the newest number and not that of its own
  // render.
  const lastRequest = useRef(0);
  const load = useStableCallback(async (id: string) => {
    lastRequest.current += 1;
    const request = lastRequest.current;
    // The previous object stays available while the next one loads.
    setState((last) => ({ ...last, loading: true }));
    const data = await loadMenuObject(servers, { type, id }).catch(
      logFailure(`A menu ${type} could not be loaded`),
    );
    // Only the newest request may write. If the latte is request 1 and the cappuccino request 2, a
    // late latte finds 2 here and is dropped, and `loading` stays true until the cappuccino is
    // settled.
    if (request === lastRequest.current)
      setState({ loading: false, data: (data ?? undefined) as Kind | undefined });
  });
  return [load, state] as const;
}

/** `sections` are those of the loaded menu, by id. */
export function useMenuDetails(sections: ReadonlyMap<string, MenuObject>) {
  const [getSection, section] = useLastLoaded<Section>('section');
  const [getPickerDetail, picker] = useLastLoaded<Picker>('picker');
  const [getComboDetail, combo] = useLastLoaded<Combo>('combo');
  const [getItemDetail, item] = useLastLoaded<Item>('item');

  const getMenuObject = (menuObjectId: string): MenuObjectResult => {
    const { type, id } = parseMenuObjectId(menuObjectId);
    // Undefined for a type without a loader. Such an id gives no data instead of an error.
    const last = { section, picker, combo, item }[type];
    // The last one loaded may have another id, and must not be passed off as the one asked for.
    const data = last?.data?._id === id ? last.data : undefined;
    // The loaded menu's section comes before one loaded by itself.
    return type === 'section'
      ? { loading: false, data: sections.get(id) ?? data }
      : { loading: last?.loading ?? false, data };
  };

  const details: MenuDetails = {
    getSection,
    getPickerDetail,
    getComboDetail,
    getItemDetail,
    pickerLoading: picker.loading,
    pickerData: picker.data && { Picker: picker.data },
    comboLoading: combo.loading,
    comboData: combo.data && { Combo: combo.data },
    itemLoading: item.loading,
    itemData: item.data && { Item: item.data },
  };
  return { ...details, getMenuObject };
}
