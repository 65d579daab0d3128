/*
 * Fixes the kit's input at `lg`: the size stands after the spread, and the type leaves it out.
 */
import type { ComponentProps } from 'react';
import { addWithConfig } from '../config/withConfig';
import { kit } from '../kit';

export type InputProps = Omit<ComponentProps<typeof kit.Input>, 'size'>;

export const Input = addWithConfig((props: InputProps) => <kit.Input {...props} size="lg" />);
