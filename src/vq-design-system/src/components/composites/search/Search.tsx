import { type ComponentType, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import noop from '@/core/utils/noop';
import { kit } from '../../../kit';
import { TextInput, type TextInputProps } from '../../inputs/TextInput';
import { getComponents } from './getComponents';
import { ClearButton, SearchMark } from './searchParts';

type SearchProps = Omit<TextInputProps, 'ref'> & {
  /** Called once the guest has emptied the field by its button. */
  onClearText?: () => void;
  isLoading?: boolean;
  /** Draws another text field in place of the design system's. */
  overrides?: { TextInput: { component: ComponentType<TextInputProps>; props?: Partial<TextInputProps> } };
  /** Props that outweigh all others. */
  _focus?: Partial<TextInputProps>;
};

export function Search({
  value,
  onChangeText = noop,
  onClearText = noop,
  isLoading = false,
  testID = 'search',
  overrides,
  _focus,
  onFocus,
  onBlur,
  ...props
}: SearchProps) {
  const field = useRef<TextInputInstance>(null);
  const look = kit.useLookProps('Search', props) as Partial<TextInputProps>;
  const { TextInput: picked } = getComponents(
    { TextInput: { component: TextInput as ComponentType<TextInputProps>, props: look } },
    overrides && { TextInput: { props: look, ...overrides.TextInput } },
  );
  const Field = picked.component;

  const clear = () => {
    field.current?.clear();
    onChangeText('');
    onClearText();
    // The button goes, and a browser would leave the keyboard with nothing to type into.
    field.current?.focus();
  };
  return (
    <Field
      accessibilityRole="search"
      leftElement={<SearchMark isLoading={isLoading} testID={`${testID}-spinner`} />}
      rightElement={value ? <ClearButton onPress={clear} /> : undefined}
      {...picked.props}
      testID={testID}
      onChangeText={(text) => onChangeText(text)}
      value={value}
      ref={field}
      onFocus={onFocus}
      onBlur={onBlur}
      {..._focus}
    />
  );
}
