/*
 * Holds the fixed looks of home's order tile: its icons with their sizes, its colours and its
 * button variants. The names of the tile's states stand beside them, and orderInProgress takes
 * IN_PROGRESS from there.
 */
import { ActionButtonVariants } from '@/ui/buttons/actionButtonLooks';
import Styles from '@/ui/legacy-styles/styles';
import { theme } from '@/universal-components';

export const BottomServiceVariants = {
  DEFAULT: 'DEFAULT',
  IN_PROGRESS: 'IN_PROGRESS',
  NO_STORE: 'NO_STORE',
  IN_RESTAURANT_LOYALTY: 'IN_RESTAURANT_LOYALTY',
} as const;

export const LOYALTY_REDEEM_TEXT_KEY = 'perksReadyToUse';

/**
 * Ordinary and catering deliveries share this icon, so a new size changes both. Pickups differ: 7
 * by 7 for an ordinary one, 9 by 10 for catering.
 */
const delivery = { icon: 'delivery', height: '7', width: '7' } as const;
const link = { color: theme.token('text-link-default') };

export const bottomServiceTheme = {
  textTransform: Styles.textTransform.headlines,
  delivery,
  pickup: { icon: 'restaurant', height: '7', width: '7', size: 7 },
  catering: { delivery, pickup: { icon: 'catering', height: '9', width: '10' } },
  iconContainer: { color: 'coffeeBrown' },
  bottomServiceWrapper: link,
  underline: link,
  badge: { color: Styles.color.red },
  buttonIcon: 'cart',
  defaultButtonVariant: ActionButtonVariants.PRIMARY,
  inProgressVariant: ActionButtonVariants.INVERSE,
} as const;
