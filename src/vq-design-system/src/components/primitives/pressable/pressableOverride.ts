/*
 * Dims a pressed element to half opacity through its base style.
 */
import type { ComponentLook } from '@/kit/theme/theme';

export const PressableOverride = { baseStyle: { _pressed: { opacity: 0.5 } } } satisfies ComponentLook;
