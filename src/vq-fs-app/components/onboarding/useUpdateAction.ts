import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import noop from '@/core/utils/noop';

/** Runs after a tile's choice has been saved and shown. Usually it navigates. */
export type FollowUp = () => unknown;
export type TileAction = () => Promise<FollowUp | undefined>;

/** The lock that a screen's tiles share, and a place to keep an action until the guest has confirmed it. */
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
