import { type ComponentType, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import noop from '@/core/utils/noop';
import { kit } from '../../../kit';
import { Icons } from '../../icons/icons';
import { TextInput, type TextInputProps } from '../../inputs/TextInput';
import { Pressable } from '../../primitives/pressable/Pressable';
import { Spinner } from '../../primitives/spinner/Spinner';
import { getComponents } from './getComponents';

type SearchProps = Omit<TextInputProps, 'ref'> & {
  /** Called once the guest has emptied the field by its button. */
  onClearText?: () => void;
  isLoading?: boolean;
  /** Draws another text field in place of the design system's. */
  overrides?: { TextInput: { component: ComponentType<TextInputProps>; props?: Partial<TextInputProps> } };
  /** Props that outweigh all others. */
  _focus?: Partial<TextInputProps>;
};

export const ClearButton = (props: { onPress?: () => void; tabIndex?: 0 | -1 }) => (
  <Pressable accessibilityRole="button" accessibilityLabel="Press to clear search field" {...props}>
    <Icons.Remove />
  </Pressable>
);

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
  };
  return (
    <Field
      accessibilityRole="search"
      leftElement={
        isLoading ? (
          <Spinner
            spinnerState="loading"
            width={24}
            loadingColor="secondary_3"
            testID={`${testID}-spinner`}
          />
        ) : (
          <Icons.Search />
        )
      }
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
