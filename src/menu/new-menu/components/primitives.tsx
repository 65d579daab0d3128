/*
 * Holds the small parts that the accordions and options share: a calorie text, a typed list, a row
 * with a slot on its right, and a stepper. The stepper keeps no value of its own; it proposes the
 * next one through setValue and draws what the caller passes back.
 */
import { type ComponentProps, type ReactNode, useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { clamp } from '@/core/utils/general';
import { Column, Icons, List, Pressable, Row, Text } from '@/vq-design-system/src';

/**
 * A missing count prints as "0 Cals", so the text is never empty.
 */
export const formatCals = (cals = 0) => `${cals} Cals`;

export const TypedList = List;
/**
 * Naming Item here keeps the row type, so renderItem knows what it receives.
 */
export type TypedListProps<Item> = ComponentProps<typeof List<Item>>;

interface AccordianEntryProps {
  title: string;
  subtitle?: string;
  rightSlot?: ReactNode;
}

export const AccordianEntry = ({ title, subtitle, rightSlot }: AccordianEntryProps) => (
  <Row alignItems="center" columnGap="3" minHeight={56} py="1">
    <Column flex={1}>
      <Text variant="bodyMd">{title}</Text>
      {subtitle && (
        <Text variant="bodyS" color="secondary_1">
          {subtitle}
        </Text>
      )}
    </Column>
    {rightSlot}
  </Row>
);

interface IncrementorProps {
  min?: number;
  max: number;
  value: number;
  /** Labels by value. */
  prefixes?: readonly (string | undefined)[];
  setValue: (value: number) => void;
}

const DOWN = { step: -1, Icon: Icons.Minus, label: 'incrementorLess' } as const;
const UP = { step: 1, Icon: Icons.Plus, label: 'incrementorMore' } as const;

export function Incrementor({ min = 0, max, value, prefixes, setValue }: IncrementorProps) {
  const { formatMessage } = useIntl();
  // Both bounds are inside the range.
  const isOutside = (each: number) => each < min || each > max;
  const startInside = useEffectEvent(() => isOutside(value) && setValue(min));
  // Runs once, after the first render: a value of 7 in a range of 1 to 3 asks the caller for 1.
  useEffect(() => void startInside(), []);

  // A plain function rather than a component, since a component defined here would be a new type
  // in each render and remount its button. At value 2 with max 2, up would give 3, so that button
  // is disabled.
  const drawButton = ({ step, Icon, label }: typeof DOWN | typeof UP) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={formatMessage({ id: label })}
      isDisabled={isOutside(value + step)}
      onPress={() => setValue(clamp(value + step, min, max))}
      width={44}
      height={44}
      alignItems="center"
      justifyContent="center"
    >
      <Icon color={isOutside(value + step) ? 'secondary_3' : 'primaryAccent_1'} />
    </Pressable>
  );
  return (
    <Row alignItems="center">
      {drawButton(DOWN)}
      <Text variant="headingXs" textAlign="center" minWidth={32} aria-live="polite">
        {prefixes?.[value] ?? String(value)}
      </Text>
      {drawButton(UP)}
    </Row>
  );
}
