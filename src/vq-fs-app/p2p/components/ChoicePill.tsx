import { Pill, Pressable } from '@/vq-design-system/src';

interface ChoicePillProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
  minWidth?: number;
}

/** One of a row of pills that has the role "tablist". */
export const ChoicePill = ({ label, isSelected, onPress, minWidth }: ChoicePillProps) => (
  <Pressable
    accessibilityRole="tab"
    accessibilityState={{ selected: isSelected }}
    minHeight={44}
    justifyContent="center"
    onPress={onPress}
  >
    <Pill
      variant={isSelected ? 'primary' : 'understated'}
      size="small"
      px="4"
      py="2"
      minWidth={minWidth}
      {...(!isSelected && { backgroundColor: 'secondary_6' })}
    >
      {label}
    </Pill>
  </Pressable>
);
