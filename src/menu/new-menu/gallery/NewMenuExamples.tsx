/*
 * Shows the menu components with sample data, and serves as the page that the price test drives.
 * Latte holds the state that its parts report to: the options send their extra cents up, the sum
 * goes into the header and the quantity selector, and a change in any of them redraws both. The
 * calories in the header follow the size alone.
 */
import { useState } from 'react';
import noop from '@/core/utils/noop';
import { Frame } from '@/ui/gallery/Frame';
import { Example } from '@/vq-design-system/gallery/Example';
import { DisplayGroupList, QuantitySelector, SingleChoiceOptionList } from '../components/displayGroups';
import { ItemHeader, ItemOption } from '../components/items';
import { PickerAspectList } from '../components/pickers';
import { SectionEntry } from '../components/SectionEntry';

const sizes = [
  { name: 'Small', cals: 120 },
  { name: 'Medium', cals: 190 },
];
const milks = [
  { name: '2% milk', price: 0, cals: 0 },
  { name: 'Oat milk', price: 70, cals: 20 },
];
/**
 * Each price is for the step to the next entry: two shots add 90, three add 180, and the last
 * entry has no further step to charge for.
 */
const shots = [
  { name: 'One shot', prefix: '1', price: 90, cals: 5 },
  { name: 'Two shots', prefix: '2', price: 90, cals: 10 },
  { name: 'Three shots', prefix: '3', price: 0, cals: 15 },
];
/**
 * An inline picture needs no network. The markup is encoded because characters such as quotes,
 * spaces and angle brackets don't belong in a URI as they are.
 */
const swatch = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1"><path d="M0 0h1v1H0z" fill="tan"/></svg>')}`;

function Latte() {
  // An index into sizes, as PickerAspect expects.
  const [size, setSize] = useState(0);
  const [quantity, setQuantity] = useState(1);
  // Extra cents, set by the option's report after the first render and after each change of its
  // price.
  const [forMilk, setForMilk] = useState(0);
  const [forShots, setForShots] = useState(0);
  // Base price in cents for one: with oat milk and a single shot it is 399 + 70 + 0 = 469.
  const price = 399 + forMilk + forShots;
  const espresso = (
    <ItemOption name="Espresso" start={0} options={shots} onChange={noop} onPrice={setForShots} />
  );
  return (
    <Example title="A product's choices">
      <ItemHeader name="Latte" price={price} cals={sizes[size].cals} />
      <PickerAspectList aspects={[{ name: 'Size', options: sizes, value: size, setValue: setSize }]} />
      <SingleChoiceOptionList choices={[{ name: 'Milk', options: milks, start: 0, onPrice: setForMilk }]} />
      <DisplayGroupList groups={[{ name: 'Extras', children: espresso }]} />
      <QuantitySelector {...{ price, quantity, setQuantity }} max={2} />
    </Example>
  );
}

export const NewMenuExamples = () => (
  <Frame>
    <Latte />
    <Example title="Sections">
      <SectionEntry title="Hot drinks" subtitle="Coffee, espresso and tea" imageSrc={swatch} onPress={noop} />
      <SectionEntry title="Doughnuts" imageSrc={swatch} onPress={noop} />
    </Example>
  </Frame>
);
