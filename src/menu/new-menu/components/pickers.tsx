/*
 * Draws aspects of a product, such as its size, as accordions of radio rows. The caller owns the
 * choice: a press passes the row's index to setValue, and the new value comes back to mark the row
 * and fill the heading.
 */
import { Pressable } from '@/vq-design-system/src';
import { ListAccordian } from './accordions';
import { AccordianEntry, formatCals } from './primitives';

interface PickerAspectProps {
  name: string;
  options: readonly { name: string; cals: number }[];
  /** The index of the chosen option. */
  value: number;
  setValue: (index: number) => void;
}

/**
 * The options don't change when the choice does, so extraData hands the list a changed prop to
 * redraw by.
 */
export const PickerAspect = ({ name, options, value, setValue }: PickerAspectProps) => (
  <ListAccordian
    headerText={name}
    subHeaderText={options[value]?.name}
    listProps={{
      variant: 'noSpacing',
      keylines: true,
      data: options,
      extraData: value,
      renderItem: ({ item, index }) => (
        <Pressable
          accessibilityRole="radio"
          accessibilityState={{ checked: index === value }}
          onPress={() => setValue(index)}
        >
          <AccordianEntry title={item.name} subtitle={formatCals(item.cals)} />
        </Pressable>
      ),
    }}
  />
);

/**
 * Names serve as keys and must differ.
 */
export const PickerAspectList = ({ aspects }: { aspects: readonly PickerAspectProps[] }) =>
  aspects.map((aspect) => <PickerAspect key={aspect.name} {...aspect} />);
