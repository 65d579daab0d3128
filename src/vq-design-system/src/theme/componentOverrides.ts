import type { ComponentLooks } from '@/kit/theme/theme';
import { AlertOverride } from '../components/composites/alert/alertOverride';
import { ChipOverride } from '../components/composites/chip/chipOverride';
import { PillOverride } from '../components/composites/pill/pillOverride';
import { SearchOverride } from '../components/composites/search/searchOverride';
import { InputOverride } from '../components/inputs/inputOverride';
import { AvatarOverride } from '../components/primitives/avatar/avatarOverride';
import { BadgeOverride } from '../components/primitives/badge/badgeOverride';
import { ButtonOverride } from '../components/primitives/button/buttonOverride';
import { PressableOverride } from '../components/primitives/pressable/pressableOverride';
import { TextOverride } from '../components/primitives/text/textOverride';

/** The looks of the design system's components, by the name under which the kit finds them. */
export const componentOverrides = {
  Alert: AlertOverride,
  Badge: BadgeOverride,
  Button: ButtonOverride,
  Pill: PillOverride,
  Text: TextOverride,
  Input: InputOverride,
  Avatar: AvatarOverride,
  Pressable: PressableOverride,
  Chip: ChipOverride,
  Search: SearchOverride,
} satisfies ComponentLooks;
