import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_600SemiBold } from '@expo-google-fonts/figtree/600SemiBold';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { Figtree_800ExtraBold } from '@expo-google-fonts/figtree/800ExtraBold';

/** The file behind each font face that the themes name. Load them before text is drawn. */
export const fontFiles = {
  'Sofia-Pro-Regular': Figtree_400Regular,
  'Sofia-Pro-SemiBold': Figtree_600SemiBold,
  'Sofia-Pro-Bold': Figtree_700Bold,
  'Sofia-Pro-Black': Figtree_800ExtraBold,
  'PP-Neue-Montreal-Regular': Figtree_400Regular,
  'PP-Neue-Montreal-Medium': Figtree_500Medium,
  'PP-Neue-Montreal-Bold': Figtree_700Bold,
};

export type FontFace = keyof typeof fontFiles;

const size = (fontSize: number, lineHeight: number) => ({ fontSize, lineHeight });

/** Every size in which the app sets text, with its line height. */
export const typeScale = {
  display: size(32, 36),
  headingL: size(24, 28),
  headingMd: size(20, 24),
  headingS: size(18, 24),
  headingXs: size(16, 20),
  bodyMd: size(16, 24),
  bodyS: size(14, 20),
  bodyXs: size(12, 16),
  tiny: size(11, 12),
} as const;
