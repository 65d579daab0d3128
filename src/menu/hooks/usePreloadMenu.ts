import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useLocale } from '@/core/locale/intlContext';
import { debounce } from '@/core/utils/general';
import { useStoreContext } from '@/restaurants/storeContext';
import { useMainMenuContext } from '../mainMenuContext';
import { useFeatureMenu } from './useFeatureMenu';

/**
 * Preloads the menu from a screen that leads to it. Debounced, because menu id, store and region arrive one after the
 * other.
 */
export function usePreloadMenu() {
  const { store } = useStoreContext();
  const { menuId } = useFeatureMenu();
  const { getMainMenu } = useMainMenuContext();
  const { region } = useLocale();
  const isFocused = useIsFocused();
  const [loadSoon] = useState(() => debounce(getMainMenu));

  const preload = useEffectEvent(
    (wanted: { menuId: string; region: string; storeNumber?: string | null }) => {
      if (isFocused && wanted.menuId) loadSoon(wanted.menuId);
    },
  );
  useEffect(() => preload({ menuId, region, storeNumber: store.number }), [menuId, region, store.number]);
}
