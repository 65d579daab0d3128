import { act } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

/** Tells all who have listened since the last `mockClear` of `AppState.addEventListener`, one state after the other. */
export async function changeAppState(...states: AppStateStatus[]) {
  for (const state of states)
    await act(async () => {
      AppState.currentState = state;
      for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state as never);
    });
}

export const leaveAndReturnToApp = () => changeAppState('background', 'active');
