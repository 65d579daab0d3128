import type { ComponentLook } from '@/kit/theme';

export const SearchOverride = { baseStyle: { borderColor: 'secondary_4' } } satisfies ComponentLook;
