/*
 * Offers one choice among tiles and, if wanted, a field for a free amount. The children merely
 * declare the tiles: the group reads their props and draws a RadioSelectItem for each. The choice
 * itself is the parent's, coming in as selectedValue and going out through onChange; kept here are
 * just the typed amount and the measured width, from which the tiles get theirs.
 */
import { Children, type ComponentProps, isValidElement, type PropsWithChildren, useState } from 'react';
import { kit } from '../../../kit';
import { Box } from '../../primitives/layout/Box';
import { HStack, VStack } from '../../primitives/layout/layout';
import { CustomAmountField } from './CustomAmountField';
import { RadioSelectItem } from './RadioSelectItem';
import { layOutTiles } from './tileGrid';

type OptionProps = PropsWithChildren<{
  /**
   * Compared with selectedValue and handed to onChange, so it should differ from tile to tile.
   */
  value: string;
  testID?: string;
  isDisabled?: boolean;
  /** Replaces the group's own handling of the press. */
  onPress?: () => void;
}>;

/** Declares a tile: the group reads its props and draws the tile. */
const Option = ({ children }: OptionProps) => <Box>{children}</Box>;

type RadioSelectProps = Omit<ComponentProps<typeof Box>, 'children' | 'size'> &
  PropsWithChildren<{
    selectedValue?: string;
    /** Given the value of the chosen tile, or the amount that was typed. */
    onChange: (value: string) => void;
    size?: string;
    itemsPerRow?: number;
    /** Lets the guest type an amount of their own. */
    showCustomField?: boolean;
    disableSkeleton?: boolean;
  }>;

/** One choice among tiles of equal width. */
export function RadioSelect({
  children,
  selectedValue,
  onChange,
  size = 'small',
  itemsPerRow,
  showCustomField = false,
  disableSkeleton,
  testID = 'radioSelect',
  ...props
}: RadioSelectProps) {
  const { space } = kit.useTheme();
  const [customAmount, setCustomAmount] = useState('');
  // Undefined until the row has been laid out, so the tiles get their final width in a later
  // render.
  const [gridWidth, setGridWidth] = useState<number>();
  // Drops null and booleans, so a child left out by a condition does not count as a tile, and
  // gives each element a key.
  const options = Children.toArray(children);
  // The gap must be the same token as the row's columnGap below, or the widths would not add up.
  const { tileWidth, isInLastRow } = layOutTiles({
    count: options.length,
    itemsPerRow,
    gridWidth,
    gap: space[2],
  });

  // Empties the field, so that a typed amount does not stand beside a chosen tile. An option with
  // its own onPress skips this.
  const choose = (value: string) => {
    setCustomAmount('');
    onChange(value);
  };
  return (
    <VStack {...props} testID={testID}>
      <HStack
        accessibilityRole="radiogroup"
        flexWrap="wrap"
        flexGrow={1}
        alignItems="flex-start"
        columnGap="2"
        onLayout={({ nativeEvent }) => setGridWidth(nativeEvent.layout.width)}
      >
        {options.map((option, index) => {
          // Text and host elements are drawn as they are, though they count in the layout.
          if (!isValidElement<OptionProps>(option) || typeof option.type === 'string') return option;
          // value and onPress are taken out because the tile gets a selected flag and a handler
          // made here instead.
          const { value, onPress, ...tile } = option.props;
          return (
            <RadioSelectItem
              key={option.key}
              {...tile}
              selected={value === selectedValue}
              onPress={() => (onPress ? onPress() : choose(value))}
              size={size}
              disableSkeleton={disableSkeleton}
              width={tileWidth}
              mb={isInLastRow(index) ? 0 : 14}
            />
          );
        })}
      </HStack>
      {showCustomField && (
        <CustomAmountField
          value={customAmount}
          testID={`${testID}-custom-input`}
          onFocus={() => onChange(customAmount)}
          onChangeText={(text) => {
            // The parent gets the text as typed. Focusing the field later reports the kept amount
            // again, which lets the guest return to it without typing.
            onChange(text);
            setCustomAmount(text);
          }}
        />
      )}
    </VStack>
  );
}

RadioSelect.Item = Option;
