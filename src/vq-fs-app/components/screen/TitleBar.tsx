import type { ComponentProps } from 'react';
import { Header, spaces } from '@/vq-design-system/src';
import { HeaderBar, type HeaderBarProps } from './HeaderBar';

export type TitleBarProps = Omit<HeaderBarProps, 'children'> &
  Pick<
    ComponentProps<typeof Header>,
    'variant' | 'title' | 'leftSlot' | 'primaryRightSlot' | 'secondaryRightSlot' | 'testID'
  >;

/** The design system's header has side padding of its own. */
const FILL = { flex: 1, marginHorizontal: -spaces[4] };

/** What every header of the mini-app is drawn with, so that title and buttons never move between screens. */
export const TitleBar = ({ backgroundColor, shadow, variant = 'standard', ...props }: TitleBarProps) => (
  <HeaderBar backgroundColor={backgroundColor} shadow={shadow}>
    <Header variant={variant} transparent disableSkeleton style={FILL} {...props} />
  </HeaderBar>
);
