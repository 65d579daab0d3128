/*
 * Draws a product's header and its stepped options. ItemOption holds the level, lets an
 * Incrementor move it, and after a render reports the level and the price separately, each only
 * when it has changed. Prices are in cents and add up over the steps taken.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Box, Text, VStack } from '@/vq-design-system/src';
import { useLocalizedPrice } from '../accessors/useLocalizedPrice';
import { type Choice, Upcharge } from './displayGroups';
import { AccordianEntry, formatCals, Incrementor } from './primitives';

export function ItemHeader({ name, price, cals }: Required<Choice>) {
  const localizedPrice = useLocalizedPrice(price / 100);
  return (
    <VStack space="2" alignItems="center">
      <Text variant="display" textAlign="center" accessibilityRole="header">
        {name}
      </Text>
      <Text variant="headingMd">{`${localizedPrice} • ${formatCals(cals)}`}</Text>
    </VStack>
  );
}

/** Its price is what the step from it to the next level costs. */
interface Level extends Choice {
  /**
   * Shown in place of the index between the stepper's buttons.
   */
  prefix?: string;
}

interface ItemOptionProps {
  name: string;
  min?: number;
  start: number;
  options: readonly Level[];
  onChange: (level: number, label: string, name?: string) => void;
  onPrice: (price: number) => void;
}

/** An option in steps, such as none, light, regular and extra. */
export function ItemOption({ name, min = 0, start, options, onChange, onPrice }: ItemOptionProps) {
  const max = options.length - 1;
  // A start outside the range falls back to min, not to the nearest bound.
  const [level, setLevel] = useState(start < min || start > max ? min : start);
  const labels = options.map(({ prefix }, index) => prefix ?? String(index));
  // Adds up the steps from the start to the current level. With prices 5, 30, 40 and 0 and a start
  // of 1, level 3 costs 30 + 40 = 70, and level 0 gives an empty slice and costs 0. Math.max is
  // needed because slice counts a negative start from the end.
  const price = options
    .slice(Math.max(0, start), level)
    .reduce((sum, passed) => sum + (passed.price ?? 0), 0);

  const reportLevel = useEffectEvent((now: number) =>
    onChange(now, labels[now] ?? String(now), options[now]?.name),
  );
  useEffect(() => void reportLevel(level), [level]);
  // Kept apart from the level report, so moving between levels of equal price doesn't call onPrice
  // again.
  const reportPrice = useEffectEvent(onPrice);
  useEffect(() => void reportPrice(price), [price]);

  return (
    <Box>
      <AccordianEntry
        title={name}
        subtitle={formatCals(options[level]?.cals)}
        rightSlot={<Incrementor {...{ min, max }} value={level} prefixes={labels} setValue={setLevel} />}
      />
      <Upcharge price={price} basePrice={options[level]?.price ?? 0} />
    </Box>
  );
}
