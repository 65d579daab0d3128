import type { PropsWithChildren } from 'react';
import { Modal } from 'react-native';

export interface OverlayWindowProps extends PropsWithChildren {
  visible: boolean;
  animationType: 'fade' | 'slide';
  'aria-label'?: string;
  /** The phone's back button, or Escape. */
  onRequestClose?: () => void;
  onShow?: () => void;
}

/** A window over the app's own. */
export const OverlayWindow = (props: OverlayWindowProps) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent {...props} />
);
