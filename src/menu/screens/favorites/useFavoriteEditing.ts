import {
  type NavigationAction,
  StackActions,
  useNavigation,
  usePreventRemove,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useFavoriteActions } from '@/cart/accessors/useFavoriteOrders';
import { useFavoritesContext } from '@/cart/favoritesContext';
import type { FavoriteOrder } from '@/cart/model/favorites';
import { useBusyAction } from '@/core/utils/useBusyAction';

/** The edited copy of a saved favourite, and the ways out of its editor. */
export function useFavoriteEditing(saved: FavoriteOrder) {
  const navigation = useNavigation();
  const { tempFavorite, isPendingSave, setCurrentEditingFavorite, cancelEditing } = useFavoritesContext();
  const { update, remove } = useFavoriteActions();
  /** The navigation that was stopped to ask about unsaved changes. */
  const [heldExit, setHeldExit] = useState<NavigationAction | null>(null);
  const [exit, setExit] = useState<NavigationAction | null>(null);

  const isBeingEdited = tempFavorite?.favoriteId === saved.favoriteId;
  const favorite = isBeingEdited ? tempFavorite : saved;
  const hasChanges = Boolean(isBeingEdited && isPendingSave);
  // While there are no changes, the edited copy follows the saved favourite.
  useEffect(() => {
    if (hasChanges || exit) return;
    cancelEditing?.();
    setCurrentEditingFavorite?.(saved);
  }, [saved, hasChanges, exit, cancelEditing, setCurrentEditingFavorite]);

  usePreventRemove(hasChanges && !exit, ({ data }) => setHeldExit(data.action));
  const go = useEffectEvent((action: NavigationAction) => {
    navigation.dispatch(action);
    cancelEditing?.();
  });
  // In an effect, since `usePreventRemove` must be off before the navigation can go on.
  useEffect(() => {
    if (exit) go(exit);
  }, [exit]);

  const stay = () => setHeldExit(null);
  const leave = () => {
    stay();
    setExit(heldExit ?? StackActions.pop());
  };
  const [leaveAfter, isSaving] = useBusyAction(async (request: () => Promise<boolean>) => {
    stay();
    // A guest who has gone on meanwhile may be changing the next line.
    if ((await request()) && navigation.isFocused()) leave();
  });

  return {
    favorite,
    hasChanges,
    isSaving,
    isAskingToSave: heldExit !== null,
    stay,
    discard: leave,
    save: () => (favorite.name ? leaveAfter(() => update(favorite)) : stay()),
    deleteFavorite: () => leaveAfter(() => remove(favorite.favoriteId, 'removeFavoriteOrderSucess')),
  };
}
