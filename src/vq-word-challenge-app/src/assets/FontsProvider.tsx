/*
 * Loads the game's fonts once for the whole tree and tells components through a context whether
 * they are ready. The children are rendered either way, so a component that needs the fonts has to
 * check `fontsLoaded` itself.
 */
import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { Figtree_800ExtraBold } from '@expo-google-fonts/figtree/800ExtraBold';
import { useFonts } from 'expo-font';
import { createContext, type PropsWithChildren, use } from 'react';

/**
 * Styles must use these exact texts, since `FontsMap` registers the fonts under them.
 */
export const FontsFamilyEnum = {
  SofiaProBlack: 'SofiaPro-Black',
  SofiaProBold: 'SofiaPro-Bold',
  SofiaProRegular: 'SofiaPro-Regular',
  MuseoSans700: 'MuseoSans_700',
  MuseoSans900: 'MuseoSans_900',
} as const;

/** The host's own files, under the game's names. */
const FontsMap = {
  [FontsFamilyEnum.SofiaProBlack]: Figtree_800ExtraBold,
  [FontsFamilyEnum.SofiaProBold]: Figtree_700Bold,
  [FontsFamilyEnum.SofiaProRegular]: Figtree_400Regular,
  [FontsFamilyEnum.MuseoSans700]: Figtree_700Bold,
  [FontsFamilyEnum.MuseoSans900]: Figtree_800ExtraBold,
};

/**
 * Outside the provider the fonts count as not loaded.
 */
const FontsContext = createContext({ fontsLoaded: false });

export const useFontsContext = () => use(FontsContext);

export function FontsProvider({ children }: PropsWithChildren) {
  const [fontsLoaded] = useFonts(FontsMap);
  return <FontsContext value={{ fontsLoaded }}>{children}</FontsContext>;
}
