/*
 * Renders the button that ends a search. A tapped row of `SearchableDropdownContent` puts its
 * option into `DropdownSheetContext`, and this button reads it from there, so no props pass
 * between the two.
 */
import { useBottomSheet } from '@gorhom/bottom-sheet';
import { use } from 'react';
import { useIntl } from 'react-intl';
import noop from '@/core/utils/noop';
import { Button } from '../../primitives/button/Button';
import { DropdownSheetContext } from '../sheet/dropdownSheetContext';

interface SearchableDropdownFooterProps<Option> {
  onSelect?: (option: Option) => void;
  footerCtaText?: string;
  testID?: string;
}

/** Confirms the option that is chosen in the sheet, and closes the sheet. */
export function SearchableDropdownFooter<Option>({
  onSelect = noop,
  footerCtaText,
  testID = 'searchableDropdown',
}: SearchableDropdownFooterProps<Option>) {
  const { formatMessage } = useIntl();
  const { selectedOption } = use(DropdownSheetContext);
  const { close } = useBottomSheet();
  // Only `undefined` means that nothing is chosen. An empty string would still count as a choice.
  const isDisabled = selectedOption === undefined;
  return (
    <Button
      variant="primary"
      accessibilityRole="button"
      accessibilityState={{ disabled: isDisabled }}
      isDisabled={isDisabled}
      testID={`${testID}-footer`}
      onPress={() => {
        // The owner is told of the choice first, and only then is the sheet asked to close.
        onSelect(selectedOption as Option);
        close();
      }}
    >
      {footerCtaText ?? formatMessage({ id: 'select' })}
    </Button>
  );
}
