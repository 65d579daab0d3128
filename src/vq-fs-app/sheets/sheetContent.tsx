/*
 * Turns the sheet's state into elements, with one hook for each variant. The caller runs all three
 * hooks on every render, and those whose variant isn't shown return an empty array, so the results
 * can be joined. Each hook also raises the panel through the shared ref when its own variant
 * appears.
 */
import { useEffect } from 'react';
import { useInsets } from '@/kit/device/useInsets';
import { Box, Dropdown, SearchableDropdown, Sheet, spaces } from '@/vq-design-system/src';
import { getTestID } from '../components/getTestID';
import { RegularSheetBody } from './RegularSheetBody';
import {
  useDropdownProps,
  useRegularSheetOptions,
  useSearchableDropdownProps,
  useSheetContext,
} from './sheetContext';
import type { SheetVariant } from './sheetOptions';

// These functions return arrays, because the design system's sheet looks for its footer among its direct children.

/** Raises the sheet whenever it is given something else to show. */
function useExpand(shown: unknown) {
  const { _ref } = useSheetContext();
  // `shown` is compared by identity, so a new options object raises the panel again. A false value
  // does nothing here: lowering the panel is left to `Sheet`.
  useEffect(() => {
    if (shown) _ref.current?.expand();
  }, [shown, _ref]);
}

/**
 * Spread after the caller's header props, so the explicit `undefined` values take away slots that
 * the caller has set.
 */
const NO_WAY_OUT = { leftSlot: undefined, rightSlot: undefined, closeOnX: false };

const useFooterPadding = () => ({ pt: '4', pb: spaces[4] + useInsets().bottom });

export function useRegularSheetContent(variant: SheetVariant | null) {
  const options = useRegularSheetOptions();
  const { isHeld } = useSheetContext();
  const padding = useFooterPadding();
  // Each change to the body, footer or header makes a new options object and so raises the panel
  // again. The hooks stand before the early return because React needs them in the same order on
  // every render.
  useExpand(variant === 'regular' && options);
  if (variant !== 'regular') return [];

  const { bodyContent, footerContent } = options.sheetContent;
  const { headerProps, bodyProps, footerProps } = options.sheetProps ?? {};
  return [
    headerProps && (
      <Sheet.Header
        key="header"
        testID={getTestID('sheetHeader')}
        {...headerProps}
        {...(isHeld && NO_WAY_OUT)}
      />
    ),
    bodyContent && (
      <RegularSheetBody
        key="body"
        bodyProps={bodyProps}
        isUnderHeader={Boolean(headerProps)}
        isOverFooter={Boolean(footerContent) && footerProps?._container?.display !== 'none'}
      >
        {bodyContent}
      </RegularSheetBody>
    ),
    footerContent && (
      <Sheet.Footer key="footer" {...footerProps} _container={{ ...padding, ...footerProps?._container }}>
        {footerContent}
      </Sheet.Footer>
    ),
  ];
}

export function useDropdownSheetContent(variant: SheetVariant | null) {
  const options = useDropdownProps();
  const { bottom } = useInsets();
  useExpand(variant === 'dropdown' && options);
  if (variant !== 'dropdown') return [];

  // Both `undefined` and the default `null` lead to the spacer, which keeps the last row clear of
  // the bottom inset.
  const footer = options.dropdownFooter ?? <Box height={spaces[4] + bottom} />;
  return [<Dropdown.Content key="dropdown" {...options} dropdownFooter={footer} />];
}

export function useSearchableDropdownSheetContent(variant: SheetVariant | null) {
  const { searchableDropdownContentProps, searchableDropdownFooterProps } = useSearchableDropdownProps();
  const padding = useFooterPadding();
  // Passes a boolean and not the options, so results that arrive during a search don't raise the
  // panel again.
  useExpand(variant === 'searchableDropdown');
  if (variant !== 'searchableDropdown') return [];

  const testID = getTestID('searchableDropdown');
  return [
    <SearchableDropdown.Content key="search" testID={testID} {...searchableDropdownContentProps} />,
    <Sheet.Footer key="select" _container={padding}>
      <SearchableDropdown.Footer testID={testID} {...searchableDropdownFooterProps} />
    </Sheet.Footer>,
  ];
}
