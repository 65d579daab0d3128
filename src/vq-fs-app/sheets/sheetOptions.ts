import type { ComponentProps, ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import noop from '@/core/utils/noop';
import type { Sheet } from '@/vq-design-system/src';

export type SheetVariant = 'regular' | 'dropdown' | 'searchableDropdown';

export type SheetContainerProps = Omit<ComponentProps<typeof Sheet>, 'ref'>;

export interface RegularSheetProps {
  headerProps?: ComponentProps<typeof Sheet.Header>;
  bodyProps?: Partial<ComponentProps<typeof Sheet.Body>> & {
    withoutMargin?: boolean;
    /** For a body that scrolls by itself. */
    removeParentScrollView?: boolean;
  };
  footerProps?: Pick<ComponentProps<typeof Sheet.Footer>, '_container' | 'testID'>;
}

export interface SheetOptions {
  sheetContent: { bodyContent?: ReactNode; footerContent?: ReactNode };
  sheetProps?: RegularSheetProps;
  sheetContainerProps?: SheetContainerProps;
}

// Callbacks are declared as methods. Only then does TypeScript accept options for a certain kind of item where those
// for `unknown` are expected.

export interface DropdownSheetOptions<Item = unknown> {
  value?: unknown;
  dropdownTitle?: string;
  dropdownFooter?: ReactElement | null;
  dropdownFooterStyle?: StyleProp<ViewStyle>;
  data: readonly Item[];
  renderItem(row: { item: Item; index: number }): ReactElement | null;
  keyExtractor?(item: Item, index: number): string;
}

export type LabelledOption = string | { readonly label: string };

export interface SearchableDropdownContentProps<Option = LabelledOption> {
  data?: Option[];
  headerTitle?: string;
  onSearchChange?: (text: string) => void;
  searchIsLoading?: boolean;
  searchPlaceholder?: string;
  testID?: string;
}

export interface SearchableDropdownFooterProps<Option = LabelledOption> {
  onSelect?(option: Option): void;
  footerCtaText?: string;
  testID?: string;
}

export interface SearchableDropdownSheetOptions<Option = LabelledOption> {
  searchableDropdownContentProps: SearchableDropdownContentProps<Option>;
  searchableDropdownFooterProps?: SearchableDropdownFooterProps<Option>;
}

export interface SheetState {
  /** Null while the sheet is closed. */
  _variant: SheetVariant | null;
  /** Money is under way: the guest can't leave the sheet. */
  isHeld: boolean;
  /** The screen that opened the sheet is gone. The sheet follows as soon as it isn't held. */
  isLeft: boolean;
  sheetContainerProps: SheetContainerProps;
  sheetOptions: SheetOptions;
  dropdownSheetOptions: DropdownSheetOptions;
  searchableDropdownSheetOptions: SearchableDropdownSheetOptions;
}

export const DEFAULT_SHEET_PROPS: SheetContainerProps = { overlayVisible: false, children: null };

export const closedSheet: SheetState = {
  _variant: null,
  isHeld: false,
  isLeft: false,
  sheetContainerProps: DEFAULT_SHEET_PROPS,
  sheetOptions: { sheetProps: {}, sheetContent: {} },
  dropdownSheetOptions: {
    value: '',
    dropdownTitle: '',
    dropdownFooter: null,
    dropdownFooterStyle: {},
    data: [],
    renderItem: () => null,
    keyExtractor: () => '',
  },
  searchableDropdownSheetOptions: {
    searchableDropdownContentProps: {
      data: [],
      headerTitle: '',
      onSearchChange: noop,
      searchIsLoading: false,
      searchPlaceholder: '',
    },
    searchableDropdownFooterProps: {},
  },
};
