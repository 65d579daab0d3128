import { Pill, Pressable } from '@/vq-design-system/src';
import { useComposerLock } from '../composerLock';

interface ChoicePillProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
  /** Gives way on a narrow screen. */
  width?: number;
}

/** One of a row of pills that has the role "tablist". */
export const ChoicePill = ({ label, isSelected, onPress, width }: ChoicePillProps) => (
  <Pressable
    accessibilityRole="tab"
    accessibilityState={{ selected: isSelected }}
    width={width}
    flexShrink={1}
    minHeight={44}
    justifyContent="center"
    disabled={useComposerLock()}
    onPress={onPress}
  >
    <Pill
      variant={isSelected ? 'primary' : 'understated'}
      size="small"
      px={width ? '1' : '4'}
      py="2"
      {...(!isSelected && { backgroundColor: 'secondary_6' })}
    >
      {label}
    </Pill>
  </Pressable>
);
