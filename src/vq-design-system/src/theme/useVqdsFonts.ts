import { useFonts } from 'expo-font';
import { fontFiles } from '@/brand/typography';

/** Loads the fonts that the themes name. True once text can be drawn; also when a font can't be loaded. */
export function useVqdsFonts() {
  const [isLoaded, error] = useFonts(fontFiles);
  return isLoaded || error !== null;
}
