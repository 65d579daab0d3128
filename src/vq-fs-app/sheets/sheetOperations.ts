/*
 * Builds the functions that change the sheet's state. Each change is computed from the state
 * before it, so several calls in a row add up. Opening sets the variant, its options and fresh
 * container props, the setters merge into one part, and closing restores `closedSheet`. Leaving a
 * held sheet only marks it, and the end of the hold then closes it.
 */
import type { ReactNode } from 'react';
import {
  closedSheet,
  DEFAULT_SHEET_PROPS,
  type DropdownSheetOptions,
  type LabelledOption,
  type RegularSheetProps,
  type SearchableDropdownContentProps,
  type SearchableDropdownFooterProps,
  type SearchableDropdownSheetOptions,
  type SheetContainerProps,
  type SheetOptions,
  type SheetState,
} from './sheetOptions';

/**
 * The members that are objects and can be merged. The variant and the two flags are plain values.
 */
type Part = Exclude<keyof SheetState, '_variant' | 'isHeld' | 'isLeft'>;

/**
 * Starts from the defaults, so nothing of the last sheet's container remains. `overlayVisible`
 * comes last and wins over the caller's value. If `isLeft` stayed true, the new sheet would close
 * at the end of its first hold.
 */
const opened = (props?: SheetContainerProps) => ({
  isHeld: false,
  isLeft: false,
  sheetContainerProps: { ...DEFAULT_SHEET_PROPS, ...props, overlayVisible: true },
});

/** Every change to the sheet's state. The sheet itself opens and closes after `_variant`. */
export function createSheetOperations(update: (change: (state: SheetState) => SheetState) => void) {
  const set = (members: Partial<SheetState>) => update((state) => ({ ...state, ...members }));
  // Merges one level deep: a field that is returned replaces the old one whole. That is why the
  // setters for nested parts spread the old value themselves. Without this, a new body would drop
  // the footer.
  const merge = <Name extends Part>(
    name: Name,
    fields: (part: SheetState[Name]) => Partial<SheetState[Name]>,
  ) => update((state) => ({ ...state, [name]: { ...state[name], ...fields(state[name]) } }));
  const resetSheet = () => update(() => closedSheet);

  return {
    closeSheet: resetSheet,
    resetSheet,
    // For example, `leaveSheet` during a hold sets `isLeft`, and `holdSheet(false)` then gives
    // `closedSheet`. If the sheet wasn't left, the same call only clears `isHeld`.
    holdSheet: (isHeld: boolean) =>
      update((state) => (state.isLeft && !isHeld ? closedSheet : { ...state, isHeld })),
    /** Closes the sheet at once, or when it isn't held any more. */
    leaveSheet: () => update((state) => (state.isHeld ? { ...state, isLeft: true } : closedSheet)),
    setSheetContainerProps: (props: SheetContainerProps) => merge('sheetContainerProps', () => props),

    openSheet: (sheetOptions: SheetOptions) =>
      set({
        _variant: 'regular',
        sheetOptions,
        ...opened(sheetOptions.sheetContainerProps),
      }),
    setSheetBody: (bodyContent: ReactNode) =>
      merge('sheetOptions', ({ sheetContent }) => ({ sheetContent: { ...sheetContent, bodyContent } })),
    setSheetFooter: (footerContent: ReactNode) =>
      merge('sheetOptions', ({ sheetContent }) => ({ sheetContent: { ...sheetContent, footerContent } })),
    // A key given as `undefined` removes that part, as `{ headerProps: undefined }` does with the
    // header. A key left out keeps its part.
    setSheetProps: (props: RegularSheetProps) =>
      merge('sheetOptions', ({ sheetProps }) => ({ sheetProps: { ...sheetProps, ...props } })),
    resetRegularSheet: () =>
      set({ sheetOptions: closedSheet.sheetOptions, sheetContainerProps: DEFAULT_SHEET_PROPS }),

    openDropdownSheet: <Item>(dropdownSheetOptions: DropdownSheetOptions<Item>) =>
      set({ _variant: 'dropdown', dropdownSheetOptions, ...opened() }),
    setDropdownProps: <Item>(props: Partial<DropdownSheetOptions<Item>>) =>
      merge('dropdownSheetOptions', () => props),
    // Empties the options but leaves `_variant` as it is, so this doesn't close the sheet.
    resetDropdown: () => set({ dropdownSheetOptions: closedSheet.dropdownSheetOptions }),

    openSearchableDropdownSheet: <Option extends LabelledOption>(
      options: SearchableDropdownSheetOptions<Option>,
    ) =>
      set({
        _variant: 'searchableDropdown',
        searchableDropdownSheetOptions: options,
        ...opened(),
      }),
    setSearchableDropdownContentProps: (props: SearchableDropdownContentProps) =>
      merge('searchableDropdownSheetOptions', (options) => ({
        searchableDropdownContentProps: { ...options.searchableDropdownContentProps, ...props },
      })),
    setSearchableDropdownFooterProps: <Option extends LabelledOption>(
      props: SearchableDropdownFooterProps<Option>,
    ) =>
      merge('searchableDropdownSheetOptions', (options) => ({
        searchableDropdownFooterProps: { ...options.searchableDropdownFooterProps, ...props },
      })),
    resetSearchableDropdown: () =>
      set({ searchableDropdownSheetOptions: closedSheet.searchableDropdownSheetOptions }),
  };
}
