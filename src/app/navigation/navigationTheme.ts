/*
 * Fits the app's colours into the theme that React Navigation expects.
 */
import { DefaultTheme, type Theme } from '@react-navigation/native';
import Styles from '@/ui/legacy-styles/styles';
import { designTokens } from '@/universal-components/theme/tokens/designTokens';

/**
 * `colors` replaces the default object as a whole, so the defaults are spread again inside it.
 */
export const navigationTheme: Theme = {
  ...DefaultTheme,
  colors: {
    ...DefaultTheme.colors,
    primary: Styles.color.primary,
    background: designTokens['bottom-nav-bar-background-color'],
    card: designTokens['background-default'],
    text: designTokens['text-default'],
    border: designTokens['border-default'],
    notification: Styles.color.secondary,
  },
};
