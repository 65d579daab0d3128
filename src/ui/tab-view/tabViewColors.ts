import { theme } from '@/universal-components';
import Styles from '../legacy-styles/styles';

const active = theme.token('background-active');
const onLight = { bar: 'transparent', indicator: active, disabledLabel: theme.token('text-disabled') };

/** Dark enough for the prize campaign's dimmed labels to be read on it. */
export const CAMPAIGN_BAR_COLOR = '#7d0014';

/** The colour schemes of the tab bar. */
export const tabViewColors = {
  primary: { ...onLight, label: theme.token('text-default') },
  secondary: { ...onLight, label: Styles.color.accent },
  inverted: {
    bar: active,
    indicator: Styles.color.white,
    label: Styles.color.white,
    disabledLabel: theme.token('text-disabled-reversed'),
  },
};
export type TabViewColor = keyof typeof tabViewColors;
