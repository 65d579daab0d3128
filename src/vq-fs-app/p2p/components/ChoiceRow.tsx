import type { PropsWithChildren } from 'react';
import { Checkbox, HStack, Radio } from '@/vq-design-system/src';

interface ChoiceRowProps extends PropsWithChildren {
  /** A check box in place of a radio. */
  isOneOfSeveral?: boolean;
  isChosen: boolean;
  onPress: () => void;
}

const ROW = {
  width: 'full',
  flexDirection: 'row-reverse',
  justifyContent: 'space-between',
  alignItems: 'center',
  minHeight: 60,
  py: '2',
} as const;

/** A row that is its own radio or check box, drawn at its right end. */
export function ChoiceRow({ isOneOfSeveral = false, isChosen, onPress, children }: ChoiceRowProps) {
  const content = (
    <HStack alignItems="center" space="3" flexShrink={1}>
      {children}
    </HStack>
  );
  return isOneOfSeveral ? (
    <Checkbox {...ROW} isChecked={isChosen} checkedIcon="Check" onPress={onPress}>
      {content}
    </Checkbox>
  ) : (
    <Radio {...ROW} value={true} selectedValue={isChosen} onPress={onPress}>
      {content}
    </Radio>
  );
}
