/*
 * Draws a list of labelled values as radio rows and puts a check on the one that equals
 * `selectedValue`. It keeps no state: a press only reports the value, and the check moves when the
 * caller passes a new `selectedValue`.
 */
import { ListItemGroup } from '@/ui/product-list/ListItemGroup';
import { Box, Icon, Pressable, Text } from '@/universal-components';

const Separator = Box.withConfig({ height: '1px', bg: 'token.border-color-default' });
const Row = Pressable.withConfig({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 52,
  px: '4',
  _pressed: { bg: 'token.background-hover' },
});

interface RadioCheckListProps {
  /**
   * Values should differ within the list, because two equal ones would both be checked. An empty
   * `labelSuffix` is left out together with its space.
   */
  options: readonly { label: string; labelSuffix?: string; value: string }[];
  selectedValue?: string;
  /**
   * Also called when the row that is already checked is pressed.
   */
  onChange?: (value: string) => void;
}

export const RadioCheckList = ({ options, selectedValue, onChange }: RadioCheckListProps) => (
  <ListItemGroup
    testID="radio-check-list"
    role="radiogroup"
    ItemSeparator={<Separator />}
    items={options.map(({ label, labelSuffix, value }, index) => (
      <Row
        key={index}
        testID="radio-check-list-item"
        role="radio"
        aria-checked={value === selectedValue}
        onPress={() => onChange?.(value)}
      >
        <Text variant="copyOne">
          {label}
          {labelSuffix ? <Text bold>{` ${labelSuffix}`}</Text> : null}
        </Text>
        {value === selectedValue && (
          <Icon
            variant="check"
            testID="radio-check-list-icon"
            title="check"
            color="token.icon-default"
            size="4"
          />
        )}
      </Row>
    ))}
  />
);
