import { useFonts } from 'expo-font';
import { vqCachedFonts } from '../theme/vqTheme';

/** Loads the theme's fonts. True once text can be drawn; also when a font can't be loaded. */
export function useCachedFonts() {
  const [isLoaded, error] = useFonts(vqCachedFonts);
  return isLoaded || error !== null;
}
