import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import noop from '@/core/utils/noop';

/** What a tile does once its press has been seen and saved. Usually it navigates. */
export type FollowUp = () => unknown;
export type TileAction = () => Promise<FollowUp | undefined>;

/** The lock that a screen's `ActionTile`s share, and a place for an action that must wait for the guest's yes. */
export function useUpdateAction() {
  const [updateAction, setUpdateAction] = useState<TileAction>();
  const actionLockRef = useRef(false);
  useFocusEffect(
    useCallback(() => {
      actionLockRef.current = false;
    }, []),
  );

  const createAction = (condition: boolean, action: TileAction): ReturnType<TileAction> => {
    if (!condition) return action();
    setUpdateAction(() => action);
    return Promise.resolve(noop);
  };
  return { updateAction, createAction, actionLockRef };
}
