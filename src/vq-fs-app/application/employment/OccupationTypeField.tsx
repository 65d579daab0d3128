import { useEffect } from 'react';
import { getCopy, getLanguage } from '../../copy/copy';
import { useSheetContext } from '../../sheets/sheetContext';
import { PickerField } from '../components/ChoiceDropdown';
import { Field } from '../components/Field';
import { useOccupationTypes } from './occupations';

interface OccupationTypeFieldProps {
  label: string;
  value?: string;
  onChange: (occupationType: string) => void;
}

export function OccupationTypeField({ label, value, onChange }: OccupationTypeFieldProps) {
  const { whereDoYouWorkScreen: copy, Global } = getCopy();
  const { searchValue, isLoading, occupationData, handleOccupationSearch } = useOccupationTypes(
    getLanguage(),
  );
  const { openSearchableDropdownSheet, setSearchableDropdownContentProps, setSheetContainerProps } =
    useSheetContext();

  useEffect(() => {
    setSearchableDropdownContentProps({
      data: occupationData.map((item) => item.value),
      searchIsLoading: isLoading,
    });
  }, [occupationData, isLoading, setSearchableDropdownContentProps]);

  const openSheet = () => {
    // The sheet's search field starts empty, and a first load may have failed.
    if (searchValue || occupationData.length === 0) handleOccupationSearch('');
    openSearchableDropdownSheet({
      searchableDropdownContentProps: {
        data: occupationData.map((item) => item.value),
        headerTitle: label,
        searchPlaceholder: copy.searchPlaceholder,
        searchIsLoading: isLoading,
        onSearchChange: handleOccupationSearch,
      },
      searchableDropdownFooterProps: { footerCtaText: Global.Button.Select, onSelect: onChange },
    });
    setSheetContainerProps({ detents: ['100%'] });
  };

  return (
    <Field label={label}>
      <PickerField title={label} text={value} placeholder={copy.selectPlaceholder} openSheet={openSheet} />
    </Field>
  );
}
