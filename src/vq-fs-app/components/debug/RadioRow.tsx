/*
 * Draws a row of equally wide radio buttons for values of a type the caller picks, and keeps no
 * selection itself.
 */
import { Radio } from '@/vq-design-system/src';

interface RadioRowProps<Value> {
  options: readonly (readonly [label: string, value: Value])[];
  selected: Value | undefined;
  onSelect: (value: Value) => void;
}

/**
 * Labels serve as React keys, so they must differ within `options`. The comma in `<Value,>` keeps
 * TSX from reading the type parameter as an element.
 */
export const RadioRow = <Value,>({ options, selected, onSelect }: RadioRowProps<Value>) => (
  <Radio.Group flexDirection="row" columnGap="2" accessibilityLabel="cardProduct">
    {options.map(([label, value]) => (
      <Radio
        key={label}
        flex={1}
        value={value}
        selectedValue={selected}
        onPress={onSelect}
        _text={{ variant: 'bodyS' }}
      >
        {label}
      </Radio>
    ))}
  </Radio.Group>
);
