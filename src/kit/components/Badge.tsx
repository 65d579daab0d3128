/*
 * Lays its children in a centred row with the look of `Badge`; plain text among them is wrapped
 * and takes the look's `_text`.
 */
import type { ViewProps } from 'react-native';
import type { WithKit } from '../bindKit';
import type { Styled } from '../kitCore';
import { TextChildren } from './TextChildren';

export function Badge({ kit, children, ...props }: WithKit<Styled<ViewProps>>) {
  const { style, rest } = kit.useResolvedProps('Badge', props);
  const { _text, ...given } = rest;
  return (
    <kit.HStack alignItems="center" justifyContent="center" {...given} style={style}>
      <TextChildren kit={kit} look={_text}>
        {children}
      </TextChildren>
    </kit.HStack>
  );
}
