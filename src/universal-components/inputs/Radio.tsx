/*
 * Draws the kit's radio large, with a dot as its icon, and fades it to 0.4 while `useFieldStates`
 * finds it disabled. A caller's props come last and can replace size and icon.
 */
import type { ComponentProps } from 'react';
import { useFieldStates } from '@/kit/components/form/formControlContext';
import { Box } from '../components';
import { addWithConfig } from '../config/withConfig';
import { kit } from '../kit';

export type RadioProps = ComponentProps<typeof kit.Radio>;

const dot = <Box size="70%" rounded="full" bg="token.background-active" />;

const PlainRadio = (props: RadioProps) => (
  <Box opacity={useFieldStates(props).isDisabled ? 0.4 : 1}>
    <kit.Radio size="lg" icon={dot} {...props} />
  </Box>
);

export const Radio = Object.assign(addWithConfig(PlainRadio), { Group: addWithConfig(kit.Radio.Group) });
