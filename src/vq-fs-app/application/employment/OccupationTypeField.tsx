/*
 * Shows the chosen occupation type in a picker field that opens a full-height sheet for searching
 * the types. The search state belongs to the content of the sheet, while the choice is held by the
 * parent. Tapping a type hands its text to the parent and closes the sheet.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { Radio, Search, SheetTextInput, Text } from '@/vq-design-system/src';
import { FailedState } from '../../components/content/FailedState';
import { getCopy, getLanguage } from '../../copy/copy';
import { useSheet } from '../../sheets/sheetContext';
import { PickerField } from '../components/ChoiceDropdown';
import { Field } from '../components/Field';
import { useOccupationTypes } from './occupations';

interface OccupationTypeFieldProps {
  label: string;
  value?: string;
  onChange: (occupationType: string) => void;
}

/**
 * Keeps three outcomes apart: a failure offers a retry, an empty list shows either "no match" or a
 * hint to search, and otherwise the types are listed. A retry repeats the current text through the
 * same handler as typing, so it too waits for the typing pause.
 */
function OccupationSearch({ label, value, onChange }: OccupationTypeFieldProps) {
  const copy = getCopy().whereDoYouWorkScreen;
  const { searchValue, isLoading, hasFailed, occupationData, handleOccupationSearch } = useOccupationTypes(
    getLanguage(),
  );
  return (
    <>
      <Search
        accessibilityLabel={label}
        placeholder={copy.searchPlaceholder}
        overrides={{ TextInput: { component: SheetTextInput } }}
        value={searchValue}
        isLoading={isLoading}
        onChangeText={handleOccupationSearch}
      />
      {hasFailed && (
        <FailedState isRetrying={isLoading} onRetry={() => handleOccupationSearch(searchValue)} />
      )}
      {!hasFailed && occupationData.length === 0 && !isLoading && (
        <Text color="secondary_1" mt="4" accessibilityLiveRegion="polite">
          {searchValue ? copy.noMatch : copy.searchHint}
        </Text>
      )}
      <BottomSheetScrollView keyboardShouldPersistTaps="handled" style={{ flexShrink: 1, flexGrow: 0 }}>
        <Radio.Group pt="2" rowGap="2">
          {occupationData.map((type) => (
            <Radio
              key={type.id}
              value={type.value}
              selectedValue={value}
              onPress={onChange}
              flexDirection="row-reverse"
              justifyContent="space-between"
              _text={{ variant: 'bodyMd' }}
            >
              {type.value}
            </Radio>
          ))}
        </Radio.Group>
      </BottomSheetScrollView>
    </>
  );
}

export function OccupationTypeField({ label, value, onChange }: OccupationTypeFieldProps) {
  const { openSheet, closeSheet } = useSheet();
  // What is passed on is the text of the type, not an id, and the same text marks the selected
  // radio when the sheet is opened again.
  const choose = (occupationType: string) => {
    onChange(occupationType);
    closeSheet();
  };
  // The element is built at the moment of opening, so the sheet keeps the value of that moment.
  // That is enough, because a choice closes it. The list scrolls in its own BottomSheetScrollView,
  // hence removeParentScrollView.
  const open = () =>
    openSheet({
      sheetContent: { bodyContent: <OccupationSearch label={label} value={value} onChange={choose} /> },
      sheetProps: {
        headerProps: { title: label, closeOnX: true },
        bodyProps: { removeParentScrollView: true },
      },
      sheetContainerProps: { detents: ['100%'] },
    });

  return (
    <Field label={label}>
      <PickerField
        title={label}
        text={value}
        placeholder={getCopy().whereDoYouWorkScreen.selectPlaceholder}
        openSheet={open}
      />
    </Field>
  );
}
