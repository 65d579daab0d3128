import type { ReactNode } from 'react';
import type { EdgeInsets } from 'react-native-safe-area-context';
import noop from '../utils/noop';
import { createQuietContext } from '../utils/quietContext';
import { initialSheetOptions, type SheetOptions } from './sheetOptions';

export type ColorMode = 'light' | 'dark';

export interface UIContextValue {
  /** The app's one bottom sheet: any screen fills it and opens it. */
  sheetOpen: boolean;
  setSheetOpen: (isOpen: boolean) => void;
  /** Which of the sheet's detents to snap to. */
  snapIndex: number;
  setSnapIndex: (index: number) => void;
  sheetOptions: SheetOptions;
  setSheetOptions: (options: SheetOptions) => void;
  /** Puts the sheet's settings back, or takes them away when given false. */
  resetSheetProps: (withDefaults?: boolean) => void;
  /** With a body, this only empties a sheet that has it. */
  resetSheetContents: (body?: ReactNode) => void;
  resetSheet: (withDefaults?: boolean) => void;
  /** 0 shows "for you" on the home screen, 1 "order again". */
  currentQuickActionsTab: number;
  setCurrentQuickActionsTab: (index: number) => void;
  /** The mini-app that has the focus, or the empty text. Setting it redraws nothing. */
  getFocusedModuleName: () => string;
  setFocusedModuleName: (name: string) => void;
  hideBottomBar: boolean;
  setHideBottomBar: (isHidden: boolean) => void;
  disableBottomSafeAreaEdge: boolean;
  setDisableBottomSafeAreaEdge: (isDisabled: boolean) => void;
  currTheme: ColorMode;
  setCurrTheme: (theme: ColorMode) => void;
  insets: EdgeInsets;
  setInsets: (insets: EdgeInsets) => void;
}

const uiContext = createQuietContext<UIContextValue>({
  sheetOpen: false,
  setSheetOpen: noop,
  snapIndex: 0,
  setSnapIndex: noop,
  sheetOptions: initialSheetOptions,
  setSheetOptions: noop,
  resetSheetProps: noop,
  resetSheetContents: noop,
  resetSheet: noop,
  currentQuickActionsTab: 0,
  setCurrentQuickActionsTab: noop,
  getFocusedModuleName: () => '',
  setFocusedModuleName: noop,
  hideBottomBar: false,
  setHideBottomBar: noop,
  disableBottomSafeAreaEdge: false,
  setDisableBottomSafeAreaEdge: noop,
  currTheme: 'light',
  setCurrTheme: noop,
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
  setInsets: noop,
});

export const UIContext = uiContext.Provider;
export const useUIContext = uiContext.useMembers;
