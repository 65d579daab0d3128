/*
 * Builds the accordions in which a customer makes choices about a product. Prices travel in cents
 * and are divided by 100 only for display. SingleChoiceOption keeps its own choice and reports the
 * price through onPrice, while QuantitySelector leaves the number to its caller. The two list
 * components use names as keys, so names within one list must differ.
 */
import { type ComponentProps, type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { Box, Radio, Text, VStack } from '@/vq-design-system/src';
import { useLocalizedPrice } from '../accessors/useLocalizedPrice';
import { MenuAccordion } from './accordions';
import { AccordianEntry, formatCals, Incrementor, TypedList } from './primitives';

/** Cents. Shows only a price above the base. */
export function Upcharge({ price, basePrice }: { price: number; basePrice: number }) {
  const { formatMessage } = useIntl();
  // Runs before the early return, since React needs the same hooks in each render.
  const localizedPrice = useLocalizedPrice(price / 100);
  if (price <= basePrice) return null;
  return (
    <Text variant="bodyS">{`${formatMessage({ id: 'priceLabel' })}${formatMessage({ id: 'colon' })} ${localizedPrice}`}</Text>
  );
}

interface QuantitySelectorProps {
  /** Cents for one. */
  price: number;
  quantity: number;
  setQuantity: (quantity: number) => void;
  max: number;
}

export function QuantitySelector({ price, quantity, setQuantity, max }: QuantitySelectorProps) {
  const { formatMessage } = useIntl();
  // Multiplies in cents before dividing: two at 469 make 938, shown as 9.38.
  const total = useLocalizedPrice((price * quantity) / 100);
  const stepper = <Incrementor min={1} max={max} value={quantity} setValue={setQuantity} />;
  return (
    <MenuAccordion
      headerText={formatMessage({ id: 'selectQuantity' })}
      content={<AccordianEntry title={total} rightSlot={stepper} />}
    />
  );
}

/**
 * A choice without a name isn't drawn, but it still takes up an index.
 */
export interface Choice {
  name?: string;
  /** Cents. */
  price?: number;
  cals?: number;
}

interface SingleChoiceOptionProps {
  name: string;
  options: readonly Choice[];
  /**
   * An index into options, read on the first render only.
   */
  start: number;
  onPrice: (price: number) => void;
}

export function SingleChoiceOption({ name, options, start, onPrice }: SingleChoiceOptionProps) {
  const [chosen, setChosen] = useState(start);
  // The base for the upcharges of the list: with a free option chosen, one at 70 shows 0.70, and
  // once that one is chosen its price disappears. An index outside the list counts as 0.
  const chosenPrice = options[chosen]?.price ?? 0;
  // An effect event calls the latest onPrice without being a dependency, so a new callback alone
  // causes no report.
  const report = useEffectEvent((index: number) => onPrice(options[index]?.price ?? 0));
  // Also runs after the first render, which tells the caller the starting price before any press.
  useEffect(() => void report(chosen), [chosen]);

  // Radio values are strings, so the index becomes text here and a number again on press.
  const renderOption = ({ item, index }: { item: Choice; index: number }) =>
    item.name ? (
      <Box>
        <AccordianEntry
          title={item.name}
          subtitle={formatCals(item.cals)}
          rightSlot={
            <Radio
              accessibilityLabel={item.name}
              minWidth={44}
              value={String(index)}
              selectedValue={String(chosen)}
              onPress={(value) => setChosen(Number(value))}
            />
          }
        />
        <Upcharge price={item.price ?? 0} basePrice={chosenPrice} />
      </Box>
    ) : null;
  return (
    <MenuAccordion
      headerText={name}
      subHeaderText={options[chosen]?.name ?? ''}
      content={
        <Radio.Group accessibilityLabel={name} value={String(chosen)}>
          <TypedList
            variant="noSpacing"
            width="100%"
            scrollEnabled={false}
            data={options}
            extraData={chosen}
            renderItem={renderOption}
          />
        </Radio.Group>
      }
    />
  );
}

export const SingleChoiceOptionList = ({ choices }: { choices: readonly SingleChoiceOptionProps[] }) =>
  choices.map((choice) => <SingleChoiceOption key={choice.name} {...choice} />);

/** Options that belong together, under one heading that opens. */
export const DisplayGroup = ({ name, children }: PropsWithChildren<{ name: string }>) => (
  <MenuAccordion headerText={name} content={<VStack space="1">{children}</VStack>} />
);

export const DisplayGroupList = ({ groups }: { groups: readonly ComponentProps<typeof DisplayGroup>[] }) =>
  groups.map((group) => <DisplayGroup key={group.name} {...group} />);
