import type { ReactNode } from 'react';
import type { PressableProps } from '../../basics';
import { useResolvedProps } from '../../kitCore';
import type { KitParts } from '../../parts';
import type { States } from '../../resolve/resolveProps';
import type { LookProps } from '../../theme/theme';
import { TextChildren, withLook } from '../TextChildren';

export type ChoiceProps = Omit<PressableProps, 'children' | 'onPress'> & {
  /** The mark of a chosen one. */
  icon?: ReactNode;
  isInvalid?: boolean;
  children?: ReactNode;
};

interface MarkProps {
  kit: KitParts;
  name: string;
  look: LookProps;
  states: States;
  icon: ReactNode;
}

/** The box or circle. The theme's look of the component styles this part. */
function Mark({ kit, name, look, states, icon }: MarkProps) {
  const { style, rest } = useResolvedProps(kit, name, { ...look, ...states }, states);
  return <kit.Center style={style}>{states.isChecked && withLook(icon, rest._icon)}</kit.Center>;
}

type Props = ChoiceProps & {
  kit: KitParts;
  name: 'Checkbox' | 'Radio';
  isChecked: boolean;
  onPress: () => void;
};

/** A mark with its label, pressed as one: what a checkbox and a radio button share. */
export function Choice({ kit, name, isChecked, isInvalid, icon, children, size, variant, ...props }: Props) {
  const { rest } = useResolvedProps(kit, name, { size, variant });
  return (
    <kit.Pressable
      accessibilityRole={name === 'Radio' ? 'radio' : 'checkbox'}
      aria-checked={isChecked}
      flexDirection="row"
      alignItems="center"
      space="2"
      // Without a label the row is only as high as its mark; `TouchMargin` gives it room for a finger.
      minHeight={children ? 44 : undefined}
      {...props}
    >
      {(_, states) => (
        <>
          <Mark
            kit={kit}
            name={name}
            look={{ size, variant }}
            states={{ ...states, isChecked, isInvalid }}
            icon={icon}
          />
          <TextChildren kit={kit} look={{ flexShrink: 1, ...(rest._text as LookProps) }}>
            {children}
          </TextChildren>
        </>
      )}
    </kit.Pressable>
  );
}
