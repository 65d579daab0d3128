/*
 * Draws a tile for each possible answer and passes a press to onChoose. While isBusy is true the
 * stack is dimmed and takes no touches, so a second answer can't be tapped during a save. The
 * selection and the busy flag belong to the caller.
 */
import { VStack } from '@/vq-design-system/src';
import type { IconName } from '../../components/controls/PressableIcon';
import { ActionTile } from '../../components/onboarding/ActionTile';

interface ChoiceTilesProps<Value extends string> {
  /** Their order is the tiles'. */
  icons: Record<Value, IconName>;
  labels: Record<Value, string>;
  /**
   * While this is undefined, no tile is marked.
   */
  selected?: Value;
  isBusy: boolean;
  onChoose: (value: Value) => Promise<void>;
}

/** An answer that is given, and saved, with one press. */
export const ChoiceTiles = <Value extends string>({
  icons,
  labels,
  selected,
  isBusy,
  onChoose,
}: ChoiceTilesProps<Value>) => (
  <VStack space="3" pointerEvents={isBusy ? 'none' : 'auto'} opacity={isBusy ? 0.7 : 1} aria-busy={isBusy}>
    {(Object.keys(icons) as Value[]).map((value) => (
      <ActionTile
        key={value}
        delay="inf"
        icon={icons[value]}
        label={labels[value]}
        selected={value === selected}
        onPress={() => onChoose(value).then(() => undefined)}
      />
    ))}
  </VStack>
);
