import type { ComponentLook } from '@/kit/theme/theme';

export const SearchOverride = { baseStyle: { borderColor: 'secondary_4' } } satisfies ComponentLook;
