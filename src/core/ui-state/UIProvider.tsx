/*
 * Holds the interface state that screens share: the bottom sheet, the quick actions tab, the
 * bottom bar, the theme and the insets. The values live in React state and go out through the
 * context together with their setters. The sheet's reset functions build on the pure helpers and
 * update from the current options, so a caller may keep an old copy of them.
 */
import { type PropsWithChildren, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppDependencies } from '../container/appContext';
import { initialSheetOptions, withoutContents, withResetProps } from './sheetOptions';
import { type ColorMode, UIContext } from './uiContext';

/** Stands directly around the root navigator, so that every screen, the tab bar and the sheet share it. */
export function UIProvider({ children }: PropsWithChildren) {
  const { cache } = useAppDependencies();
  const deviceInsets = useSafeAreaInsets();
  const [sheetOpen, setSheetOpen] = useState(false);
  const [snapIndex, setSnapIndex] = useState(0);
  const [sheetOptions, setSheetOptions] = useState(initialSheetOptions);
  const [currentQuickActionsTab, setCurrentQuickActionsTab] = useState(0);
  const [hideBottomBar, setHideBottomBar] = useState(false);
  const [disableBottomSafeAreaEdge, setDisableBottomSafeAreaEdge] = useState(false);
  // Read from the cache only at the first draw; a missing entry gives "light".
  const [currTheme, setCurrTheme] = useState<ColorMode>(() =>
    cache.get('isDarkMode', 'boolean') === true ? 'dark' : 'light',
  );
  const [insets, setInsets] = useState(deviceInsets);
  // A ref, because a change of focus must not redraw the readers.
  const focusedModuleName = useRef('');

  return (
    <UIContext
      value={{
        sheetOpen,
        setSheetOpen,
        snapIndex,
        setSnapIndex,
        sheetOptions,
        setSheetOptions,
        resetSheetProps: (withDefaults = true) =>
          setSheetOptions((options) => withResetProps(options, withDefaults)),
        // Returning the same options leaves the state as it is. With body A given while the sheet
        // shows B, B stays; with no body, the sheet is emptied whatever it shows.
        resetSheetContents: (body) =>
          setSheetOptions((options) =>
            body && body !== options.sheetContent.bodyContent ? options : withoutContents(options),
          ),
        resetSheet: (withDefaults = true) =>
          setSheetOptions((options) => ({ ...withResetProps(options, withDefaults), sheetContent: {} })),
        currentQuickActionsTab,
        setCurrentQuickActionsTab,
        getFocusedModuleName: () => focusedModuleName.current,
        setFocusedModuleName: (name) => {
          focusedModuleName.current = name;
        },
        hideBottomBar,
        setHideBottomBar,
        disableBottomSafeAreaEdge,
        setDisableBottomSafeAreaEdge,
        currTheme,
        setCurrTheme,
        insets,
        setInsets,
      }}
    >
      {children}
    </UIContext>
  );
}
