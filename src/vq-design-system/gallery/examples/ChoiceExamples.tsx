/*
 * Samples of controls for choosing, and of chips. Radios, amounts and tabs are controlled: each
 * small component here holds the choice in its own state and hands it back with the setter.
 * Because of that, two copies on the page don't follow each other. At the end the same components
 * appear again inside a `SkeletonArea`, to show their loading state.
 */
import { useState } from 'react';
import { Chip } from '../../src/components/composites/chip/Chip';
import { Radio } from '../../src/components/composites/radio/Radio';
import { RadioSelect } from '../../src/components/composites/radio-select/RadioSelect';
import { Tabs } from '../../src/components/composites/tabs/Tabs';
import { VStack } from '../../src/components/primitives/layout/layout';
import { SkeletonArea } from '../../src/skeleton/SkeletonArea';
import { Example } from '../Example';

const CHIPS = ['default', 'important', 'error', 'success'] as const;
/**
 * Six labels, to give the bar more tabs than a narrow screen may hold. They are also the keys, so
 * each must be unique.
 */
const TABS = ['For you', 'Order again', 'Breakfast', 'Lunch', 'Cold drinks', 'Baked goods'];

/**
 * The last radio's value, "none", is never put into state, so it is never selected. Its long label
 * shows how text wraps beside the circle.
 */
function Radios() {
  // The setter is passed as `onPress` directly, which works because the radio calls it with its
  // value.
  const [size, setSize] = useState('medium');
  return (
    <Radio.Group>
      <VStack space="4">
        {['small', 'medium', 'large'].map((value) => (
          <Radio key={value} value={value} selectedValue={size} onPress={setSize}>
            {value}
          </Radio>
        ))}
        <Radio value="none" selectedValue={size} isDisabled>
          Sold out today, and back again tomorrow morning when the bakery has opened
        </Radio>
      </VStack>
    </Radio.Group>
  );
}

function Amounts({ size }: { size: string }) {
  // Amounts are kept as strings, without the dollar sign, which is added only to the label. "25"
  // starts selected and "75" is disabled, so both states can be seen at once.
  const [amount, setAmount] = useState('25');
  return (
    <RadioSelect selectedValue={amount} onChange={setAmount} size={size} itemsPerRow={4} showCustomField>
      {['10', '15', '25', '50', '75', '100'].map((value) => (
        <RadioSelect.Item key={value} value={value} isDisabled={value === '75'}>
          {`$${value}`}
        </RadioSelect.Item>
      ))}
    </RadioSelect>
  );
}

/**
 * The choice is a position and not a label: 0 is "For you", so reordering `TABS` changes what is
 * selected at first.
 */
function TabBar({ variant }: { variant: string }) {
  const [index, setIndex] = useState(0);
  return (
    <Tabs variant={variant} selectedIndex={index} onTabPress={setIndex}>
      {TABS.map((label) => (
        <Tabs.Tab key={label}>{label}</Tabs.Tab>
      ))}
    </Tabs>
  );
}

/**
 * A fragment and not a row, so that the chips become direct items of the `Example` around them and
 * wrap with it.
 */
const Chips = () => (
  <>
    {CHIPS.map((variant) => (
      <Chip key={variant} variant={variant} leftIcon="CircleCheck">
        {variant}
      </Chip>
    ))}
    <Chip variant="default" rightIcon="Activated">
      Ready in 5 min
    </Chip>
  </>
);

export const ChoiceExamples = () => (
  <>
    <Example title="Radio">
      <Radios />
    </Example>
    <Example title="Radio select, small">
      <Amounts size="small" />
    </Example>
    <Example title="Radio select, large">
      <Amounts size="large" />
    </Example>
    <Example title="Tabs">
      <TabBar variant="tab" />
      <TabBar variant="pill" />
    </Example>
    <Example title="Chip" isRow>
      <Chips />
    </Example>
    <SkeletonArea connect>
      <Example title="Loading">
        <Radios />
        <Amounts size="small" />
        <TabBar variant="tab" />
        <TabBar variant="pill" />
      </Example>
      <Example title="Chips" isRow>
        <Chips />
      </Example>
    </SkeletonArea>
  </>
);
