import { initialWindowMetrics } from 'react-native-safe-area-context';
import Styles from '@/ui/legacy-styles/styles';

/** Callers say what they would like; on a phone every modal fills the screen. */
export const ModalSize = {
  REGULAR: 'regular',
  SMALL: 'small',
  LANDSCAPE: 'landscape',
  FULLSCREEN: 'fullscreen',
} as const;
export type ModalSize = (typeof ModalSize)[keyof typeof ModalSize];

/** How far a modal's content keeps from the top edge. A picture pulled up by as much reaches it. */
export const SAFE_AREA_TOP_INSET = initialWindowMetrics?.insets.top ?? 0;

export const modalTheme = {
  closeButtonBoxShadow: Styles.boxShadow,
  modalContentBackground: Styles.color.white,
  modalWrapperBackground: Styles.color.white,
};
