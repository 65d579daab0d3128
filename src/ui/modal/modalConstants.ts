import { initialWindowMetrics } from 'react-native-safe-area-context';
import Styles from '../legacy-styles/styles';

/** The size that a caller would like. On a phone every modal fills the screen. */
export const ModalSize = {
  REGULAR: 'regular',
  SMALL: 'small',
  LANDSCAPE: 'landscape',
  FULLSCREEN: 'fullscreen',
} as const;
export type ModalSize = (typeof ModalSize)[keyof typeof ModalSize];

/**
 * The distance between a modal's content and the top of the screen. A picture with this as its negative margin
 * reaches the edge. A phone that starts the app without a window, as for a push, doesn't tell it.
 */
export const SAFE_AREA_TOP_INSET = initialWindowMetrics?.insets.top ?? 0;

export const modalTheme = {
  closeButtonBoxShadow: Styles.boxShadow,
  modalContentBackground: Styles.color.white,
  modalWrapperBackground: Styles.color.white,
};
